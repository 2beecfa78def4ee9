using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>Colour filters that pictures wear. Keep the result; making one isn't free.</summary>
public static class ColorFilters
{
    /// <param name="turn">Part of a full turn around the colour wheel, 0 to 1.</param>
    public static SKColorFilter Hue(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        const float r = 0.213f, g = 0.715f, b = 0.072f;
        return SKColorFilter.CreateColorMatrix(
        [
            r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b), 0, 0,
            r - cos * r + sin * 0.143f, g + cos * (1 - g) + sin * 0.140f, b - cos * b - sin * 0.283f, 0, 0,
            r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }

    /// <summary>Covers the picture's own colours with one; its shape stays.</summary>
    /// <param name="strength">0 leaves the picture as it is, 1 makes a silhouette.</param>
    public static SKColorFilter Cover(SKColor color, float strength)
    {
        var keep = 1 - Math.Clamp(strength, 0, 1);
        var add = (1 - keep) / 255;
        return SKColorFilter.CreateColorMatrix(
        [
            keep, 0, 0, 0, color.Red * add,
            0, keep, 0, 0, color.Green * add,
            0, 0, keep, 0, color.Blue * add,
            0, 0, 0, 1, 0,
        ]);
    }
}
