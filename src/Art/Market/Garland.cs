namespace Quellor.Art.Market;

/// <summary>Pennants on a line, one after the other hung out: how far a celebration's next present is.</summary>
public static class Garland
{
    const float Step = 30;

    static readonly SKColor[] Colors = [Theme.Coral, Theme.Honey, Theme.Aqua, Theme.Plum.Lift(0.2f), Theme.Leaf];

    /// <param name="part">0 to 1; what is still missing are pale flags.</param>
    public static void Draw(SKCanvas canvas, SKRect area, float part)
    {
        var count = Math.Max(3, (int)(area.Width / Step));
        var step = area.Width / count;
        using (var line = Curve.Open([.. Enumerable.Range(0, count + 1).Select(i => new SKPoint(area.Left + i * step, Line(area, i / (float)count)))])) Paper.Stroke(canvas, line, Theme.Wood, 3);
        for (var i = 0; i < count; i++)
        {
            var (left, right) = (new SKPoint(area.Left + i * step + 2, Line(area, i / (float)count)), new SKPoint(area.Left + (i + 1) * step - 2, Line(area, (i + 1f) / count)));
            using var flag = Curve.Polygon(left, right, new((left.X + right.X) / 2, MathF.Max(left.Y, right.Y) + area.Height - 14));
            if (i < MathF.Round(part * count)) Paper.Cut(canvas, flag, Colors[i % Colors.Length].Lift(0.25f), Colors[i % Colors.Length], rim: 1.2f, shadow: 3);
            else Paper.Fill(canvas, flag, Theme.PaperEdge.Fade(0.6f), Theme.PaperEdge.Fade(0.4f));
        }
    }

    static float Line(SKRect area, float along) => area.Top + 2 + 9 * MathF.Sin(along * MathF.PI);
}
