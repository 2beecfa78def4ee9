/*
 * Lets the player pick a unique jewel from a grid and see its level, ability, exp and chances on a
 * card beside it. Refresh fills or repaints the grid and then calls ShowChosen, which the grid
 * also calls through Changed when the choice changes. The choice itself lives in the grid; Chosen
 * reads it from there, so the card, the bar and the button follow one source. The button hands the
 * chosen jewel to the enhance popup, and the results come back through the base sheet's change
 * subscription.
 */
using Quellor.Art.Core;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations.Enhancing;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>All shining jewels, and how far the chosen one has grown.</summary>
public sealed class ConstellationEnhanceSheet : ConstellationSheetBase
{
    /// <summary>
    /// The card is Side wide at the right and Gap keeps the grid away from it. The grid is made 590
    /// + 28 = 618 narrower and moved left by half of that, 309, so its left edge stays where it
    /// was.
    /// </summary>
    const float Side = 590, Gap = 28, Edge = 28;

    /// <summary>Of the bar and the button below the words.</summary>
    const float Foot = 140;

    [Inject] readonly ConstellationSetting _constellationSetting = null!;

    JewelGrid _jewels = null!;
    SleepingCat _cat = null!;
    Picture _details = null!;
    UiObject _whenEnhanceInfoArea = null!;
    Label _pleaseSelectJewelryLabel = null!, _emptyText = null!;
    PaperBar _expGage = null!;
    PaperButton _enhanceButton = null!;

    /// <summary>
    /// The currencies shown are those that CurrencyRatio names as food, so a new food in the
    /// settings appears here by itself.
    /// </summary>
    protected override StatusBarOption StatusBarOption => StatusBarOption.CurrenciesOnly([.. _constellationSetting.CurrencyRatio.Select(food => food.RequireCurrencyType)]);

