/*
 * Sets out the chosen figure's name, its card for the full set and either a list of jewel rows or
 * a hint. Show stores the figure and its waking state, then rebuilds the rows from scratch. The
 * card is painted later through PaintCompleteEffect, which reads those stored values instead of
 * taking them as arguments.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>A figure in words: what it gives once it is awake, and what its jewels give already.</summary>
public sealed class ConstellationInfoPanel : UiObject
{
    public const float PanelWidth = 504;

    const float Edge = 24, Row = 74, Gap = 8;

    readonly Label _constellationNameText;
    readonly Picture _completeEffect;
    readonly Label _hintText;
    readonly PaperScroll _inSlotJewelryInfo;
    ConstellationModel? _board;
    bool _isAwake;

    public ConstellationInfoPanel()
    {
        Children =
        [
            new Picture((canvas, area) => Panel.Plate(canvas, area, 30, 0.76f)) { Anchor = Anchor.Fill, TakesTouches = true },
            _constellationNameText = new Label { Area = new(Edge, 24, PanelWidth - 96, 78), Size = 38, Weight = Weight.Heavy, Color = Theme.Cloud },
            new RoundButton { Area = new(PanelWidth - 76, 24, PanelWidth - 24, 76), Icon = SystemIcons.Info, Click = ConstellationPopups.Show },
            _completeEffect = new Picture(PaintCompleteEffect) { Area = new(Edge, 92, PanelWidth - Edge, 268), Bleed = 40 },
            _hintText = new Label
            {
                Area = new(Edge + 16, 300, PanelWidth - Edge - 16, 440),
                Size = 24, Wraps = true, Align = Alignment.UpperCenter, Color = Tint.Hex("#C8D0F8"),
            },
            _inSlotJewelryInfo = new PaperScroll { Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2 + 14, -306), AnchoredPosition = new(7, -135) },
        ];
    }

    public void Show(ConstellationModel board, IEnumerable<ConstellationInSlotModel> jewels, bool isAwake)
    {
        (_board, _isAwake) = (board, isAwake);
        _constellationNameText.Text = board.GetName;
        // The card's painter is a callback over _board and _isAwake, so the picture has to be told
        // that they changed.
        _completeEffect.Refresh();
        // Made into an array at once, since both the hint and the list below need it; the highest
        // Index comes first.
        ConstellationInSlotJewelryCellView[] cells =
            [.. jewels.OrderByDescending(kind => kind.Jewelry.Index).Select(kind => new ConstellationInSlotJewelryCellView(kind) { SizeDelta = new(0, Row) })];
        // With no jewels set, the hint fills the room the rows would take; an Index of 7 reads the
        // text DESC_CONSTELLATION_0007. With one row or more it is emptied.
        _hintText.Text = cells.Length == 0 ? LocalizeHelper.FromDescription("DESC_STARS_HINT") + "\n\n" + LocalizeHelper.FromDescription($"DESC_CONSTELLATION_{board.Index:0000}") : "";
        _inSlotJewelryInfo.Content = new Column { FitsHeight = true, Stretches = true, Spacing = Gap, Padding = new(0, 0, 14, 8), Children = cells };
    }

    void PaintCompleteEffect(SKCanvas canvas, SKRect area)
    {
        // There is no figure to describe until the first Show.
        if (_board is null) return;
        var gift = _board.GetAbilitySet;
        BonusCard.Draw(canvas, area, LocalizeHelper.FromDescription(_isAwake ? "DESC_STARS_ALWAYS" : "DESC_STARS_WHEN_FULL"), gift.AbilityType.GetAbilityNameString(), "+" + gift.ToAbilityString(),
            _board.SlotModels.Count(slot => slot.HasJewelry), _board.SlotModels.Count, _isAwake);
    }
}
