/*
 * Paints one product enlarged within a rounded frame: the shadow first, then a backdrop clipped to
 * that frame, and the icon and a light edge on top.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Game.Shop.Stall;

/// <summary>A product before its paper, larger than on the shelf.</summary>
static class GoodsWindow
{
    static readonly SKColor Ground = Tint.Hex("#FFDFA6");

    /// <param name="back">The sea that a chest is for.</param>
    public static void Draw(SKCanvas canvas, SKRect area, Icon goods, Sprite? back = null)
    {
        using var frame = Curve.Round(area, 22);
        Paper.Shadow(canvas, frame, 6, 0.2f);
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        if (back is not null) MapCard.Window(canvas, area, back);
        else
        {
            Paper.Fill(canvas, frame, Ground.Lift(0.5f), Ground);
            Shine.Draw(canvas, area.MidX, area.MidY, area.Width * 0.75f, Theme.Cloud, 1);
        }
        // Ends the clip before the icon and the edge are drawn, so that the rounded border cuts
        // off neither of them.
        canvas.Restore();
        goods.At(canvas, area.MidX, area.MidY, MathF.Min(area.Width, area.Height) * 0.82f);
        Paper.Edge(canvas, frame, SKColors.White.Fade(0.8f), -2, -2, 0);
    }
}
