namespace Quellor.Art.Ui;

/// <summary>Greets a skill that has just been learnt: rays behind its button, confetti, and an arrow that shows where it is.</summary>
public static class SkillWelcome
{
    public const float Seconds = 6;

    static readonly SKPath Arrow = Curve.Parse("M-.34 -1L.34 -1L.34 0L.8 0L0 .9L-.8 0L-.34 0Z");

    /// <summary>The button's size while it arrives.</summary>
    public static float Scale(float time) => Ease.Pop(Ease.Between(time, 0, 0.45f)) * (1 + 0.05f * Ease.Wave(time, 1.1f) * Leaving(time));

    /// <summary>Below the button.</summary>
    public static void DrawBehind(SKCanvas canvas, float x, float y, float time)
    {
        var light = Ease.Between(time, 0, 0.3f) * Leaving(time);
        Brush.Glow(canvas, x, y, 120, Theme.Honey.Fade(0.8f * light), add: true);
        for (var i = 0; i < 12; i++) Brush.Scrap(canvas, Shine.Ray, x, y, (i % 2 == 0 ? 100 : 82) * light, 100 * light, i * 30 + time * 22, Theme.Honey.Lift(0.3f).Fade(0.7f * light));
    }

    /// <summary>Above the button.</summary>
    public static void DrawOver(SKCanvas canvas, float x, float y, float time)
    {
        var burst = Ease.Between(time, 0.1f, 1.2f);
        if (burst is > 0 and < 1)
            for (var i = 0; i < 22; i++)
            {
                var way = Curve.Polar(0, 0, 40 + Scraps.Roll(i, 40, 130) * Ease.Out(burst), i * 137.5f);
                Brush.Scrap(canvas, i % 2 == 0 ? Scraps.Star : Scraps.Strip, x + way.X, y + way.Y + 70 * burst * burst, Scraps.Roll(i + 9, 8, 15) * (1 - Ease.In(burst)), time * 260 + i * 40, Confetti.Color(i));
            }
        var shown = Ease.Between(time, 0.4f, 0.7f) * Leaving(time);
        if (shown <= 0) return;
        var top = y - 88 - 10 * MathF.Abs(Ease.Wave(time, 1.1f));
        Brush.Scrap(canvas, Arrow, x, top + 3, 25, 25, 0, Theme.Night.Fade(0.4f * shown));
        Brush.Scrap(canvas, Arrow, x, top, 22, 22, 0, Theme.Honey.Fade(shown));
    }

    static float Leaving(float time) => 1 - Ease.Between(time, Seconds - 0.5f, Seconds);
}
