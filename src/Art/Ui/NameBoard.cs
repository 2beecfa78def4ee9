namespace Quellor.Art.Ui;

/// <summary>The board at the ship's stern with its captain's name on it; what is typed appears there at once.</summary>
public static class NameBoard
{
    public static void Draw(SKCanvas canvas, SKRect area, string name, string place)
    {
        foreach (var x in new[] { area.Left + 70, area.Right - 70 })
        {
            using var rope = Curve.Parse(FormattableString.Invariant($"M{x} {area.Top - 26}L{x} {area.Top + 18}"));
            Paper.Stroke(canvas, rope, Tint.Hex("#F3D3A2").Sink(0.1f), 7);
        }
        using var board = Curve.Parse(FormattableString.Invariant($"M{area.Left + 16} {area.Top}L{area.Right - 16} {area.Top}C{area.Right - 16} {area.Top + 16} {area.Right} {area.Top + 18} {area.Right} {area.Top + 30}L{area.Right} {area.Bottom - 30}C{area.Right} {area.Bottom - 18} {area.Right - 16} {area.Bottom - 16} {area.Right - 16} {area.Bottom}L{area.Left + 16} {area.Bottom}C{area.Left + 16} {area.Bottom - 16} {area.Left} {area.Bottom - 18} {area.Left} {area.Bottom - 30}L{area.Left} {area.Top + 30}C{area.Left} {area.Top + 18} {area.Left + 16} {area.Top + 16} {area.Left + 16} {area.Top}Z"));
        Paper.Cut(canvas, board, Tint.Hex("#D9604C"), Tint.Hex("#A03F47"), rim: 3, shade: 9, shadow: 12);
        canvas.Save();
        canvas.ClipPath(board, SKClipOperation.Intersect, true);
        for (var i = 1; i < 4; i++) Brush.Line(canvas, area.Left, area.Top + area.Height * i / 4, area.Right, area.Top + area.Height * i / 4 + 2, 2, Paper.Shade.Fade(0.14f));
        canvas.Restore();
        using (var inner = Curve.Round(area.Inset(26, 14), 12)) Paper.Stroke(canvas, inner, Theme.Honey.Lift(0.2f), 4);
        var words = area.Inset(54, 18);
        Words.Draw(canvas, place, words.TakeBottom(30, 0), 22, Tint.Hex("#FFD9B0"), Weight.Semi, SKTextAlign.Center);
        var size = Words.Fit(name, 52, words.Width, Weight.Heavy);
        Lettering.DrawOver(canvas, Words.Shorten(name, size, words.Width, Weight.Heavy), words.MidX, words.MidY + 2, size, Tint.Hex("#FFE9B0"), Tint.Hex("#6A2A3C"), 2.5f);
    }
}
