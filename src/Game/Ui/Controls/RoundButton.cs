/*
 * Paints an icon on a disc in the middle of its area; without an icon just the focus ring can
 * appear.
 */
using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A round button with nothing but an icon.</summary>
public class RoundButton : PaperButton
{
    public RoundButton() => scaleToValue = new(0.92f);

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // Half the shorter side, so the disc fits an oblong area.
        var radius = MathF.Min(area.Width, area.Height) / 2;
        if (Icon is { } icon) Button.Round(canvas, area.MidX, area.MidY, radius, icon, Look);
        if (IsFocused) Button.Focus(canvas, area, radius);
    }
}
