using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>A still picture, given as the method that paints it.</summary>
public sealed class Picture(Action<SKCanvas, SKRect> paint) : Painted
{
    Action<SKCanvas, SKRect> _paint = paint;

    public Action<SKCanvas, SKRect> Painter
    {
        set
        {
            _paint = value;
            Refresh();
        }
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => _paint(canvas, area);
}
