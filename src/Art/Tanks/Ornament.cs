namespace Quellor.Art.Tanks;

/// <summary>One of the four ornaments, by its place in the tank.</summary>
public static class Ornament
{
    static readonly Action<Sketch, OrnamentStyle, int>[] Kinds = [Ornaments.Teapot, Ornaments.CurtainRail, Ornaments.Chest, Ornaments.Castle];
    static readonly float[] Feet = [1.05f, 1.2f, 1.15f, 1.3f];

    /// <param name="kind">0 teapot, 1 curtain, 2 chest, 3 castle.</param>
    /// <param name="stage">0 to 2.</param>
    public static TankThing Make(TankWorld world, int kind, int stage, float x, float depth)
    {
        var bounds = new SKRect(-2.2f, -4.2f, 2.2f, 0.6f);
        return kind == 1
            ? new Curtain(world, stage, x, depth, bounds, Feet[1] * (0.8f + stage * 0.2f))
            : new TankPiece(x, depth, 1, bounds, world, Feet[kind] * (0.8f + stage * 0.2f), s => Kinds[kind](s, world.Style, stage));
    }

    /// <summary>The ornament as a menu shows it.</summary>
    public static Icon Icon(OrnamentStyle look, int kind, int stage) => new(s =>
    {
        var tall = new[] { 1.3f, 1.45f, 1.5f, 2f }[kind] * (1 + stage * (kind == 0 ? 0.42f : kind == 3 ? 0.2f : 0.24f));
        s.Canvas.Save();
        s.Canvas.Translate(0, 0.9f);
        s.Canvas.Scale(1.8f / tall);
        if (kind == 1) Ornaments.CurtainKelp(s, look, stage);
        Kinds[kind](s, look, stage);
        s.Canvas.Restore();
    });

    sealed class Curtain(TankWorld world, int stage, float x, float depth, SKRect bounds, float foot)
        : TankPiece(x, depth, 1, bounds, world, foot, s => Ornaments.CurtainRail(s, world.Style, stage))
    {
        // Cut off at the rail, where the kelp is tied.
        readonly Swaying _kelp = new(new Sprite(bounds with { Top = -1.3f - stage * 0.42f }, 100, c => Ornaments.CurtainKelp(new Sketch(c), world.Style, stage)), hangs: true);

        public override void Draw(SKCanvas canvas, TankSpace space, float time)
        {
            canvas.Save();
            canvas.Translate(X, space.Ground(Depth));
            canvas.Scale(Size);
            _kelp.Draw(canvas, time, 0.12f, X);
            canvas.Restore();
            base.Draw(canvas, space, time);
        }

        public override void Dispose()
        {
            base.Dispose();
            _kelp.Dispose();
        }
    }
}
