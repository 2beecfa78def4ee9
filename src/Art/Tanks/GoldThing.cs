namespace Quellor.Art.Tanks;

/// <summary>The pile of gold in the old aquarium; make a new one when its size changes.</summary>
public sealed class GoldThing(TankWorld world, float x, float depth, int size)
    : TankPiece(x, depth, 0.86f, new(-4.4f, -4.4f, 4.4f, 0.6f), world, 0.9f + size * 0.42f, s => GoldPile.Paint(s, size))
{
    public override void Draw(SKCanvas canvas, TankSpace space, float time)
    {
        base.Draw(canvas, space, time);
        for (var i = 0; i < size * 2; i++)
        {
            var blink = Ease.Wave(time, 2.3f, i * 0.37f);
            if (blink < 0.55f) continue;
            Brush.Scrap(canvas, Scraps.Glint, X + Scraps.Roll(i, -0.4f, 0.4f) * size * Size, space.Ground(Depth) - Scraps.Roll(i + 20, 0.05f, 0.26f) * size * Size, 40 * (blink - 0.55f), time * 20, Theme.Cloud);
        }
    }
}
