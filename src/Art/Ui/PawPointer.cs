namespace Quellor.Art.Ui;

/// <summary>A cat's paw in a sailor's sleeve that taps on what should be pressed next.</summary>
public sealed class PawPointer : IDisposable
{
    const float Beat = 1.15f;

    readonly Sprite _paw = new(new SKRect(-1.9f, -0.8f, 2, 5.9f), 56, Paint);

    /// <param name="turn">0: from below; 90: from the left; 180: from above.</param>
    public void Draw(SKCanvas canvas, float x, float y, float time, float turn = -28, float size = 44, float shown = 1)
    {
        var beat = time % Beat / Beat;
        var tap = beat < 0.5f ? Ease.InOut(beat * 2) : 1 - Ease.InOut(beat * 2 - 1);
        var ring = Ease.Between(beat, 0.5f, 0.98f);
        if (ring is > 0 and < 1) Brush.Ring(canvas, x, y, 14 + 44 * Ease.Out(ring), 14 + 44 * Ease.Out(ring), 6 * (1 - ring), Theme.Cloud.Fade((1 - ring) * shown));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Translate(0, (1 - tap) * 30 - 4);
        var squash = beat is > 0.44f and < 0.58f ? 0.05f : 0;
        Brush.Put(canvas, _paw, 0, 0, size * (1 + squash) * shown, size * (1 - squash) * shown, 0, shown);
        canvas.Restore();
    }

    static void Paint(SKCanvas canvas)
    {
        using var arm = Curve.Limb(new(0, 1.7f), new(0, 4), 0.72f, 0.82f);
        Paper.Cut(canvas, arm, CatArt.Fur.Lift(0.14f), CatArt.Fur, rim: 0.07f, shade: 0.25f, shadow: 0.3f);
        canvas.Save();
        canvas.ClipPath(arm, SKClipOperation.Intersect, true);
        for (var i = 0; i < 2; i++)
        {
            using var stripe = Curve.Parse(FormattableString.Invariant($"M1 {2.3f + i * 0.5f}C.5 {2.3f + i * 0.5f} .2 {2.4f + i * 0.5f} -.1 {2.52f + i * 0.5f}C.2 {2.62f + i * 0.5f} .6 {2.6f + i * 0.5f} 1 {2.58f + i * 0.5f}Z"));
            Paper.Fill(canvas, stripe, CatArt.Dark.Fade(0.8f));
        }
        canvas.Restore();
        using var cuff = Curve.Round(new SKRect(-1.08f, 3.5f, 1.08f, 5), 0.4f);
        Paper.Cut(canvas, cuff, Theme.Cloud, Theme.PaperShade, rim: 0.06f, shade: 0.25f, shadow: 0.3f);
        canvas.Save();
        canvas.ClipPath(cuff, SKClipOperation.Intersect, true);
        foreach (var y in new[] { 3.86f, 4.4f })
        {
            using var band = Curve.Round(new SKRect(-1.2f, y, 1.2f, y + 0.26f), 0);
            Paper.Fill(canvas, band, Theme.Teal);
        }
        canvas.Restore();

        // Four round toes lead the way; the first touch of them is the point.
        using var builder = new SKPathBuilder();
        builder.AddOval(new SKRect(-1.12f, 0.5f, 1.12f, 2.46f));
        foreach (var (x, y) in new[] { (-0.82f, 0.86f), (-0.3f, 0.5f), (0.3f, 0.5f), (0.82f, 0.86f) }) builder.AddCircle(x, y, 0.48f, SKPathDirection.Clockwise);
        using var rough = builder.Detach();
        using var mitt = rough.Simplify()!;
        Paper.Cut(canvas, mitt, CatArt.Sock, CatArt.Sock.Mix(CatArt.Fur, 0.25f), rim: 0.07f, shade: 0.2f, shadow: 0.3f);
        using var toes = Curve.Parse("M-.58 .62C-.64 .86 -.62 1.06 -.54 1.22M0 .36C-.02 .66 -.02 .9 0 1.1M.58 .62C.64 .86 .62 1.06 .54 1.22");
        Paper.Stroke(canvas, toes, CatArt.Dark.Fade(0.55f), 0.09f);
    }

    public void Dispose() => _paw.Dispose();
}
