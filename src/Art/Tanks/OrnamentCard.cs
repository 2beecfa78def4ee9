namespace Quellor.Art.Tanks;

/// <summary>An ornament below its tank: what it gives now. Below that its button has room.</summary>
public static class OrnamentCard
{
    public const float ButtonHeight = 56, Edge = 12;

    /// <param name="level">Empty until it is bought.</param>
    public static void Draw(SKCanvas canvas, SKRect area, Icon picture, string name, string level, Icon gain, string worth)
    {
        var owned = level.Length > 0;
        Panel.Sheet(canvas, area, 22);
        var room = area.Inset(Edge);
        room.TakeBottom(ButtonHeight, 8);
        var cell = room.TakeLeft(room.Height, 12);
        using (var ground = Curve.Round(cell, 18))
        {
            Paper.Fill(canvas, ground, Tint.Hex(owned ? "#C4EAE2" : "#EBD8B8"), Tint.Hex(owned ? "#7CC2C2" : "#D9C09A"));
            Paper.Edge(canvas, ground, Paper.Shade.Fade(0.2f), -1, -3, 3);
        }
        if (owned) picture.At(canvas, cell.MidX, cell.MidY, cell.Height * 0.86f);
        else Shade.Draw(canvas, picture, cell.MidX, cell.MidY, cell.Height * 0.86f, Theme.PaperEdge.Sink(0.2f));
        if (owned) Badge.Label(canvas, cell.MidX, cell.Bottom - 2, level, Theme.Teal);
        var lines = Words.BlockHeight(name, 21, room.Width, Weight.Bold) > 34 ? 2 : 1;
        if (lines == 2 && Words.BlockHeight(name, 21, room.Width, Weight.Bold) > 60) Words.Draw(canvas, name, room with { Bottom = room.Top + 30 }, 21, Theme.Ink);
        else Words.Block(canvas, name, room with { Top = room.Top - 2 }, 21, Theme.Ink, Weight.Bold);
        var line = room with { Top = room.Bottom - 34 };
        gain.At(canvas, line.Left + 17, line.MidY, 34);
        Words.Draw(canvas, worth, line with { Left = line.Left + 42 }, 23, owned ? Theme.Leaf.Sink(0.24f) : Theme.InkSoft, Weight.Figures);
    }
}
