/*
 * Shows how far the current savings pig has eaten and lets the player pay to open it once it is
 * full. Build fixes the pig by the level at that moment; ShowMeal then brings the fill, the button
 * and the bar up to date after the push, after each change in SavingPotAndVIPController and on
 * return to the foreground. Open merely asks how to pay. The purchase raises the controller's
 * level, and ShowMeal takes that as the sign to close.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Shop.Cards;

/// <summary>The savings pig: how much it has eaten, and, when it is full, what opens it. It keeps everything until then.</summary>
public sealed class SavingPotPopupController : BrinefoldPopupController
{
    [Inject] readonly SavingPotAndVIPController _savings = null!;
    [Inject] readonly ShopViewModel _shop = null!;

    PigView _pig = null!;
    Picture _meal = null!;
    PaperButton _open = null!;
    /// <summary>
    /// The level for which the pig was built. A different level in the controller means that this
    /// pig has been opened.
    /// </summary>
    int _level;

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin);

    /// <summary>The pot's product carries its name.</summary>
    ShopModel? Product => _savings.Pot is { } pot ? _shop.GetShopDataByProductId(pot.ShopId) : null;

    protected override IReadOnlyList<UiObject> Build()
    {
        _level = _savings.Level;
        return
        [
            new PopupSheet(this)
            {
                Title = Product is { } pig ? LocalizeHelper.FromDescription("DESC_SAYS", LocalizeHelper.FromName("NAME_POT"), pig.GetName) : LocalizeHelper.FromName("NAME_POT"),
                Icon = MenuIcons.Shop, SheetWidth = PopupArt.Medium, ContentHeight = 492,
                Content =
                [
                    _pig = new PigView(_level) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 386) },
                    _meal = new Picture(PaintMeal) { Anchor = Anchor.BottomStrip, SizeDelta = new(0, 106) },
                ],
                Answers = [_open = new PaperButton { Click = Open }],
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        ShowMeal();
        _savings.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ => ShowMeal());
    }

    protected override Task OnTransitionCompleteAsync()
    {
        // An empty pig has no coin to show, and a full one eats no more.
        if (_savings.CurCount > 0 && !_savings.IsFull) _pig.Feed();
        return base.OnTransitionCompleteAsync();
    }

    protected override void OnForeground(string viewName)
    {
        base.OnForeground(viewName);
        // A purchase may be told while another view lies on top, when ShowMeal can't close the
        // popup. This second call closes it once that view is gone.
        ShowMeal();
    }

    void ShowMeal()
    {
        // It was opened, and the parcel lies over it: the next pig has a popup of its own.
        if (_savings.Level != _level || _savings.Pot is not { } pot)
        {
            // OnClickClose waits until this popup is topmost; until then the old pig is left as it
            // stands, without the next one's numbers.
            if (NavigationHelper.IsTopMostView(Popup.SavingPotPopup)) OnClickClose();
            return;
        }
        // 300 coins of 1200 give 0.25. More coins than the reward give a value above 1, which
        // PigView lights as full.
        _pig.Fill = (float)_savings.CurCount / pot.Reward;
        _open.Interactable = _savings.IsFull;
        (_open.Kind, _open.Text) = _savings.IsFull ? (ButtonKind.Buy, $"{LocalizeHelper.FromDescription(pot.LanId)}  {Product?.GetPriceString}") : (ButtonKind.Quiet, LocalizeHelper.FromName("NAME_POT_HUNGRY"));
        _meal.Refresh();
    }

    void Open()
    {
        // Asks again whether the pig is full, and does nothing when the shop has no product for
        // the pot.
        if (_savings.IsFull && Product is { } product) PayTypeSelect.Ask(product);
    }

    void PaintMeal(SKCanvas canvas, SKRect area)
    {
        if (_savings.Pot is not { } pot) return;
        // The controller counts on past the reward, and the surplus goes to the next pig. With
        // 1250 coins and a reward of 1000 the bar reads 1,000/1,000, and 250 remain after opening.
        // The cap also keeps the missing amount from going below zero.
        var (count, isFull) = (Math.Min(_savings.CurCount, pot.Reward), _savings.IsFull);
        var text = isFull ? LocalizeHelper.FromDescription("DESC_POT_FULL", Write(pot.TotalReward)) : LocalizeHelper.FromDescription("DESC_POT_EATING", Write(pot.Reward - count));
        Words.Draw(canvas, text, area.TakeTop(40, 10), 25, Theme.Ink, align: SKTextAlign.Center);
        var bar = area.TakeTop(38);
        CurrencyIcons.StarCoin.At(canvas, bar.Left + 110, bar.MidY, 44);
        Bar.Draw(
            canvas, bar with { Left = bar.Left + 140, Right = bar.Right - 100 }, (float)count / pot.Reward, isFull ? Theme.Honey : Theme.Aqua,
            text: $"{Write(count)}/{Write(pot.Reward)}", dark: false);
    }

    /// <summary>
    /// Groups thousands by commas whatever the device's language: 12500 becomes 12,500.
    /// </summary>
    static string Write(int coins) => coins.ToString("N0", CultureInfo.InvariantCulture);
}
