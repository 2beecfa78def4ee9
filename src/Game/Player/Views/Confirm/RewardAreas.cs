/*
 * Builds the sheets that show one received item or a grid of several. They only display: nothing
 * here adds an item to what the player owns, so the caller must have done that. The button closes
 * the popup without Confirm, so no agreement is reported. ReceivedNote uses the single form for
 * exactly one item and the grid otherwise.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Player.Views.Confirm;

/// <summary>Confirm popups that hand something over.</summary>
static class RewardAreas
{
    public static PopupSheet ReceiveItem(ConfirmPopupController popup, object? param)
    {
        // Sounds while the popup is being prepared, not when the player presses the button.
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        var item = (ItemBase)param!;
        // Shares its centre with the shine behind it: 70 down plus half of 214 is 177, which is
        // also half of the shine's 354. Change these sizes together.
        var cell = new ItemInfoArea { Anchor = Anchor.Top, AnchoredPosition = new(0, -70), SizeDelta = new(214, 214), Components = [new PopsIn(0)] };
        cell.SetItemInfo(item);
        return new PopupSheet(popup)
        {
            ContentHeight = 440, Title = LocalizeHelper.FromName("NAME_RECEIVE_ITEM"), Icon = SystemIcons.OpenChest, HasCloseButton = false,
            Content =
            [
                new Picture((canvas, area) => Shine.Draw(canvas, area.MidX, area.MidY, area.Height / 2, Theme.Honey, 1))
                {
                    Anchor = Anchor.Top, SizeDelta = new(354, 354),
                },
                cell,
                new Label(ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex))
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 72),
                    Size = 36, Weight = Weight.Heavy, Align = Alignment.MiddleCenter,
                },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = popup.OnClickClose }],
        };
    }

    public static PopupSheet ReceiveItems(ConfirmPopupController popup, object? param)
    {
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        // Made before the sheet, because the sheet takes its content height from the grid.
        var items = new ItemGrid(((ReceiveItemsParameter)param!).Items);
        return new PopupSheet(popup)
        {
            SheetWidth = PopupArt.Medium, ContentHeight = items.WantedHeight,
            Title = LocalizeHelper.FromName("NAME_RECEIVE_ITEMS"), Icon = SystemIcons.OpenChest, HasCloseButton = false,
            Content = [items],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = popup.OnClickClose }],
        };
    }
}
