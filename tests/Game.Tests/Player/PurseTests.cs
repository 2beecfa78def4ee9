/*
 * Checks that the daily refresh refills a used-up ticket.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Player;

public sealed class PurseTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void A_spent_ticket_comes_back_with_the_new_day()
    {
        var purse = _visit.Get<ItemViewModel>();
        // Spending whatever the purse holds brings it to 0, so the 1 found below has to come from
        // the refresh.
        purse.VariateCurrency(CurrencyType.KrakoonTicket, -purse.GetCurrencyAmount(CurrencyType.KrakoonTicket));
        _visit.Get<TimeManager>().Refresh(RefreshDurationType.Daily);
        Assert.Equal(1, purse.GetCurrencyAmount(CurrencyType.KrakoonTicket));
    }
}
