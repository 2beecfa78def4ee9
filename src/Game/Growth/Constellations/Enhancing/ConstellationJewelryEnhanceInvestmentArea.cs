/*
 * Draws a card for one currency with its icon, name, worth and laid out units, and a plus button
 * that also works while held. It decides nothing itself: the add callback does the step, and the
 * popup then reports the result through Investigate and CanRepeat.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Constellations.Enhancing;

/// <summary>One kind of food, and how much of it lies ready.</summary>
public sealed class ConstellationJewelryEnhanceInvestmentArea : UiObject
{
    readonly Label _investedText;
    /// <summary>
    /// Kept so that CanRepeat can switch the repeating off while the button itself stays in place.
    /// </summary>
    readonly HoldOnModule _hold;

    public ConstellationJewelryEnhanceInvestmentArea(ConstellationSetting.EnhanceCurrencyRatio food, Action add)
    {
        // Set before Children, because the icon and the name below are looked up from it.
        CurrencyType = food.RequireCurrencyType;
        Children =
        [
            new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill },
            new IconPicture(ItemHelper.GetCurrencySprite(CurrencyType)!) { Anchor = Anchor.Left, AnchoredPosition = new(17, 0), SizeDelta = new(68, 68) },
            new Label(ItemHelper.GetTranslatedItemName((int)CurrencyType))
            {
                Anchor = Anchor.Left, AnchoredPosition = new(100, 18), SizeDelta = new(260, 36),
                Size = 26, Weight = Weight.Heavy,
            },
            new Label(LocalizeHelper.FromDescription("DESC_JEWEL_WORTH", food.Amount))
            {
                Anchor = Anchor.Left, AnchoredPosition = new(100, -18), SizeDelta = new(260, 32),
                Size = 22, Weight = Weight.Semi, Color = Theme.InkSoft,
            },
            _investedText = new Label
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-110, 0), SizeDelta = new(130, 44),
                Size = 28, Weight = Weight.Figures, Align = Alignment.MiddleRight,
            },
            RefineButton = new PlusButton
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-16, 0), SizeDelta = new(78, 74),
                Kind = ButtonKind.Calm,
                Components = [_hold = new HoldOnModule(add)],
            },
        ];
        // The label is made without text, so this gives it the 0 and the soft colour from the
        // start.
        Investigate(0);
    }

    public CurrencyType CurrencyType { get; }
    public PaperButton RefineButton { get; }

    /// <summary>Off when the next step would only bring a refusal.</summary>
    public bool CanRepeat { set => _hold.UseModule = value; }

    /// <summary>
    /// Takes the whole amount laid out so far, not the last step. It is shown as a cost: 1500
    /// becomes "-1,500", and 0 stays a plain "0" without a sign.
    /// </summary>
    public void Investigate(int units)
    {
        _investedText.Text = units == 0 ? "0" : "-" + units.ToString("N0", CultureInfo.InvariantCulture);
        _investedText.Color = units == 0 ? Theme.InkSoft : Theme.Coral.Sink(0.1f);
    }
}
