/*
 * Wraps a relic or a currency together with its selling price, so that the inventory can treat
 * both alike. The prices are read once from the table, while the amount stays with the wrapped
 * item and can change.
 */
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Inventory;

/// <summary>Something in the hold, with what it sells for.</summary>
public sealed class InventoryItemModel
{
    public InventoryItemModel(ArtifactModel relic)
    {
        (TargetItem, Sellable) = (relic, true);
        (ReceiveCurrencyType, ReceiveCurrencyAmountPerItem) = (relic.ArtifactTableData.SellCurrencyType, relic.ArtifactTableData.SellPrice);
    }

    public InventoryItemModel(CurrencyModel currency)
    {
        // A currency's global index doubles as its CurrencyType number, hence the cast.
        var row = TableExtension.GetCurrencyByCurrencyType((CurrencyType)currency.GlobalIndex);
        TargetItem = currency;
        (ReceiveCurrencyType, ReceiveCurrencyAmountPerItem) = (row.SellCurrencyType, row.SellPrice);
        // Without a currency to be paid in, the item can be shown but not sold; relics are
        // sellable throughout.
        Sellable = row.SellCurrencyType != CurrencyType.None;
    }

    public ItemDataBase TargetItem { get; }
    public bool Sellable { get; }
    public CurrencyType ReceiveCurrencyType { get; }
    public int ReceiveCurrencyAmountPerItem { get; }
}

/// <summary>An offer: so many of an item, for what they bring.</summary>
public sealed record SellableItemModel(InventoryItemModel InventoryItemModel, double SellingAmount)
{
    /// <summary>
    /// Amount times price per item: 12 pieces at 5 each bring 60.
    /// </summary>
    public double ReceiveCurrencyAmount => SellingAmount * InventoryItemModel.ReceiveCurrencyAmountPerItem;
}
