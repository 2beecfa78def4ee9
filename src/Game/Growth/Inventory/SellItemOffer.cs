/*
 * Supplies the content and the answers of the popup that asks before a sale. AsPopup is the way
 * in: it wraps the parameter in a SellItemOffer, which shows the sold item, an arrow and the
 * currency received. The sell answer passes Sell to the popup's Confirm, and Sell gives the
 * unchanged offer to ItemSellingUseCase.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Growth.Inventory;

/// <summary>What is about to be sold, and what it brings.</summary>
public sealed class SellItemOffer : UiObject
{
    const float ItemSize = 164;

    /// <summary>
    /// Optional, so the view can also be built where no use case is registered; Sell then skips the
    /// sale.
    /// </summary>
    [Inject(Optional = true)] readonly ItemSellingUseCase? _itemSellingUseCase = null;
    readonly SellableItemModel _offer;

    SellItemOffer(SellableItemModel offer)
    {
        _offer = offer;
        var (sold, received) = (new ItemInfoArea { SizeDelta = new(ItemSize) }, new ItemInfoArea { SizeDelta = new(ItemSize) });
        sold.SetItemInfo(offer.InventoryItemModel.TargetItem.GlobalIndex, offer.SellingAmount);
        // The number of the currency type serves as an item index here, so money is shown in the
        // same kind of area as the sold item. Its amount goes in as finished text, the sold amount
        // as a number.
        received.SetItemInfo((int)offer.InventoryItemModel.ReceiveCurrencyType, ItemHelper.ToCurrencyString(offer.InventoryItemModel.ReceiveCurrencyType, offer.ReceiveCurrencyAmount));
        Anchor = Anchor.Fill;
        Children =
        [
            new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill },
            new Row
            {
                Anchor = Anchor.Fill, Spacing = 44, ChildAlignment = Alignment.MiddleCenter,
                Children = [sold, new Picture(PaintArrow) { SizeDelta = new(60, 60) }, received],
            },
        ];
    }

    /// <summary>The sheet of the confirm popup for it; gets a <see cref="SellableItemModel"/>.</summary>
    public static PopupSheet AsPopup(ConfirmPopupController popup, object? param)
    {
        // The parameter must be a SellableItemModel; an object of another type fails at this cast.
        var offer = new SellItemOffer((SellableItemModel)param!);
        return new PopupSheet(popup)
        {
            Title = LocalizeHelper.FromDescription("DESC_SELL_QUESTION", offer._offer.InventoryItemModel.TargetItem.GetName), Icon = SystemIcons.Chest, HasCloseButton = false,
            ContentHeight = ItemSize + 50, Content = [offer],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = popup.OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_SELL"), Sound = null, Click = () => popup.Confirm(offer.Sell) },
            ],
        };
    }

    /// <summary>
    /// The sell button has its own sound set to null, because the sound of the sale is played here.
    /// </summary>
    void Sell()
    {
        _itemSellingUseCase?.Execute(_offer);
        AudioHelper.Play(Fx.EFFECT_INVENTORY_SELL);
    }

    static void PaintArrow(SKCanvas canvas, SKRect area)
    {
        // With the origin moved to the middle and the scale tripled, the mark that StatLine draws
        // at 0, 0 lands on the middle of the area at three times its size.
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(3);
        StatLine.Next(canvas, 0, 0);
    }
}
