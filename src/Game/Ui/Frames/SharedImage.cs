using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>
/// A large still drawing that many screens have in common. It is made once for each size of the window, so that opening the next
/// screen costs no time.
/// </summary>
sealed class SharedImage(Action<SKCanvas, SKRect> paint)
{
    readonly SKPaint _paint = new();
    SKImage? _image;
    (SKRect Area, float Density) _made;

    public void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        Make(area);
        _paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));
        var place = canvas.TotalMatrix;
        canvas.ResetMatrix();
        canvas.DrawImage(_image, MathF.Round(place.TransX), MathF.Round(place.TransY), SKSamplingOptions.Default, _paint);
        canvas.SetMatrix(place);
    }

    /// <summary>Makes it for the whole screen ahead of its first use, for moments when nobody sees a longer frame.</summary>
    public void Prepare()
    {
        var size = GameLoop.Current.Screen.Size;
        Make(new(0, 0, size.X, size.Y));
    }

    void Make(SKRect area)
    {
        var density = GameLoop.Current.Screen.Scale;
        if (_image is not null && _made == (area, density)) return;
        _made = (area, density);
        _image?.Dispose();
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(area.Width * density), (int)MathF.Ceiling(area.Height * density)));
        surface.Canvas.Scale(density);
        paint(surface.Canvas, area);
        _image = surface.Snapshot();
    }
}
