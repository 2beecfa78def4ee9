namespace Quellor.Art.Ui;

/// <summary>What somebody said over the radio.</summary>
/// <param name="Board">The board on which the speaker stands, and the place there; empty for none.</param>
public readonly record struct Said(Icon BoardIcon, string Board, string Place, string Name, string Text, bool Own = false, SKColor? NameColor = null);

/// <summary>One line of talk: the speaker's place in the league, the name, the words. It is as high as its words need.</summary>
public static class ChatLine
{
    const float Size = 23, Side = 128, Edge = 12;

    public static float Height(Said said, float width) => MathF.Max(72, 30 + Words.BlockHeight(said.Text, Size, width - Side - Edge * 2 - 8) + Edge * 2);

    public static void Draw(SKCanvas canvas, SKRect area, Said said)
    {
        var room = area;
        var badge = room.TakeLeft(Side, 8);
        using (var ground = Curve.Round(badge.Middle(Side, 68) with { Top = area.Top, Bottom = area.Top + 72 }, 16))
            Paper.Fill(canvas, ground, Theme.PaperEdge.Fade(0.5f), Theme.PaperEdge.Fade(0.3f));
        said.BoardIcon.At(canvas, badge.Left + 26, area.Top + 36, 38);
        var text = new SKRect(badge.Left + 48, area.Top + 8, badge.Right - 4, area.Top + 64);
        if (said.Board.Length > 0) Words.Draw(canvas, said.Board, text.TakeTop(27, 0), 20, Theme.InkSoft, Weight.Semi, SKTextAlign.Center);
        Words.Draw(canvas, said.Place, text, 22, Theme.Ink, Weight.Heavy, SKTextAlign.Center);

        var color = said.Own ? Tint.Hex("#FFE9A8") : Theme.Cloud;
        using (var bubble = Curve.Round(room, 18))
        using (var tip = Curve.Polygon(new(room.Left + 4, area.Top + 24), new(room.Left - 10, area.Top + 36), new(room.Left + 4, area.Top + 48)))
        using (var all = bubble.Op(tip, SKPathOp.Union) ?? bubble)
        {
            Paper.Shadow(canvas, all, 5, 0.2f);
            Paper.Fill(canvas, all, color, color.Mix(Theme.PaperShade, 0.35f));
            Paper.Edge(canvas, all, SKColors.White.Fade(0.9f), -1.5f, -1.5f, 0);
        }
        room = room.Inset(Edge + 4, Edge - 2);
        Words.Draw(canvas, said.Name, room.TakeTop(28, 2), 22, said.NameColor ?? (said.Own ? Theme.Coral.Sink(0.18f) : Theme.Teal), Weight.Heavy);
        Words.Block(canvas, said.Text, room, Size, Theme.Ink);
    }
}
