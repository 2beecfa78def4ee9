/*
 * Builds the cells of the hold's tabs afresh on each call, from the live currency and artifact
 * collections. Tab 0 joins the three kinds in a fixed order, currencies first and relics last, and
 * an index outside 0 to 3 gives an empty list.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Inventory;

/// <summary>What the ship's hold shows: currencies, tickets and spare relics. It keeps nothing itself.</summary>
public sealed class InventoryViewModel : ViewModelBase
{
    [Inject] readonly ItemViewModel _itemViewModel = null!;
    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;

    /// <param name="tabIndex">0 everything, 1 currencies, 2 tickets, 3 relics.</param>
    public List<InventoryItemModel> GetInventoryItemModels(int tabIndex) =>
    [
        .. tabIndex is 0 or 1 ? Held(InventoryItemType.Currency) : [],
        .. tabIndex is 0 or 2 ? Held(InventoryItemType.Ticket) : [],
        .. tabIndex is 0 or 3 ? _artifactViewModel.Artifacts.Values.Where(relic => relic.Amount >= 1).Select(relic => new InventoryItemModel(relic)) : [],
    ];

    /// <summary>
    /// Currencies and tickets share one collection and are told apart by their table row. An amount
    /// of zero drops the item, and InventoryOrder sorts within one kind only.
    /// </summary>
    IEnumerable<InventoryItemModel> Held(InventoryItemType type) => _itemViewModel.Currencies.Values
        .Where(currency => currency.CurrencyTableData.InventoryItemType == type && currency.Amount > 0)
        .OrderBy(currency => currency.CurrencyTableData.InventoryOrder).Select(currency => new InventoryItemModel(currency));
}
