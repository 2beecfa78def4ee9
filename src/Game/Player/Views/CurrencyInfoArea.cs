using Quellor.Art.Core;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>
/// A currency's picture and an amount: a price, which turns red when it can't be paid, or what the player owns, which counts to each
/// new value.
/// </summary>
public class CurrencyInfoArea : UiObject
{
    const float CountSeconds = 0.5f;

    [Inject(Optional = true)] readonly ItemViewModel? _itemViewModel = null;
    readonly Picture _currencyIcon;
    readonly Label _amountText;
    SKColor _originColor = Theme.Ink;
    IDisposable? _disposable;
    double _currentAmount;

    public CurrencyInfoArea()
    {
        SizeDelta = new(180, 48);
        Children =
        [
            _currencyIcon = new Picture((canvas, area) => Icon?.At(canvas, area.MidX, area.MidY, area.Height)) { Name = "Icon", Anchor = Anchor.LeftStrip },
            _amountText = new Label { Name = "Amount", Anchor = Anchor.Fill, Size = 26, Weight = Weight.Figures, Align = Alignment.MiddleRight },
        ];
    }

    public CurrencyType Type { get; private set; }

    /// <summary>The amount last set; what is followed live doesn't count.</summary>
    public double Amount { get; private set; }

    public bool UseNumberAni { get; set; } = true;
    public bool UseColorChange { get; set; } = true;
    public SKColor Color { init => _amountText.Color = _originColor = value; }
    public float TextSize { init => _amountText.Size = value; }

    Art.Icons.Icon? Icon => Type == CurrencyType.None ? null : ItemHelper.GetCurrencySprite(Type);

    public CurrencyInfoArea SetIcon(CurrencyType type)
    {
        Type = type;
        _currencyIcon.Refresh();
        return this;
    }

    public CurrencyInfoArea SetAmount(double amount)
    {
        Amount = _currentAmount = amount;
        // A count that still runs would write the amount of what stood here before.
        _amountText.StopNumberAnimation();
        _amountText.Text = ItemHelper.ToCurrencyString(Type, amount);
        return this;
    }

    /// <summary>The amount that the player owns.</summary>
    public CurrencyInfoArea SetAmount() => SetAmount(_itemViewModel?.GetCurrencyAmount(Type) ?? 0);

    public CurrencyInfoArea SetWholeInfo(CurrencyType type) => SetIcon(type).SetAmount();

    public CurrencyInfoArea SetWholeInfo(CurrencyType type, double amount) => SetIcon(type).SetAmount(amount);

    public CurrencyInfoArea SetWholeInfoWithTextColor(CurrencyType type, double amount) => SetWholeInfo(type, amount).SetTextColor();

    public CurrencyInfoArea SetTextColor(bool enough)
    {
        _amountText.Color = !UseColorChange || enough ? _originColor : ColorDefines.NegativeColor;
        return this;
    }

    /// <summary>By whether the player can pay the amount.</summary>
    public CurrencyInfoArea SetTextColor() => SetTextColor(Type, Amount);

    public CurrencyInfoArea SetTextColor(CurrencyType type, double amount) => SetTextColor(_itemViewModel?.EnoughCurrency(type, amount) ?? true);

    /// <summary>Follows the amount that the player owns. Shells and pearls are kept elsewhere and aren't followed.</summary>
    public void Subscribe()
    {
        _disposable?.Dispose();
        if (Type is not (CurrencyType.None or CurrencyType.Conch or CurrencyType.Pearl) && _itemViewModel is { } owned)
            Subscribe(owned.GetReactiveCurrencyAmount(Type));
    }

    public void Subscribe(Observable<double> value)
    {
        _disposable?.Dispose();
        _disposable = value.Subscribe(ShowCurrencyInfo);
    }

    protected override void Arrange()
    {
        _currencyIcon.SizeDelta = new(Height, 0);
        _amountText.SizeDelta = new(-Height - Layout.Tight, 0);
        _amountText.AnchoredPosition = new((Height + Layout.Tight) / 2, 0);
    }

    protected override void OnDestroyed() => _disposable?.Dispose();

    void ShowCurrencyInfo(double amount)
    {
        if (UseNumberAni) _amountText.PlayNumberAnimation(Write, _currentAmount, amount, CountSeconds);
        else Write(amount);
        _currentAmount = amount;
    }

    void Write(double amount) => _amountText.Text = ItemHelper.ToCurrencyString(Type, amount);
}
