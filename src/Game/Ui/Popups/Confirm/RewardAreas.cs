/*
 * Each of the two public methods plays the reward sound, casts the popup's untyped parameter to
 * what it expects, and returns a finished PopupSheet tied to that popup. Neither sheet shows a
 * close button; the single answer closes the popup through OnClickClose. ReceiveItem shows one
 * large cell with the item's name, ReceiveItems a scrolling grid whose cells come from CellOf.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Items;

namespace Quellor.Game.Ui.Popups.Confirm;

/// <summary>Confirm popups that hand something over.</summary>
static class RewardAreas
{
    const float CellSize = 136, Gap = 22;
    /// <summary>
    /// VisibleRows limits the height of the sheet, not the number of items; further rows are
    /// reached by scrolling.
    /// </summary>
    const int Columns = 5, VisibleRows = 3;

    public static PopupSheet ReceiveItem(ConfirmPopupController popup, object? param)
    {
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        // The parameter must be an ItemBase; another type throws here, after the sound has
        // started.
        var item = (ItemBase)param!;
        // With its top 70 down and 214 high, the cell has its middle at 177, which is also the
        // middle of the 354 high shine behind it.
        var cell = new ItemInfoArea { Anchor = Anchor.Top, AnchoredPosition = new(0, -70), SizeDelta = new(214, 214) };
        cell.SetItemInfo(item);
        return new PopupSheet(popup)
        {
            ContentHeight = 440, Title = LocalizeHelper.FromName("NAME_RECEIVE_ITEM"), HasCloseButton = false,
            Content =
            [
                new Picture((canvas, area) => Shine.Draw(canvas, area.MidX, area.MidY, area.Height / 2, Theme.Honey, 1)) { Anchor = Anchor.Top, SizeDelta = new(354, 354) },
                cell,
                new Label(ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex)) { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 72), Size = 36, Weight = Weight.Heavy, Align = Alignment.MiddleCenter },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = popup.OnClickClose }],
        };
    }

    public static PopupSheet ReceiveItems(ConfirmPopupController popup, object? param)
    {
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        // Expects the ReceiveItemsParameter wrapper, not a bare array of items.
        var items = ((ReceiveItemsParameter)param!).Items;
        // Division rounded up, then held between 1 and 3: 11 items give 15 / 5 = 3 rows, none
        // still give 1, and 16 would need 4 but get 3. With 3 rows the content height is 3 * 158 +
        // 32 = 506. The grid's columns shrink with the count as well, so 2 items make a grid of 2
        // columns under the centred alignment instead of filling the left of 5.
        var rows = Math.Clamp((items.Length + Columns - 1) / Columns, 1, VisibleRows);
        return new PopupSheet(popup)
        {
            SheetWidth = PopupArt.Medium, ContentHeight = rows * (CellSize + Gap) + Gap + 10,
            Title = LocalizeHelper.FromName("NAME_RECEIVE_ITEMS"), Icon = SystemIcons.OpenChest, HasCloseButton = false,
            Content =
            [
                new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill },
                new PaperScroll
                {
                    Anchor = Anchor.Fill, SizeDelta = new(-12, -12),
                    Content = new Grid
                    {
                        FitsHeight = true, Columns = Math.Clamp(items.Length, 1, Columns), CellSize = new(CellSize), Spacing = new(Gap),
                        Padding = new(0, Gap / 2), ChildAlignment = Alignment.UpperCenter,
                        Children = [.. items.Select(CellOf)],
                    },
                },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = popup.OnClickClose }],
        };
    }

    /// <summary>
    /// Both bounds of the range are exclusive: VeskoCoin itself and index 6000 go the ordinary way,
    /// with the whole item. The short form passes only an index and a ready string to the cell.
    /// </summary>
    static ItemInfoArea CellOf(ItemBase item)
    {
        var cell = new ItemInfoArea();
        // Currencies can come in amounts that only their short form fits.
        if (item.ItemGlobalIndex is > (int)CurrencyType.VeskoCoin and < 6000) cell.SetItemInfo(item.ItemGlobalIndex, ItemHelper.ToCurrencyString(CurrencyType.Gold, item.ItemAmount));
        else cell.SetItemInfo(item);
        return cell;
    }
}
