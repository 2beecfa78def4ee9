using System.Numerics;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>Shows a finished image in its own shape. The image belongs to whoever gave it.</summary>
public class Image : Graphic
{
    public SKImage? Source { get; set; }

    /// <summary>The image's own size, a pixel for a unit.</summary>
    public override Vector2 PreferredSize => FitsWidth || FitsHeight ? Source is { } image ? new(image.Width, image.Height) : Vector2.Zero : SizeDelta;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (Source is not { } image || Width <= 0 || Height <= 0) return;
        var place = Bounds.AspectFit(new(image.Width, image.Height));
        Put(canvas, image, place, image.Width / place.Width, alpha);
    }
}
