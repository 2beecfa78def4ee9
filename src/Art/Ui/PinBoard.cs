namespace Quellor.Art.Ui;

/// <summary>The harbour's notice board: what there is to do hangs here on notes.</summary>
public static class PinBoard
{
    static readonly SKColor Cork = Tint.Hex("#DDB184");
    static readonly SKColor[] Heads = [Theme.Coral, Theme.Aqua, Theme.Honey, Theme.Plum, Theme.Leaf];

    public static void Draw(SKCanvas canvas, SKRect area)
    {
        using (var frame = Curve.Round(area, 24)) Paper.Cut(canvas, frame, Theme.Wood.Lift(0.25f), Theme.Wood, rim: 2, shadow: 7);
        using var cork = Curve.Round(area.Inset(9), 17);
        Paper.Fill(canvas, cork, Cork.Lift(0.22f), Cork);
        canvas.Save();
        canvas.ClipPath(cork, SKClipOperation.Intersect, true);
        var dice = new Dice(11);
        for (var i = area.Width * area.Height / 900; i > 0; i--)
            Brush.Oval(canvas, dice.Next(area.Left, area.Right), dice.Next(area.Top, area.Bottom), dice.Next(1.5f, 4), dice.Next(1, 2.4f), (i % 3 < 1 ? Theme.Cloud : Theme.Wood).Fade(dice.Next(0.1f, 0.3f)));
        canvas.Restore();
        Paper.Edge(canvas, cork, Paper.Shade.Fade(0.35f), -2, -4, 5);
    }

    /// <param name="order">Neighbours have pins of different colours.</param>
    public static void Pin(SKCanvas canvas, float x, float y, int order)
    {
        var color = Heads[(order % Heads.Length + Heads.Length) % Heads.Length];
        Brush.Oval(canvas, x + 4, y + 6, 8, 4, Paper.Shade.Fade(0.4f));
        using (var head = Curve.Circle(x, y, 8.5f)) Paper.Cut(canvas, head, color.Lift(0.3f), color.Sink(0.1f), rim: 1.5f, shadow: 3);
        Brush.Disc(canvas, x - 2.5f, y - 2.5f, 2, Theme.Cloud.Fade(0.9f));
    }
}
