namespace Quellor.Art.Tanks;

/// <summary>A clump of water plants.</summary>
public sealed class Plant(TankWorld world, float x, float depth, float tall, int seed) : TankThing(depth)
{
    readonly Swaying _leaves = new(new Sprite(new SKRect(-128, -tall - 16, 128, 16), 1, canvas => Paint(canvas, world, depth, tall, seed)));

    public override void Draw(SKCanvas canvas, TankSpace space, float time)
    {
        canvas.Save();
        canvas.Translate(x, space.Ground(Depth) + 4);
        _leaves.Draw(canvas, time, 10 + tall * 0.05f, x * 0.01f + seed);
        canvas.Restore();
    }

    static void Paint(SKCanvas canvas, TankWorld world, float depth, float tall, int seed)
    {
        var dice = new Dice(seed);
        var s = new Sketch(canvas);
        for (var i = 0; i < 5; i++)
        {
            var color = Tint.Hex(world.Leaves[i % 3]).Mix(world.Depths[2], 0.5f - MathF.Min(depth, 1) * 0.46f);
            if (depth > 1) color = color.Mix(world.Depths[3], 0.5f);
            var height = tall * (i == 2 ? 1 : dice.Next(0.5f, 0.92f));
            var (foot, lean) = ((i - 2) * 13f, (i - 2) * dice.Next(6, 14));
            switch (world.Plants)
            {
                case PlantShape.Coral: Fingers(s, foot, lean * 1.4f, height * 0.62f, color, i); break;
                case PlantShape.Kelp: Kelp(s, foot, lean, height, color, i); break;
                case PlantShape.Lamps: Lamp(s, foot, lean * 1.3f, height * 0.8f, color, i); break;
                default: Blade(s, foot, lean, height, color, 11, i); break;
            }
        }
    }

    static void Blade(Sketch s, float foot, float lean, float height, SKColor color, float wide, int order)
    {
        Span<SKPoint> middle = stackalloc SKPoint[11];
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (var k = 0; k <= 10; k++)
        {
            var t = k / 10f;
            middle[k] = new(foot + lean * t * t + 7 * MathF.Sin(t * 7 + order * 2), -t * height);
            var half = wide * MathF.Sin(MathF.PI * MathF.Min(0.985f, 0.22f + t * 0.78f)) + 1;
            left.Add(new(middle[k].X - half, middle[k].Y));
            right.Insert(0, new(middle[k].X + half, middle[k].Y));
        }
        using (var leaf = Curve.Closed([.. left, .. right])) s.Cut(leaf, color, 5, 2);
        using var rib = Curve.Open([.. middle[..10]]);
        Paper.Stroke(s.Canvas, rib, color.Sink(0.2f).Fade(0.5f), 2);
    }

    /// <summary>A soft coral: thick fingers with pale tips.</summary>
    static void Fingers(Sketch s, float foot, float lean, float height, SKColor color, int order)
    {
        var tip = new SKPoint(foot + lean * 2.2f, -height);
        var bend = new SKPoint(foot + lean * 0.5f, -height * 0.5f);
        using var builder = new SKPathBuilder();
        using (var low = Curve.Limb(new(foot, 6), bend, 11, 10)) builder.AddPath(low, SKPathAddMode.Append);
        using (var high = Curve.Limb(bend, tip, 10, 9)) builder.AddPath(high, SKPathAddMode.Append);
        foreach (var side in (float[])[-1, 1])
        {
            using var finger = Curve.Limb(Mid(bend, tip, 0.15f + 0.1f * side), new(bend.X + side * 28, bend.Y - height * (0.3f + 0.05f * (order % 3))), 8, 7.5f);
            builder.AddPath(finger, SKPathAddMode.Append);
        }
        using var all = builder.Detach();
        s.Cut(all, color, 5, 2);
        for (var i = 0; i < 7; i++)
        {
            var at = Mid(new(foot, 0), i < 3 ? bend : tip, 0.2f + i * 0.12f);
            s.Dot(at.X + (i % 2 * 6 - 3), at.Y, 2, color.Lift(0.6f).Fade(0.8f));
        }
    }

    static SKPoint Mid(SKPoint a, SKPoint b, float t) => new(Ease.Lerp(a.X, b.X, t), Ease.Lerp(a.Y, b.Y, t));

    /// <summary>A long stem with leaves to both sides and floats at their feet.</summary>
    static void Kelp(Sketch s, float foot, float lean, float height, SKColor color, int order)
    {
        if (order % 2 == 1) height *= 0.8f;
        var count = (int)(height / 36);
        for (var k = 0; k < count; k++)
        {
            var t = (k + 0.7f) / count;
            var x = foot + lean * t * t * 1.4f + 6 * MathF.Sin(t * 8 + order);
            var side = k % 2 == 0 ? 1 : -1;
            var size = 30 * (1.15f - t * 0.6f);
            using var leaf = Curve.Parse(FormattableString.Invariant($"M{x} {-t * height}C{x + side * size * 0.5f} {-t * height - 16} {x + side * size} {-t * height - 14} {x + side * size * 1.35f} {-t * height - 34}C{x + side * size * 1.2f} {-t * height} {x + side * size * 0.6f} {-t * height + 8} {x} {-t * height}Z"));
            s.Cut(leaf, color.Lift(k % 3 * 0.05f), 4, 1.6f);
            if (order % 2 == 0) s.Dot(x + side * 5, -t * height - 3, 4.5f, Tint.Hex("#D9C46A").Mix(color, 0.4f));
        }
        using var stem = Curve.Open([.. Enumerable.Range(0, 9).Select(k => k / 8f).Select(t => new SKPoint(foot + lean * t * t * 1.4f + 6 * MathF.Sin(t * 8 + order), -t * height))]);
        Paper.Stroke(s.Canvas, stem, color.Sink(0.14f), 5);
    }

    /// <summary>A thin stem with a light at its end.</summary>
    static void Lamp(Sketch s, float foot, float lean, float height, SKColor color, int order)
    {
        using (var stem = Curve.Open([new(foot, 4), new(foot + lean * 0.3f, -height * 0.4f), new(foot + lean * 1.3f, -height * 0.8f), new(foot + lean * 2.3f, -height)])) Paper.Stroke(s.Canvas, stem, color, 7);
        Blade(s, foot + 6, -lean, height * 0.46f, color.Sink(0.1f), 8, order);
        var (x, y) = (foot + lean * 2.3f, -height);
        s.Glow(x, y, 40, color.Lift(0.35f).Fade(0.7f));
        using var bell = Curve.Parse(FormattableString.Invariant($"M{x - 15} {y + 8}C{x - 17} {y - 20} {x + 17} {y - 20} {x + 15} {y + 8}C{x + 8} {y + 3} {x + 4} {y + 10} {x} {y + 5}C{x - 4} {y + 10} {x - 8} {y + 3} {x - 15} {y + 8}Z"));
        s.Cut(bell, Tint.Hex("#B8ECFF").Mix(color, 0.3f), 4, 2);
        s.Dot(x, y + 8, 4.5f, SKColors.White.Fade(0.95f));
    }

    public override void Dispose() => _leaves.Dispose();
}
