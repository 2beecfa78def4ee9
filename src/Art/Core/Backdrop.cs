namespace Quellor.Art.Core;

/// <summary>
/// A large opaque sprite that mostly keeps its size. Once it has done so for a while, it is kept in the window's own pixels and only
/// copied, to whole pixels, which takes a tenth of the time. Its edges are soft or hidden, so the steps aren't seen.
/// </summary>
/// <param name="isSoft">It holds nothing sharp.</param>
public sealed class Backdrop(SKRect bounds, float density, Action<SKCanvas> draw, bool isSoft = false) : IDisposable
{
    /// <summary>Frames of one size before it is worth keeping.</summary>
    const int Patience = 10;

    readonly Sprite _sprite = new(bounds, density, draw, isOpaque: true);
    SKImage? _fitted;
    SKPoint _scale;
    int _frames;

    public SKRect Bounds => _sprite.Bounds;

    /// <summary>Whoever shows it several times a frame calls this first, once.</summary>
    public void Fit(SKCanvas canvas)
    {
        var at = canvas.TotalMatrix;
        // Half a pixel at the far end makes no difference.
        if (MathF.Abs(at.ScaleX - _scale.X) * Bounds.Width > 0.5f || MathF.Abs(at.ScaleY - _scale.Y) * Bounds.Height > 0.5f)
        {
            _fitted?.Dispose();
            (_fitted, _frames, _scale) = (null, 0, new(at.ScaleX, at.ScaleY));
        }
        else if (_fitted is null && ++_frames >= Patience) _fitted = Resize();
    }

    public void Draw(SKCanvas canvas)
    {
        var at = canvas.TotalMatrix;
        if (_fitted is null || at.SkewX != 0 || at.SkewY != 0)
        {
            if (isSoft) Brush.Wash(canvas, _sprite, Bounds);
            else _sprite.Draw(canvas);
            return;
        }
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(_fitted, MathF.Round(at.TransX + Bounds.Left * at.ScaleX), MathF.Round(at.TransY + Bounds.Top * at.ScaleY), SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>A pixel more than it needs, so that neighbours leave no gap.</summary>
    SKImage Resize()
    {
        var size = new SKSizeI((int)MathF.Ceiling(Bounds.Width * _scale.X) + 1, (int)MathF.Ceiling(Bounds.Height * _scale.Y) + 1);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        var toSize = SKMatrix.CreateScale(Bounds.Width * _scale.X / _sprite.Image.Width, Bounds.Height * _scale.Y / _sprite.Image.Height);
        using var shader = _sprite.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Sprite.Smooth, toSize);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    public void Dispose()
    {
        _fitted?.Dispose();
        _sprite.Dispose();
    }
}
