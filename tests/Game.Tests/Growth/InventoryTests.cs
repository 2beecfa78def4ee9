/*
 * Fills a purse and one relic with known amounts and compares what the four inventory tabs list,
 * by global index and in order. Tab 0 gathers what tabs 1 to 3 show separately: coins, tickets and
 * relics.
 */
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Growth;

public sealed class InventoryTests
{
    [Fact]
    public void Each_tab_lists_what_is_there_and_only_relics_are_for_sale()
    {
        using var visit = new Visit();
        var items = visit.Get<ItemViewModel>();
        // Currencies from the start of the game are cleared first, or they would turn up in the
        // tabs.
        foreach (var currency in items.Currencies.Values) currency.SetItemAmount(0);
        items.VariateCurrency(CurrencyType.Gold, 5);
        items.VariateCurrency(CurrencyType.VeskoCoin, 5);
        items.VariateCurrency(CurrencyType.KrakenTicket, 1);
        // Kept elsewhere: no tab lists it.
        items.VariateCurrency(CurrencyType.Pearl, 9);
        var relic = visit.Get<ArtifactViewModel>().Artifacts.Values.Last();
        relic.SetItemAmount(2);

        var hold = visit.Get<InventoryViewModel>();
        int[] Tab(int index) => [.. hold.GetInventoryItemModels(index).Select(item => item.TargetItem.GlobalIndex)];
        // Gold was added first but is expected second, so the order does not follow that of
        // arrival.
        int[] purse = [(int)CurrencyType.VeskoCoin, (int)CurrencyType.Gold];
        Assert.Equal([.. purse, (int)CurrencyType.KrakenTicket, relic.GlobalIndex], Tab(0));
        Assert.Equal([purse, [(int)CurrencyType.KrakenTicket], [relic.GlobalIndex]], new[] { Tab(1), Tab(2), Tab(3) });
        // Tab 0 holds all the kinds, so filtering it shows that coins and tickets are not
        // sellable.
        Assert.Equal([relic.GlobalIndex], hold.GetInventoryItemModels(0).Where(item => item.Sellable).Select(item => item.TargetItem.GlobalIndex));
    }
}
