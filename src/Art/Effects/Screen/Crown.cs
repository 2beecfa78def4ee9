namespace Quellor.Art.Effects.Screen;

/// <summary>What the greatest fish of a stage wears on its pictures.</summary>
static class Crown
{
    /// <param name="y">Of its lower edge; it is 43 high.</param>
    public static void Draw(SKCanvas canvas, float x, float y, float size = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var crown = Curve.Parse("M-27 -3L-33 -37L-15 -21L0 -43L15 -21L33 -37L27 -3C12 2 -12 2 -27 -3Z");
        Paper.Cut(canvas, crown, Tint.Hex("#FFEFA8"), Theme.Honey, rim: 2.5f, shadow: 6);
        foreach (var (left, top) in new[] { (-16f, -10f), (0f, -8f), (16f, -10f) })
        {
            using var gem = Curve.Circle(left, top, 4.5f);
            Paper.Fill(canvas, gem, Theme.Coral);
        }
        canvas.Restore();
    }
}
