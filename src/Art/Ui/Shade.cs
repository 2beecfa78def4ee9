namespace Quellor.Art.Ui;

/// <summary>Something not yet found, as if pressed into the paper: one colour, in which only light and dark tell its parts.</summary>
public static class Shade
{
    static readonly SKPaint Flat = new();

    public static void Draw(SKCanvas canvas, Icon icon, float x, float y, float size, SKColor color)
    {
        using var filter = SKColorFilter.CreateColorMatrix([.. Row(color.Red), .. Row(color.Green), .. Row(color.Blue), 0, 0, 0, 1, 0]);
        Flat.ColorFilter = filter;
        icon.At(canvas, x, y, size, Flat);
        Flat.ColorFilter = null;
    }

    static float[] Row(byte part)
    {
        const float Darkest = 0.64f, Range = 0.56f;
        var full = part / 255f;
        return [0.3f * Range * full, 0.59f * Range * full, 0.11f * Range * full, 0, Darkest * full];
    }
}
