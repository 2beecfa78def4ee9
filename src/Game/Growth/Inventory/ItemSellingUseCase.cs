/*
 * Carries out a sale by paying the price first and then handing getItem a negative amount of the
 * sold item. An offer for more than is held is cut down before either step, so payment and removal
 * work from the same corrected offer.
 */
using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Inventory;

/// <summary>Pays for items and takes them away.</summary>
public sealed class ItemSellingUseCase(GetItemUseCase getItem, ItemViewModel items) : IUseCase
{
    public void Execute(SellableItemModel offer)
    {
        // A slider rounds very large numbers.
        if (offer.SellingAmount > offer.InventoryItemModel.TargetItem.Amount) offer = offer with { SellingAmount = offer.InventoryItemModel.TargetItem.Amount };
        items.VariateCurrency(offer.InventoryItemModel.ReceiveCurrencyType, offer.ReceiveCurrencyAmount);
        getItem.Execute(new ItemBase(offer.InventoryItemModel.TargetItem.GlobalIndex, -offer.SellingAmount));
    }
}
