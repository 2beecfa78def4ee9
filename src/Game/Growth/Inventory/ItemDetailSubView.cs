/*
 * Shows one item of the hold and lets the player choose how many to sell, with a slider and two
 * step buttons. ShowInventoryItem takes the item and sets the slider's range; ShowCount then turns
 * the slider's value into the count text, the price and the state of the sell button. The slider
 * is the only store of the count. Nothing is sold here: the sell button hands the item and the
 * count to the callback given to the constructor.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Inventory;

/// <summary>One thing from the hold: what it is, and how many of it are to be sold.</summary>
public sealed class ItemDetailSubView : UiObject
{
    public const float FullHeight = 236;

    /// <summary>The most that can be sold at once.</summary>
    const int LimitAmountForSell = 1_000_000_000;

    readonly Picture _words;
    readonly UiObject _selling;
    readonly PaperSlider _slider;
    readonly Label _countText;
    readonly PaperPriceButton _sellButton;
    InventoryItemModel? _item;

    public ItemDetailSubView(Action<SellableItemModel> sell)
    {
        Children =
        [
            new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill },
            _words = new Picture(PaintWords) { Anchor = Anchor.TopStrip, SizeDelta = new(-24, 124), AnchoredPosition = new(0, -12) },
            _selling = new UiObject("Selling")
            {
                Anchor = Anchor.BottomStrip, SizeDelta = new(-24, 84), AnchoredPosition = new(0, 10),
                Children =
                [
                    new RoundButton { Area = new(0, 14, 56, 70), Icon = SystemIcons.Less, Click = () => Step(-1) },
                    _slider = new PaperSlider { Area = new(64, 32, 324, 80), WholeNumbers = true, ValueChanged = _ => ShowCount() },
                    _countText = new Label { Area = new(64, 0, 324, 34), Size = 22, Align = Alignment.MiddleCenter },
                    new RoundButton { Area = new(332, 14, 388, 70), Icon = SystemIcons.More, Click = () => Step(1) },
                    _sellButton = new PaperPriceButton
                    {
                        Area = new(404, 4, 608, 80), Text = LocalizeHelper.FromName("NAME_SELL"), Click = () => sell(new SellableItemModel(_item!, Count)),
                    },
                ],
            },
        ];
    }

    int Count => (int)_slider.Value;

    public void ShowInventoryItem(InventoryItemModel item)
    {
        // Compared by the thing itself, because InventoryViewModel wraps the same thing in a new
        // model on each call.
        var isAnother = item.TargetItem != _item?.TargetItem;
        _item = item;
        _words.Refresh();
        // For an item that can't be sold the whole bar is hidden, and the slider is left as it
        // was.
        _selling.Active = item.Sellable;
        if (!item.Sellable) return;
        // The limit is applied before the cast, so a large amount can't overflow an int:
        // 3,000,000,000 held gives a maximum of 1,000,000,000.
        _slider.Max = (int)Math.Min(item.TargetItem.Amount, LimitAmountForSell);
        // Another item starts at its full amount, while the same item keeps the chosen count
        // unless fewer are left: with 50 chosen and 30 left, the count falls to 30.
        if (isAnother || _slider.Value > _slider.Max) _slider.Value = _slider.Max;
        _sellButton.Icon = ItemHelper.GetCurrencySprite(item.ReceiveCurrencyType);
        // Two items can have the same count but different prices, so the texts aren't left to
        // ValueChanged alone.
        ShowCount();
    }

    /// <summary>
    /// Changes only the slider; the clamp stops the buttons at 0 and at the amount that can be
    /// sold.
    /// </summary>
    void Step(int by) => _slider.Value = Math.Clamp(Count + by, 0, (int)_slider.Max);

    void ShowCount()
    {
        // Until the first item is shown there is no price to work out, so a slider change ends
        // here.
        if (_item is null) return;
        _countText.Text = LocalizeHelper.FromDescription("DESC_SELL_COUNT", Count.ToString("N0", CultureInfo.InvariantCulture));
        // Multiplied as double, since 1,000,000,000 items at 3 apiece would already be beyond an
        // int.
        _sellButton.Price = ItemHelper.ToCurrencyString(_item.ReceiveCurrencyType, (double)Count * _item.ReceiveCurrencyAmountPerItem);
        _sellButton.Interactable = Count > 0;
    }

    void PaintWords(SKCanvas canvas, SKRect area)
    {
        // Each Take call cuts its strip off the area, so their order is the layout: picture, name,
        // amount, and the description in what remains.
        if (_item is not { TargetItem: var thing }) return;
        var picture = area.TakeLeft(112, 18);
        ItemCell.Draw(canvas, picture.Left, picture.Top, picture.Width, thing.GetSprite!, InventoryCellView.GroundOf(_item), label: false);
        Words.Draw(canvas, thing.GetName, area.TakeTop(36, 0), 27, Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_INVENTORY_NUMBER", thing.Amount.ToString("N0", CultureInfo.InvariantCulture)), area.TakeTop(28, 2), 22, Theme.Ink);
        Words.Block(canvas, thing.GetDesc, area, 20, Theme.InkSoft);
    }
}
