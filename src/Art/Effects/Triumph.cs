namespace Quellor.Art.Effects;

/// <summary>The paper sun before which a great fish is lifted out of the water, in the world's units.</summary>
public static class Triumph
{
    const int Rays = 18, Drops = 16;

    static readonly Sprite Sun = new(new SKRect(-1, -1, 1, 1), 200, canvas =>
    {
        for (var i = 0; i < Rays; i++)
        {
            // Every ray has faded away before it ends.
            var color = i % 2 == 0 ? Theme.Honey.Lift(0.2f) : Theme.Coral.Lift(0.45f);
            using var shader = SKShader.CreateRadialGradient(default, i % 2 == 0 ? 1 : 0.8f, [color, color.Fade(0.8f), color.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
            using var ray = Curve.Polygon(default, Curve.Polar(0, 0, 1, (i - 0.28f) * 360 / Rays), Curve.Polar(0, 0, 1, (i + 0.28f) * 360 / Rays));
            Paper.Fill(canvas, ray, shader);
        }
    });

    /// <summary>Stands behind ship and angler too.</summary>
    /// <param name="strength">0 to 1.</param>
    public static void DrawSun(SKCanvas canvas, FishFigure fish, float time, float strength)
    {
        if (strength <= 0) return;
        var (at, radius) = (fish.Middle, fish.Length * 1.7f * (0.4f + 0.6f * Ease.Out(strength)));
        Brush.Put(canvas, Sun, at.X, at.Y, radius, time * 20, 0.85f * strength);
        Brush.Glow(canvas, at.X, at.Y, fish.Length * 1.1f, Theme.Cloud.Fade(0.8f * strength));
    }

    /// <summary>Water runs off it and catches the light.</summary>
    public static void DrawDrops(SKCanvas canvas, FishFigure fish, float time, float strength)
    {
        if (strength <= 0) return;
        var (at, size) = (fish.Middle, fish.Length);
        for (var i = 0; i < Drops; i++)
        {
            var fall = (time * 1.6f + i / (float)Drops) % 1;
            var (x, y) = (at.X + Scraps.Roll(i, -0.6f, 0.6f) * size, at.Y + (Scraps.Roll(i + 30, -0.1f, 0.2f) + fall * fall) * size);
            Brush.Scrap(canvas, i % 3 == 0 ? Scraps.Glint : Scraps.Drop, x, y, size * 0.045f * (1 - fall), 0, Theme.Cloud.Fade(strength * (1 - fall)));
        }
    }
}
