/*
 * Shows one upgrade as a card and sells its next level. Derived classes supply the price, the
 * right to buy, the value at a level and the purchase itself; the base builds labels, pictures and
 * button once in the constructor and afterwards changes their texts and switches them on or off.
 * RefreshCellData decides between locked, open and highest level; it runs on start, after a
 * purchase and when the owning list calls it. A press goes through EnhanceButton_Click, which
 * either refuses or calls Buy and refreshes the card.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Growth.Character;

/// <summary>One upgrade: what it is now, what the next level makes of it, and the button that buys it for as long as it is held.</summary>
public abstract class UpgradeCellView : UiObject
{
    public const float CellHeight = 80;

    const float TextLeft = 90, ValueLeft = 192, ButtonWidth = 160, CountSeconds = 0.3f;

    readonly AbilityUpgradeModel _model;
    readonly CurrencyType _currency;
    readonly UpgradeFlash _upgradeDirectionObj;
    readonly Label _levelText, _valueText, _nextText, _lockedConditionText;
    readonly Picture _arrow, _maxLevelObj, _lockedObj;
    readonly HoldOnModule _hold;
    /// <summary>
    /// The value last handed to ShowValue, null until the first refresh; the next count starts from
    /// it.
    /// </summary>
    double? _shownValue;

    protected UpgradeCellView(AbilityUpgradeModel model, CharacterViewModel character, CurrencyType currency)
    {
        (_model, Character, _currency) = (model, character, currency);
        SizeDelta = new(0, CellHeight);
        Children =
        [
            new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill },
            _upgradeDirectionObj = new UpgradeFlash(),
            new Picture(PaintIcon) { Area = new(10, 8, 74, 72), Bleed = 0 },
            new Label(model.GetName) { Area = new(TextLeft, 8, 430, 40), Size = 25 },
            _levelText = new Label { Area = new(TextLeft, 42, ValueLeft - 6, 72), Size = 21, Color = Theme.InkSoft },
            _valueText = new Label { Area = new(ValueLeft, 42, 420, 72), Size = 23, Weight = Weight.Figures },
            _arrow = new Picture((canvas, area) => StatLine.Next(canvas, area.MidX, area.MidY)) { SizeDelta = new(16, 20) },
            _nextText = new Label { Size = 23, Weight = Weight.Figures, Color = Theme.Leaf.Sink(0.22f) },
            new UiObject("Why") { Area = new(0, 0, TextLeft + 340, CellHeight), TakesTouches = true, Components = [new HasTip(Explain)] },
            _lockedConditionText = new Label { Area = new(TextLeft, 42, 510, 72), Size = 21, Color = Theme.InkSoft },
            _lockedObj = new Picture((canvas, area) => Marks.Locked(canvas, area.MidX, area.MidY, 44))
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-62, 0), SizeDelta = new(56, 56),
            },
            _maxLevelObj = new Picture((canvas, area) => Badge.Label(canvas, area.MidX, area.MidY, LocalizeHelper.FromName("NAME_MAX_LEVEL"), Theme.Leaf, 22))
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-10, 0), SizeDelta = new(ButtonWidth, 64),
            },
            EnhanceButton = new CurrencyButtonModule
            {
                Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-10 - ButtonWidth / 2, 0), SizeDelta = new(ButtonWidth, 64), Sound = null,
                Components = [_hold = HoldOnModule.ForPurchases(EnhanceButton_Click)],
            },
        ];
    }

    public AbilityType AbilityType => _model.AbilityType;
    public CurrencyButtonModule EnhanceButton { get; }

    protected CharacterViewModel Character { get; }
    protected abstract double Price { get; }
    protected abstract bool CanBuy { get; }

    /// <summary>
    /// Asked for the present level and, while the upgrade is open, for the one above it, so it
    /// needn't answer beyond the highest level.
    /// </summary>
    protected abstract BigInteger ValueAt(int level);

    protected abstract void Buy();

    /// <summary>
    /// Gives no tip while the upgrade is locked; the sources are looked up when the tip is asked
    /// for, not when the card is built.
    /// </summary>
    Tip? Explain() => Character.IsUnlocked(_model) ? new Tip(_model.GetName, Character.ExplainSources(AbilityType)) : null;

    public void RefreshCellData()
    {
        var isLocked = !Character.IsUnlocked(_model);
        // Arrow, next value and button hang on this one flag, so a card at its highest level keeps
        // its present value but offers nothing further.
        var isOpen = !isLocked && !_model.IsMaxLevel;
        _levelText.Text = StringDefines.ToFullLevelString(_model.Level);
        _levelText.Active = _valueText.Active = !isLocked;
        _arrow.Active = _nextText.Active = EnhanceButton.Active = isOpen;
        _maxLevelObj.Active = _model.IsMaxLevel;
        _lockedObj.Active = _lockedConditionText.Active = isLocked;
        if (isLocked)
            _lockedConditionText.Text = LocalizeHelper.FromDescription("DESC_SUPER_UNLOCKING", _model.GetUnlockedAbilityName,
                ((BigInteger)_model.AbilityAmountForUnlockUpgrade).ToAbilityString(_model.AbilityTypeForUnlockUpgrade));

        // Stands before the early return so that the purchase that reaches the highest level still
        // shows its new value.
        ShowValue((double)ValueAt(_model.Level));
        if (!isOpen) return;
        _nextText.Text = Write((double)ValueAt(_model.Level + 1));
        EnhanceButton.SetWholeInfo(_currency, Price);
        // Holding works only while the next level can be bought; this is set anew after each
        // purchase, because the price and the purse have both moved.
        _hold.UseModule = CanBuy;
    }

    protected override void OnStart() => RefreshCellData();

    /// <summary>The next value stands right behind the present one, whose length changes.</summary>
    protected override void Arrange()
    {
        // Follows the measured width of the present value: at a width of 100, x is 312, the arrow
        // spans 304 to 320 and the next value starts at 328. Its right end stays 180 short of the
        // card's edge, clear of the button that begins at 170.
        var x = ValueLeft + _valueText.TextSize.X + 20;
        _arrow.Area = new(x - 8, 46, x + 8, 68);
        _nextText.Area = new(x + 16, 42, Width - ButtonWidth - 20, 72);
    }

    void EnhanceButton_Click()
    {
        // Asked afresh at the press, since the answer from the last refresh may be out of date.
        if (!CanBuy)
        {
            Notice.Refuse(ItemHelper.GetLocalizedLackDescription(_currency));
            return;
        }
        AudioHelper.Play(Fx.EFFECT_ENHANCE);
        _upgradeDirectionObj.Play();
        Buy();
        RefreshCellData();
    }

    void ShowValue(double value)
    {
        // An unchanged value leaves a running count alone, so refreshes caused by other changes
        // don't restart it.
        if (_shownValue == value) return;
        if (_shownValue is { } before) _valueText.PlayNumberAnimation(amount => _valueText.Text = Write(amount), before, value, CountSeconds).Unscaled();
        else _valueText.Text = Write(value);
        // Holds the target even while the label is still counting, so a quick second purchase
        // counts on from the full earlier value.
        _shownValue = value;
    }

    /// <summary>
    /// Cuts the fraction off, so the in-between amounts of a count appear as whole numbers too.
    /// </summary>
    string Write(double amount) => new BigInteger(amount).ToAbilityString(_model.AbilityType);

    void PaintIcon(SKCanvas canvas, SKRect area)
    {
        if (_model.GetSprite is { } icon) Tray.Icon(canvas, area, icon);
    }
}
