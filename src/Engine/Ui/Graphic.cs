using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>Something that shows an image: whole or filled in part, tinted.</summary>
public abstract class Graphic : UiObject
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    static readonly SKSamplingOptions Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKPaint _paint = new() { IsAntialias = true };
    SKColor _tint = SKColors.White;
    SKShader? _shader;
    SKImage? _shaded;

    public Fill Fill { get; set; }

    /// <summary>0 to 1; counts when <see cref="Fill"/> isn't whole.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Multiplies the colours.</summary>
    public SKColor Tint
    {
        get => _tint;
        set
        {
            if (_tint == value) return;
            _tint = value;
            _paint.ColorFilter = value == SKColors.White ? null : SKColorFilter.CreateBlendMode(value, SKBlendMode.Modulate);
        }
    }

    /// <param name="place">Where the whole image lies, in this object's units.</param>
    /// <param name="density">Pixels of the image for one unit.</param>
    protected void Put(SKCanvas canvas, SKImage image, SKRect place, float density, float alpha)
    {
        _paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));
        var amount = Math.Clamp(FillAmount, 0, 1);
        if (Fill == Fill.Whole || amount >= 1)
        {
            PutWhole(canvas, image, place, density);
            return;
        }
        if (amount <= 0) return;
        if (Fill >= Fill.Round)
        {
            PutSector(canvas, image, place, amount);
            return;
        }
        var part = Fill switch
        {
            Fill.FromLeft => place with { Right = Width * amount },
            Fill.FromRight => place with { Left = Width * (1 - amount) },
            Fill.FromBottom => place with { Top = Height * (1 - amount) },
            _ => place with { Bottom = Height * amount },
        };
        canvas.Save();
        canvas.ClipRect(part, SKClipOperation.Intersect, true);
        PutWhole(canvas, image, place, density);
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _shader?.Dispose();
        _paint.Dispose();
    }

    void PutWhole(SKCanvas canvas, SKImage image, SKRect place, float density)
    {
        // Standing upright at its own size it lies on whole pixels, so that letters stay sharp.
        var at = ToScreen;
        if (at.SkewX == 0 && MathF.Abs(at.ScaleX - density) < 0.0001f && MathF.Abs(at.ScaleY - density) < 0.0001f)
        {
            // Without any matrix the pixels are only copied, which takes a fraction of the time.
            canvas.ResetMatrix();
            canvas.DrawImage(image, MathF.Round(at.TransX + place.Left * density), MathF.Round(at.TransY + place.Top * density), SKSamplingOptions.Default, _paint);
            canvas.SetMatrix(at);
        }
        else canvas.DrawImage(image, place, MathF.Abs(at.ScaleX) < density * 0.6f ? Shrunk : Smooth, _paint);
    }

    void PutSector(SKCanvas canvas, SKImage image, SKRect place, float amount)
    {
        if (_shaded != image)
        {
            _shader?.Dispose();
            var toPlace = SKMatrix.CreateScaleTranslation(place.Width / image.Width, place.Height / image.Height, place.Left, place.Top);
            _shader = image.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, Smooth, toPlace);
            _shaded = image;
        }
        var reach = place.Width + place.Height;
        var disc = new SKRect(Width / 2 - reach, Height / 2 - reach, Width / 2 + reach, Height / 2 + reach);
        _paint.Shader = _shader;
        canvas.DrawArc(disc, Fill == Fill.Round ? -90 : -90 - 180 * amount, 360 * amount, true, _paint);
        _paint.Shader = null;
    }
}
