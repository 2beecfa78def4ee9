namespace Quellor.Art.Tanks;

/// <summary>A thing on the ground that doesn't move, with a little sand heaped against it.</summary>
public class TankPiece : TankThing
{
    protected const float Unit = 100;

    readonly Sprite _picture;
    readonly float _x, _size;

    /// <summary>Seconds since it was put here or grew into its next stage.</summary>
    public float Age { get; set; } = 9;

    protected float X => _x;
    protected float Size => _size;

    /// <param name="bounds">In hands' breadths.</param>
    public TankPiece(float x, float depth, float size, SKRect bounds, TankWorld world, float foot, Action<Sketch> paint) : base(depth)
    {
        _x = x;
        _size = size * TankSpace.Near(depth) * Unit;
        var sand = Tint.Hex(world.Sand).Mix(world.Depths[2], 0.3f - depth * 0.2f);
        _picture = new Sprite(bounds, _size, canvas =>
        {
            Paper.GlowAt(canvas, 0.1f, 0.05f, foot * 1.3f, Paper.Shade.Fade(0.12f));
            paint(new Sketch(canvas));
            using var heap = Curve.Parse(FormattableString.Invariant($"M{-foot} .16C{-foot * 0.8f} .02 {-foot * 0.7f} -.17 {-foot * 0.4f} -.08C{-foot * 0.1f} .02 {foot * 0.2f} .02 {foot * 0.4f} -.07C{foot * 0.7f} -.18 {foot * 0.9f} .04 {foot} .16C{foot * 0.5f} .28 {-foot * 0.5f} .28 {-foot} .16Z"));
            using var shader = Paper.Vertical(-0.16f, 0.24f, [sand.Lift(0.2f), sand, sand.Fade(0)], [0, 0.5f, 1]);
            Paper.Fill(canvas, heap, shader);
        });
    }

    public override void Draw(SKCanvas canvas, TankSpace space, float time) => Place(canvas, space, 1, 1);

    protected void Place(SKCanvas canvas, TankSpace space, float wide, float tall)
    {
        var grown = 0.55f + 0.45f * Ease.Pop(Age / 0.5f);
        Brush.Put(canvas, _picture, _x, space.Ground(Depth), _size * wide * grown, _size * tall * grown, 0, 1);
        if (Age < 1.1f) Puff(canvas, space.Ground(Depth));
    }

    /// <summary>Sand and stars whirl up.</summary>
    void Puff(SKCanvas canvas, float ground)
    {
        var t = Age / 1.1f;
        for (var i = 0; i < 9; i++) Brush.Glow(canvas, _x + (i - 4) * _size * (0.24f + 0.24f * Ease.Out(t)), ground - _size * Scraps.Roll(i, 0, 0.4f) * Ease.Out(t), _size * (0.3f + 0.4f * t), Theme.Cloud.Fade(0.6f * (1 - t)));
        for (var i = 0; i < 14; i++)
        {
            var way = Curve.Polar(_x, ground - _size * 0.8f, _size * Scraps.Roll(i + 5, 0.9f, 2) * Ease.Out(t), i * 137.5f);
            Brush.Scrap(canvas, i % 2 == 0 ? Scraps.Star : Scraps.Glint, way.X, way.Y, 19 * (1 - t), i * 50 + 160 * t, i % 3 == 0 ? Theme.Cloud : Theme.Honey);
        }
    }

    public override void Dispose() => _picture.Dispose();
}
