/*
 * Paints one row of the jewel list in strips cut from a single rectangle: icon and count from the
 * left, bonus at the right edge, and the ability's name in what is left between them.
 */
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>A kind of jewel in a figure: how many, and what they give.</summary>
public sealed class ConstellationInSlotJewelryCellView(ConstellationInSlotModel jewels) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        using (var ground = Curve.Round(area, 18)) Paper.Fill(canvas, ground, Art.Core.Tint.Hex("#8FA0F0").Fade(0.16f));
        var line = area.Inset(12, 0);
        ItemHelper.GetItemIconSprite(jewels.Jewelry.GlobalIndex)!.At(canvas, line.TakeLeft(54).MidX, line.MidY, 46);
        Lettering.Draw(canvas, $"×{jewels.Amount.ToShortString()}", line.TakeLeft(40).Left, line.MidY, 23, Art.Core.Tint.Hex("#C8D0F8"), Weight.Figures);
        // Draw returns the width it used, so the name below ends 16 units short of the bonus
        // however long that text is.
        line.Right -= Lettering.Draw(canvas, "+" + jewels.AbilityData.ToAbilityString(), line.Right - 4, line.MidY, 26, Theme.Honey.Lift(0.35f), Weight.Figures, SKTextAlign.Right) + 16;
        Words.Draw(canvas, jewels.Jewelry.OnSlotAbilityType.GetAbilityNameString(), line, 24, Theme.Cloud);
    }
}