    /// <summary>
    /// Null when nothing is chosen, and also when the chosen model is not a unique jewel; the users
    /// of this property check for null first.
    /// </summary>
    ConstellationJewelryUniqueModel? Chosen => _jewels.Chosen as ConstellationJewelryUniqueModel;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _jewels = new JewelGrid(160, 18)
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap, 0), AnchoredPosition = new(-(Side + Gap) / 2, 0),
            Changed = ShowChosen,
        },
        _cat = new SleepingCat(40) { Anchor = Anchor.Bottom, AnchoredPosition = new(-(Side + Gap) / 2 - 20, 176) },
        _emptyText = new Label(LocalizeHelper.FromDescription("DESC_JEWEL_NO_SHINING"))
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Side - Gap - 300, 0), AnchoredPosition = new(-(Side + Gap) / 2, 0),
            Size = 28, Color = Theme.InkSoft, Wraps = true, Align = Alignment.MiddleCenter,
        },
        new Picture((canvas, area) => Panel.Card(canvas, area))
        {
            Anchor = Anchor.RightStrip, SizeDelta = new(Side, 0),
            Children =
            [
                _details = new Picture(PaintDetails) { Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2, -44), Bleed = 0 },
                _pleaseSelectJewelryLabel = new Label(LocalizeHelper.FromDescription("DESC_GEM_SELECT"))
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(-Edge * 2, 300), AnchoredPosition = new(0, 40), Size = 28, Wraps = true, Align = Alignment.MiddleCenter,
                },
                _whenEnhanceInfoArea = new UiObject("WhenEnhanceInfoArea")
                {
                    Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2, 0),
                    Children =
                    [
                        _expGage = new PaperBar
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 36), AnchoredPosition = new(0, 122),
                            Color = Theme.Plum.Lift(0.2f),
                        },
                        _enhanceButton = new PaperButton
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 84), AnchoredPosition = new(0, 22),
                            FontSize = 32, Text = LocalizeHelper.FromName("NAME_STARS_ENHANCE"),
                            Click = OnEnhanceButton_Click,
                        },
                    ],
                },
            ],
        },
    ];

    protected override void Refresh(bool deepChange)
    {
        // A deep change builds the list anew: jewels set in the sky first, then higher levels,
        // then by cut. A shallow one repaints the cells that are there, without sorting them
        // again.
        if (deepChange)
            _jewels.Show(ConstellationViewModel.GetUniqueJewelryModels().OrderByDescending(jewelry => jewelry.InSlot).ThenByDescending(jewelry => jewelry.Level).ThenBy(jewelry => jewelry.TableData.GroupIndex));
        else _jewels.Refresh();
        var count = ConstellationViewModel.GetUniqueJewelryModels().Count;
        _emptyText.Active = count == 0;
        // Two rows leave her room.
        _cat.Active = count is > 0 and <= 2 * ConstellationJewelryItemCellView.NumberOfCellView;
        // Comes after the grid is updated, because Chosen is read from the grid.
        ShowChosen();
    }

    /// <summary>
    /// Switches the card between the plea to select and the enhancing controls. The details are
    /// repainted in both cases, since PaintDetails has a picture for no choice too.
    /// </summary>
    void ShowChosen()
    {
        _details.Refresh();
        _pleaseSelectJewelryLabel.Active = Chosen is null;
        _whenEnhanceInfoArea.Active = Chosen is not null;
        // The bar and the button keep their last values here, which does not show because the area
        // around them has just been hidden.
        if (Chosen is not { } jewelry) return;
        _enhanceButton.Active = !jewelry.IsMaxLevel;
        _expGage.Text = jewelry.IsMaxLevel ? LocalizeHelper.FromDescription("DESC_LEVEL_MAX") : ConstellationHelper.ToExpString(jewelry.Exp, jewelry.RequireExp);
        // At the highest level the bar is simply full and the ratio is not worked out, so
        // RequireExp matters only below that level.
        _expGage.Value = jewelry.IsMaxLevel ? 1 : (float)(jewelry.Exp / jewelry.RequireExp);
    }

    void OnEnhanceButton_Click()
    {
        if (Chosen is { } jewelry) ConstellationJewelryEnhancePopupController.Push(jewelry);
    }

    void PaintDetails(SKCanvas canvas, SKRect area)
    {
        // The 240 is the sum of what follows the stage: its gap of 14, then 46 + 10, 62 + 16 and
        // twice 38 + 8. What remains is Foot, where the bar and the button lie. With a height of
        // 800 the stage gets 420. A new row or another height has to change the 240 as well.
        var stage = area.TakeTop(area.Height - Foot - 240, 14);
        using (var frame = Curve.Round(stage, 24)) JewelNight.Draw(canvas, frame);
        if (Chosen is not { } jewelry)
        {
            JewelTile.Surprise[^1].At(canvas, stage.MidX, stage.MidY, 190);
            return;
        }
        // The glow is painted before the jewel so that it lies behind it.
        Paper.GlowAt(canvas, stage.MidX, stage.MidY, 190, Theme.Honey.Fade(0.4f));
        jewelry.GetSprite!.At(canvas, stage.MidX, stage.MidY, 190);
        Badge.Label(canvas, stage.MidX + 100, stage.MidY + 84, ConstellationHelper.EnhanceLevelFormat(jewelry.Level), Theme.Plum, 30);
        Words.Draw(canvas, ConstellationHelper.GetLocalizedJewelryGroupName(jewelry.TableData.GroupIndex), area.TakeTop(46, 10), 32, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        var change = area.TakeTop(62, 16);
        Tray.Draw(canvas, change, 18);
        var ability = ConstellationHelper.GetJewelryAbility(jewelry);
        // The arrow to the next value needs a level above this one, so at the highest level an
        // empty text is given and Level + 1 is not looked up.
        StatLine.Draw(canvas, change.Inset(20, 0), ability.AbilityType.GetAbilityNameString(), "+" + ability.ToAbilityString(),
            next: jewelry.IsMaxLevel ? "" : "+" + ConstellationHelper.GetJewelryAbility(jewelry.TableData, jewelry.Level + 1).ToAbilityString(), size: 25);
        if (jewelry.IsMaxLevel) return;
        Line(canvas, area.TakeTop(38, 8), LocalizeHelper.FromDescription("DESC_JEWEL_CHANCE_TO", jewelry.Level + 1), ConstellationHelper.ToPercentString(jewelry.EnhanceProbability));
        Line(canvas, area.TakeTop(38, 8), LocalizeHelper.FromName("NAME_JEWEL_WISHES"), ConstellationHelper.ToPercentString(jewelry.DesirePoint));
    }

    static void Line(SKCanvas canvas, SKRect line, string name, string value)
    {
        // Lettering.Draw gives back the width it used. The value is therefore drawn first, and the
        // name gets what is left: a value 80 wide takes 92 from the line with its gap of 12.
        line.Right -= Lettering.Draw(canvas, value, line.Right, line.MidY, 26, Theme.Ink, Weight.Figures, SKTextAlign.Right) + 12;
        Words.Draw(canvas, name, line, 24, Theme.InkSoft);
    }
}
