/*
 * Paints one row for a cut of jewels: its icon, its name and joint ability, and a column for each
 * grade with the amount set in the stars. The constructor fixes the height and adds an info button
 * for one ability; Paint cuts the line from both ends and writes the words into what remains.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>A cut of jewels: how many of each grade lie in the stars, and what they give together.</summary>
public sealed class ConstellationJewelryGroupInfoCellView : Painted
{
    readonly ConstellationJewelryGroupCellModel _jewels;

    public ConstellationJewelryGroupInfoCellView(ConstellationJewelryGroupCellModel jewels)
    {
        _jewels = jewels;
        SizeDelta = new(0, 92);
        var ability = jewels.AbilityData.AbilityType;
        // What this one does can't be guessed from its name.
        if (ability == AbilityType.HealthDrain)
            AddChild(new RoundButton
            {
                Anchor = Anchor.Left, AnchoredPosition = new(420, 0), SizeDelta = new(44, 44), Icon = SystemIcons.Info,
                Click = () => ConstellationPopups.Show(ability.GetAbilityNameString(), LocalizeHelper.FromDescription("DESE_JEWEL_DEEPBREATH")),
            });
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        NightCard.Draw(canvas, area);
        var line = area.Inset(16, 8);
        // GroupIndex counts from 1 and the icons from 0.
        var cut = JewelIcons.All[_jewels.GroupIndex - 1];
        cut[1].At(canvas, line.TakeLeft(62, 14).MidX, line.MidY, 58);
        // Columns are cut off from the right, so the highest grade goes first and grade 1 ends up
        // leftmost. Each takes 84 + 8 = 92.
        for (var grade = cut.Length; grade > 0; grade--)
        {
            var cell = line.TakeRight(84, 8);
            // The models have to be ordered by grade, with one for each icon of the cut.
            var count = _jewels.InslotJewelryModels[grade - 1].Amount;
            if (count == 0)
            {
                // A place in the sky that still waits for its light.
                Brush.Scrap(canvas, Scraps.Glint, cell.Left + 24, cell.MidY, 9, 0, NightCard.Dim.Fade(0.45f));
                // The cell is already cut off, so an empty grade keeps its column and the rows
                // stay aligned.
                continue;
            }
            Paper.GlowAt(canvas, cell.Left + 24, cell.MidY, 34, NightCard.Gold.Fade(0.5f));
            cut[grade - 1].At(canvas, cell.Left + 24, cell.MidY, 44);
            Lettering.Draw(canvas, $"×{count.ToShortString()}", cell.Left + 49, cell.MidY, 22, Theme.Cloud, Weight.Figures);
        }
        Words.Draw(canvas, ConstellationHelper.GetLocalizedJewelryGroupName(_jewels.GroupIndex), line.TakeTop(38, 0), 26, Theme.Cloud, Weight.Heavy);
        var name = _jewels.AbilityData.AbilityType.GetAbilityNameString();
        Words.Draw(canvas, name, line, 22, NightCard.Dim);
        // The name is measured at 22, the size it was drawn with, to place the value 12 behind it;
        // change both sizes together. A value of zero is left out.
        if (!_jewels.AbilityData.AbilityValue.IsZero) Lettering.Draw(
            canvas, "+" + _jewels.AbilityData.ToAbilityString(), line.Left + Lettering.Measure(name, 22) + 12, line.MidY, 23, NightCard.Gold,
            Weight.Figures);
    }
}
