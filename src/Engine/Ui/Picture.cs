using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>A still picture, given as the method that paints it.</summary>
public sealed class Picture(Action<SKCanvas, SKRect> paint) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect area) => paint(canvas, area);
}
