namespace Quellor.Art.Book;

/// <summary>An old chart spread on the table. A book lies on its middle, so that what it tells stands along its edges.</summary>
public static class SeaChart
{
    static readonly SKColor Ink = Tint.Hex("#8A5A48"), Water = Tint.Hex("#BFDACB");

    public static void Draw(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(-0.8f, area.MidX, area.MidY);
        using (var sheet = Curve.Round(area, 14)) Paper.Cut(canvas, sheet, Tint.Hex("#F6E7C6"), Tint.Hex("#E9CF9F"), rim: 2, shadow: 16);
        var sea = SKRect.Inflate(area, -24, -22);
        using (var water = Curve.Round(sea, 6))
        {
            Paper.Fill(canvas, water, Water.Lift(0.25f), Water);
            Paper.Stroke(canvas, water, Ink.Fade(0.55f), 3);
        }
        canvas.ClipRect(sea);
        for (var x = sea.Left + 148; x < sea.Right; x += 148) Brush.Box(canvas, new(x, sea.Top, x + 1.5f, sea.Bottom), Ink.Fade(0.16f));
        var (top, bottom) = (sea.Top + 72, sea.Bottom - 84);
        Route(canvas, new(sea.Left + 300, top + 8), new(sea.Left + 620, top - 34), new(sea.Left + 900, top + 30), new(sea.Right - 330, top - 6));
        Route(canvas, new(sea.Left + 270, bottom), new(sea.Left + 480, bottom + 40), new(sea.Left + 690, bottom - 10), new(sea.Left + 880, bottom + 24));
        Island(canvas, sea.Left + 190, top, 96, 1);
        Island(canvas, sea.Left + 760, top + 26, 54, 2);
        Island(canvas, sea.Right - 230, top + 4, 110, 3);
        Island(canvas, sea.Left + 590, bottom - 22, 50, 4);
        Island(canvas, sea.Right - 200, bottom + 14, 120, 5);
        foreach (var turn in (int[])[45, -45])
        {
            var (from, to) = (Curve.Polar(sea.Left + 920, bottom + 26, 17, turn), Curve.Polar(sea.Left + 920, bottom + 26, 17, turn + 180));
            Brush.Line(canvas, from.X, from.Y, to.X, to.Y, 8, Theme.Coral);
        }
        Rose(canvas, sea.Left + 150, bottom + 2, 70);
        canvas.Restore();
    }

    static void Island(SKCanvas canvas, float x, float y, float size, int seed)
    {
        var dice = new Dice(seed);
        var coast = Enumerable.Range(0, 11).Select(i => Curve.Polar(0, 0, dice.Next(0.72f, 1.05f), i * 360 / 11f)).ToArray();
        foreach (var (far, color) in new[] { (1.34f, Theme.Cloud.Fade(0.3f)), (1.17f, Theme.Cloud.Fade(0.45f)), (1, Tint.Hex("#F3D9A0")), (0.74f, Tint.Hex("#A9C48A")) })
        {
            using var land = Curve.Closed([.. coast.Select(point => new SKPoint(x + point.X * size * far, y + point.Y * size * 0.5f * far))]);
            Paper.Fill(canvas, land, color);
            if (far == 1) Paper.Stroke(canvas, land, Ink.Fade(0.6f), 2.5f);
        }
    }

    static void Route(SKCanvas canvas, params SKPoint[] way)
    {
        using var route = Curve.Open(way);
        using var dashes = SKPathEffect.CreateDash([16, 13], 0);
        using var pen = new SKPaint { Color = Theme.Coral.Sink(0.1f).Fade(0.8f), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, PathEffect = dashes };
        canvas.DrawPath(route, pen);
    }

    static void Rose(SKCanvas canvas, float x, float y, float radius)
    {
        Brush.Ring(canvas, x, y, radius * 0.72f, radius * 0.72f, 3, Ink.Fade(0.6f));
        using (var back = Curve.Star(x, y, radius * 0.7f, radius * 0.2f, 4, -45)) Paper.Fill(canvas, back, Theme.Honey);
        using var front = Curve.Star(x, y, radius, radius * 0.2f, 4);
        Paper.Cut(canvas, front, Theme.Teal.Lift(0.2f), Theme.Teal, rim: 1.5f, shadow: 3);
    }
}
