using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Shows a drawing that is made once and kept as an image, until it is refreshed or gets another size. Everything with shadows,
/// gradients or letters belongs here; only what moves every frame draws itself.
/// </summary>
public abstract class Painted : Graphic
{
    SKImage? _image;
    SKRect _place;
    (float Width, float Height, float Density) _made;

    /// <summary>Room around the rectangle for shadows and glows.</summary>
    public float Bleed { get; set; } = 24;

    /// <summary>Off where a subclass draws nothing itself.</summary>
    protected virtual bool HasPicture => true;

    /// <summary>Draws into the area, in this object's units.</summary>
    protected abstract void Paint(SKCanvas canvas, SKRect area);

    /// <summary>The drawing is out of date; the next frame makes a new one.</summary>
    public void Refresh() => _made = default;

    /// <summary>For setters: takes a value over and, when it is another one, has the drawing made anew.</summary>
    protected void Show<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Refresh();
    }

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (!HasPicture) return;
        var density = Stage is null ? 1 : Loop.GameLoop.Current.Screen.Scale;
        if (_made != (Width, Height, density))
        {
            // Out of sight, in a list that scrolls for instance, it isn't worth the time yet.
            if (canvas.QuickReject(SKRect.Inflate(Bounds, Bleed, Bleed))) return;
            Make(density);
        }
        if (_image is not null) Put(canvas, _image, _place, density, alpha);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _image?.Dispose();
        _image = null;
    }

    void Make(float density)
    {
        _made = (Width, Height, density);
        _image?.Dispose();
        _image = null;
        if (Width <= 0 || Height <= 0) return;
        var info = new SKImageInfo((int)MathF.Ceiling((Width + Bleed * 2) * density), (int)MathF.Ceiling((Height + Bleed * 2) * density),
            SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(Bleed, Bleed);
        Paint(surface.Canvas, Bounds);
        _image = surface.Snapshot();
        _place = SKRect.Create(-Bleed, -Bleed, info.Width / density, info.Height / density);
    }
}
