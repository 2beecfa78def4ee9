using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Shows a drawing that is made once and kept as an image, until it is refreshed or gets another size. Everything with shadows,
/// gradients or letters belongs here; only what moves every frame draws itself.
/// </summary>
public abstract class Painted : UiObject
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly SKPaint _paint = new();
    SKImage? _image;
    SKRect _place;
    (float Width, float Height, float Density) _made;

    /// <summary>Room around the rectangle for shadows and glows.</summary>
    public float Bleed { get; set; } = 24;

    /// <summary>Draws into the area, in this object's units.</summary>
    protected abstract void Paint(SKCanvas canvas, SKRect area);

    /// <summary>The drawing is out of date; the next frame makes a new one.</summary>
    public void Refresh() => _made = default;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        var density = Stage is null ? 1 : Loop.GameLoop.Current.Screen.Scale;
        if (_made != (Width, Height, density)) Make(density);
        if (_image is null) return;
        _paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));

        // Standing upright at its own size it lies on whole pixels, so that letters stay sharp.
        var place = canvas.TotalMatrix;
        if (place.SkewX == 0 && MathF.Abs(place.ScaleX - density) < 0.0001f && MathF.Abs(place.ScaleY - density) < 0.0001f)
        {
            canvas.ResetMatrix();
            canvas.DrawImage(_image, MathF.Round(place.TransX + _place.Left * density), MathF.Round(place.TransY + _place.Top * density), SKSamplingOptions.Default, _paint);
            canvas.SetMatrix(place);
        }
        else canvas.DrawImage(_image, _place, Smooth, _paint);
    }

    protected override void OnDestroyed()
    {
        _image?.Dispose();
        _image = null;
        _paint.Dispose();
    }

    void Make(float density)
    {
        _made = (Width, Height, density);
        _image?.Dispose();
        _image = null;
        if (Width <= 0 || Height <= 0) return;
        var info = new SKImageInfo((int)MathF.Ceiling((Width + Bleed * 2) * density), (int)MathF.Ceiling((Height + Bleed * 2) * density),
            SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(Bleed, Bleed);
        Paint(surface.Canvas, Bounds);
        _image = surface.Snapshot();
        _place = SKRect.Create(-Bleed, -Bleed, info.Width / density, info.Height / density);
    }
}
