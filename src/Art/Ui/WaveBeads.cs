namespace Quellor.Art.Ui;

/// <summary>The waves of a stage on their thread, and the crown of its boss.</summary>
public static class WaveBeads
{
    public static void Boss(SKCanvas canvas, float x, float y)
    {
        using (var cell = Curve.Circle(x, y, 25)) Paper.Cut(canvas, cell, Theme.Coral.Lift(0.1f), Tint.Hex("#A8384A"), rim: 2, shadow: 5);
        Crown(canvas, x, y);
    }

    /// <param name="order">-1 a wave that is over, 0 the present one, 1 one to come.</param>
    public static void Bead(SKCanvas canvas, float x, float y, int order)
    {
        if (order == 0) Paper.GlowAt(canvas, x, y, 32, Theme.Honey.Fade(0.8f));
        using var bead = Curve.Circle(x, y, order == 0 ? 16 : 12);
        if (order > 0) Paper.Cut(canvas, bead, Tint.Hex("#6F7A98"), Tint.Hex("#4D587A"), rim: 1);
        if (order == 0) Paper.Cut(canvas, bead, Theme.Honey.Lift(0.35f), Theme.Honey, rim: 2);
        if (order >= 0) return;
        Paper.Cut(canvas, bead, Theme.Aqua.Lift(0.2f), Theme.Teal, rim: 1.5f);
        using var check = Curve.Parse(FormattableString.Invariant($"M{x - 5} {y}L{x - 1} {y + 4}L{x + 6} {y - 4}"));
        Paper.Stroke(canvas, check, Theme.Cloud, 3.5f);
    }

    static void Crown(SKCanvas canvas, float x, float y)
    {
        using var crown = Curve.Parse(FormattableString.Invariant($"M{x - 13} {y + 9}L{x - 15} {y - 8}L{x - 7} {y - 1}L{x} {y - 12}L{x + 7} {y - 1}L{x + 15} {y - 8}L{x + 13} {y + 9}Z"));
        Paper.Cut(canvas, crown, Tint.Hex("#FFE9A0"), Theme.Honey, rim: 1.5f, shadow: 3);
    }
}
