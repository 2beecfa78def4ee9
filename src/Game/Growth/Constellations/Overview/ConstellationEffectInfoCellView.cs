/*
 * Paints one row for an awake figure: its medal on the left, its name above, and the ability it
 * gives below.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Player.Abilities;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>A figure that is awake, and its gift.</summary>
public sealed class ConstellationEffectInfoCellView(ConstellationModel board) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        NightCard.Draw(canvas, area, awake: true);
        var line = area.Inset(16, 12);
        // Medals is read with the figure's index in Constellation.All, so both must keep the same
        // order. IconName has to be a name from that list, since FindIndex gives -1 for an unknown
        // one.
        StarCreature.Medals[Array.FindIndex(Constellation.All, figure => figure.Name == board.TableData.IconName)].At(canvas, line.TakeLeft(94, 18).MidX, line.MidY, 90);
        Words.Draw(canvas, board.GetName, line.TakeTop(44, 4), 27, Theme.Ink, Weight.Heavy);
        var gift = board.GetAbilitySet;
        StatLine.Draw(canvas, line with { Bottom = line.Top + 36 }, gift.AbilityType.GetAbilityNameString(), "+" + gift.ToAbilityString(), size: 24);
    }
}
