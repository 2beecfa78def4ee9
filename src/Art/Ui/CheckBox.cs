namespace Quellor.Art.Ui;

/// <summary>A box to tick. Words between *stars* in its text can be opened.</summary>
public static class CheckBox
{
    public static void Draw(SKCanvas canvas, SKRect area, bool on, string text, SKColor? ink = null, float size = 24)
    {
        var box = area.TakeLeft(38, 14).Middle(38, 38);
        using (var ground = Curve.Round(box, 11))
        {
            Paper.Shadow(canvas, ground, 4, 0.25f);
            Paper.Fill(canvas, ground, on ? Theme.Leaf.Lift(0.15f) : Theme.Cloud, on ? Theme.Leaf.Sink(0.04f) : Theme.PaperShade);
            Paper.Edge(canvas, ground, SKColors.White.Fade(0.8f), -1.5f, -1.5f, 0);
        }
        if (on) Brush.Mark(canvas, Marks.Check, box.MidX, box.MidY, 20, 0.26f, Theme.Cloud);
        area.Top = area.MidY - Words.BlockHeight(text, size, area.Width) / 2;
        Words.Block(canvas, text, area, size, ink ?? Theme.Ink, marked: Theme.Teal);
    }
}
