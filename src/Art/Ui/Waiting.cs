namespace Quellor.Art.Ui;

/// <summary>The game is busy: three floats bob on the water.</summary>
public static class Waiting
{
    static readonly SKPath Cap = Curve.Parse("M-1 0A1 1 0 0 1 1 0Z");
    static readonly SKColor Top = Theme.Coral.Lift(0.1f), Bottom = Theme.Cloud, Water = Theme.Aqua.Lift(0.2f);

    public static void Draw(SKCanvas canvas, float x, float y, float time, float size = 1)
    {
        for (var i = 0; i < 3; i++)
        {
            var at = x + (i - 1) * 44 * size;
            var lift = MathF.Max(0, Ease.Wave(time, 1.2f, -i * 0.14f)) * 16 * size;
            Brush.Oval(canvas, at, y + 14 * size, (17 - lift * 0.4f / size) * size, 4 * size, Water.Fade(0.8f));
            Brush.Disc(canvas, at, y - lift, 14 * size, Bottom);
            Brush.Scrap(canvas, Cap, at, y - lift, 14 * size, 0, Top);
            Brush.Line(canvas, at, y - lift - 14 * size, at, y - lift - 20 * size, 4 * size, Theme.Ink);
        }
    }
}
