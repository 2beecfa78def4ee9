namespace Quellor.Art.Tanks;

/// <summary>What a bought tank lives from. It breathes, and its breath rises as bubbles or song.</summary>
public sealed class Producer : TankPiece
{
    static readonly Action<Sketch, int>[] Kinds = [MainObjects.BreathingCoral, MainObjects.GenerousWreck, MainObjects.SingingShell];
    static readonly SKColor[] Notes = [Tint.Hex("#FFE9A0"), Tint.Hex("#FFB4D2"), Tint.Hex("#A8E4FF")];

    readonly int _kind, _stage;
    readonly Icon[] _products;

    /// <summary>How many of its products lie ready: nothing, a few, many, as many as there is room for.</summary>
    public int Pile { get; set; }

    /// <param name="kind">0 coral, 1 wreck, 2 shell.</param>
    /// <param name="stage">0 to 3.</param>
    /// <param name="products">What its bubbles hold, by turns.</param>
    public Producer(TankWorld world, int kind, int stage, float x, float depth, Icon[] products)
        : base(x, depth, kind == 1 ? 0.98f : 1.06f, new(-5.2f, -5, 5.2f, 0.6f), world, kind == 1 ? 3.1f : 1.7f + stage * 0.2f, s => Kinds[kind](s, stage)) =>
        (_kind, _stage, _products) = (kind, stage, products);

    public override void Draw(SKCanvas canvas, TankSpace space, float time)
    {
        var breath = _kind == 1 ? 0 : Ease.Wave(time, _kind == 0 ? 4.2f : 2.1f);
        Place(canvas, space, 1 + 0.012f * breath, 1 + 0.022f * breath);
        if (_kind == 2) Sing(canvas, space, time);
        for (var i = 0; i < Pile * 4; i++)
        {
            // In a loose row before it, the later ones on top of the earlier.
            var row = i / 7;
            var x = X + ((i % 7 - 3) * 0.72f + row * 0.3f + Scraps.Roll(i, -0.1f, 0.1f)) * Size;
            var y = space.Ground(Depth) + (0.34f + row * 0.3f + Scraps.Roll(i + 9, -0.09f, 0.09f)) * Size + 3 * Ease.Wave(time, 3, i * 0.29f);
            TankBubble.Draw(canvas, _products[i % _products.Length], x, y, Size * 0.33f, time, i * 0.17f);
        }
    }

    void Sing(SKCanvas canvas, TankSpace space, float time)
    {
        for (var i = 0; i < 4 + _stage * 2; i++)
        {
            var t = (time * 0.16f + i / (4f + _stage * 2)) % 1;
            var way = i % 2 == 0 ? -1 : 1;
            var x = X + way * (40 + 150 * t + i * 9) + 24 * MathF.Sin(t * 9 + i);
            var y = space.Ground(Depth) - (1 + _stage * 0.2f) * Size - 330 * t;
            Brush.Glow(canvas, x, y, 34, Notes[i % 3].Fade(0.5f * MathF.Sin(t * MathF.PI)), add: true);
            Brush.Scrap(canvas, Scraps.Note, x, y, 17, 10 * MathF.Sin(time * 2 + i), Notes[i % 3].Fade(MathF.Min(1, 4 * MathF.Min(t, 1 - t))));
        }
    }
}
