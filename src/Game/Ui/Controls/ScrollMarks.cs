/*
 * Paints edge shadows and a scroll bar over a ScrollView, reading its position anew on each call.
 * Shadows come first, so the bar lies on top. Both share one Pen, so each step sets its colour and
 * the shader must not outlast the shadow.
 */
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Shows over a scrolled area where one is, and that more lies beyond its edges.</summary>
static class ScrollMarks
{
    const float Breadth = 7, Shade = 16;

    static readonly SKPaint Pen = new() { IsAntialias = true };
    static readonly SKColor Near = Theme.Ink.Fade(0.1f);
    static readonly SKShader Down = SKShader.CreateLinearGradient(new(0, 0), new(0, Shade), [Near, Near.WithAlpha(0)], SKShaderTileMode.Clamp);

    public static void Draw(SKCanvas canvas, ScrollView view, float alpha)
    {
        // Hardly anything to scroll, so no marks.
        if (view.LastPosition <= 0.5f) return;
        if (view.Position > 1) Edge(canvas, view, alpha, atEnd: false);
        if (view.Position < view.LastPosition - 1) Edge(canvas, view, alpha, atEnd: true);

        var length = view.ViewLength - 8;
        // The thumb is to its track as the view is to the contents, but at least 36 long. A view
        // of 400 over contents of 1600 gives a track of 392 and a thumb of 98, starting between 4
        // and 298.
        var shown = MathF.Max(36, length * view.ViewLength / view.ContentLength);
        var from = 4 + (length - shown) * view.Factor;
        Pen.Color = Theme.PaperEdge.Fade(0.7f * alpha);
        Bar(canvas, view, 4, length);
        Pen.Color = Theme.Teal.Lift(0.2f).Fade(alpha);
        Bar(canvas, view, from, shown);
    }

    static void Bar(SKCanvas canvas, ScrollView view, float from, float length)
    {
        if (view.IsHorizontal) canvas.DrawRoundRect(from, view.Height - Breadth, length, Breadth, Breadth / 2, Breadth / 2, Pen);
        else canvas.DrawRoundRect(view.Width - Breadth, from, Breadth, length, Breadth / 2, Breadth / 2, Pen);
    }

    /// <summary>A soft shadow along an edge that hides more.</summary>
    static void Edge(SKCanvas canvas, ScrollView view, float alpha, bool atEnd)
    {
        var breadth = view.IsHorizontal ? view.Height : view.Width;
        canvas.Save();
        // Swaps x and y, so that the one downward gradient also serves the left edge.
        if (view.IsHorizontal) canvas.Concat(new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1));
        // Mirrors along the scrolling axis, before any swap, to reach the far edge.
        if (atEnd) canvas.Concat(new SKMatrix(1, 0, 0, 0, -1, view.ViewLength, 0, 0, 1));
        Pen.Shader = Down;
        // White keeps the gradient's own colour and lends it just the alpha.
        Pen.Color = SKColors.White.Fade(alpha);
        canvas.DrawRect(0, 0, breadth, Shade, Pen);
        Pen.Shader = null;
        canvas.Restore();
    }
}
