/*
 * Paints a plus over the usual paper button: two strokes, each 28 long and 8 thick, that cross 3
 * above the middle of the area.
 */
using Quellor.Art.Core;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Enhancing;

/// <summary>Adds some more.</summary>
public sealed class PlusButton : PaperButton
{
    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        base.Paint(canvas, area);
        var y = area.MidY - 3;
        Brush.Line(canvas, area.MidX - 14, y, area.MidX + 14, y, 8, Theme.Cloud);
        Brush.Line(canvas, area.MidX, y - 14, area.MidX, y + 14, 8, Theme.Cloud);
    }
}
