namespace Quellor.Art.Core;

/// <summary>
/// The part of a drawing that holds anything, in coarse steps. Half of a ship's or a coast's picture is empty; without a graphics card
/// each empty pixel takes as long as a full one.
/// </summary>
sealed class Outline : IDisposable
{
    /// <summary>Pixels of a step, and how far colours reach when the drawing is shown smaller.</summary>
    const int Step = 32, Reach = 4;
    const int Lap = 2;

    readonly SKPath _path;
    readonly SKShader _shader;

    Outline(SKPath path, SKShader shader) => (_path, _shader) = (path, shader);

    /// <summary>None where it would save little.</summary>
    public static Outline? Of(SKImage image, SKRect bounds)
    {
        if (image.Width * image.Height < Step * Step * 16) return null;
        using var pixels = image.PeekPixels();
        if (pixels is null) return null;

        using var steps = new SKPathBuilder();
        var full = 0;
        var colors = pixels.GetPixelSpan<uint>();
        for (var top = 0; top < image.Height; top += Step)
        {
            var start = -1;
            for (var left = 0; left < image.Width + Step; left += Step)
            {
                var holds = left < image.Width && Holds(colors, pixels, left, top);
                if (holds) full++;
                if (holds && start < 0) start = left;
                if (holds || start < 0) continue;
                // They overlap a little: where turned neighbours only touch, a pixel may belong to neither.
                steps.AddRect(new SKRect(Math.Max(0, start - Lap), Math.Max(0, top - Lap), Math.Min(left + Lap, image.Width), Math.Min(top + Step + Lap, image.Height)));
                start = -1;
            }
        }
        if (full * Step * Step > image.Width * image.Height * 0.85f) return null;

        var place = SKMatrix.CreateScaleTranslation(bounds.Width / image.Width, bounds.Height / image.Height, bounds.Left, bounds.Top);
        var path = steps.Detach();
        path.Transform(place);
        return new(path, image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Sprite.Smooth, place));
    }

    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        paint.Shader = _shader;
        canvas.DrawPath(_path, paint);
        paint.Shader = null;
    }

    public void Dispose()
    {
        _path.Dispose();
        _shader.Dispose();
    }

    static bool Holds(ReadOnlySpan<uint> colors, SKPixmap pixels, int left, int top)
    {
        var (from, to) = (Math.Max(0, left - Reach), Math.Min(pixels.Width, left + Step + Reach));
        for (var y = Math.Max(0, top - Reach); y < Math.Min(pixels.Height, top + Step + Reach); y++)
            if (colors.Slice(y * pixels.RowBytes / sizeof(uint) + from, to - from).ContainsAnyExcept(0u)) return true;
        return false;
    }
}
