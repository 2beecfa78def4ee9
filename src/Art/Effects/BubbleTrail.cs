namespace Quellor.Art.Effects;

/// <summary>Bubbles that a fish leaves behind when it thrashes. They rise, sway and end at the surface.</summary>
public sealed class BubbleTrail(Daylight light) : IDisposable
{
    const int Most = 40;
    const float Life = 1.6f, Apart = 0.035f;

    readonly record struct Bubble(float X, float Y, float Born, float Size);

    readonly Bubble[] _bubbles = new Bubble[Most];
    readonly Swarm _swarm = new(Most, 32, 1, PaintBubble);
    readonly SKColor _color = light.Water[0].Lift(0.7f);
    int _next;
    float _last;

    /// <summary>Call it each frame; it lets go as many bubbles as the fish's force makes.</summary>
    /// <param name="force">0 calm, 1 wild.</param>
    public void Follow(FishFigure fish, float force, float time)
    {
        if (time < _last) _last = time;
        if (force < 0.3f || fish.At.Y > Sea.Surface - 1 || time - _last < Apart / force) return;
        _last = time;
        // From the gills and the beating tail by turns.
        var from = _next % 3 == 0 ? -0.3f : 0.45f;
        var at = fish.Place.MapPoint(new(from, 0.04f * MathF.Sin(_next * 2.4f)));
        _bubbles[_next % Most] = new(at.X, at.Y, time, Scraps.Roll(_next, 0.12f, 0.42f));
        _next++;
    }

    public void Draw(SKCanvas canvas, float time)
    {
        var any = false;
        for (var i = 0; i < Most; i++)
        {
            var bubble = _bubbles[i];
            var age = time - bubble.Born;
            if (bubble.Size == 0 || age is < 0 or > Life) continue;
            var y = bubble.Y - 3.2f * age - 1.2f * age * age;
            if (y < -Sea.Surface + 0.3f) continue;
            any = true;
            _swarm.Add(bubble.X + 0.35f * MathF.Sin(age * 7 + i), y, bubble.Size * Ease.Out(age * 5), _color.Fade(0.75f * (1 - Ease.In(age / Life))));
        }
        if (any) _swarm.Draw(canvas);
    }

    static void PaintBubble(SKCanvas canvas)
    {
        using var ring = Curve.Circle(0, 0, 0.78f);
        Paper.Fill(canvas, ring, SKColors.White.Fade(0.28f));
        Paper.Stroke(canvas, ring, SKColors.White, 0.2f);
        using var gleam = Curve.Circle(-0.28f, -0.3f, 0.18f);
        Paper.Fill(canvas, gleam, SKColors.White);
    }

    public void Dispose() => _swarm.Dispose();
}
