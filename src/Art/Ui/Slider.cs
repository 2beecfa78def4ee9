namespace Quellor.Art.Ui;

/// <summary>A value between nothing and all, set by a float on a line.</summary>
public static class Slider
{
    public static void Draw(SKCanvas canvas, SKRect area, float value, bool on = true)
    {
        var track = area.Middle(area.Width, 20);
        Bar.Draw(canvas, track, value, on ? Theme.Aqua : Theme.PaperEdge.Sink(0.1f), dark: false);
        using var knob = Curve.Circle(track.Left + 16 + (track.Width - 32) * value, area.MidY, 19);
        Paper.Cut(canvas, knob, Theme.Cloud, Theme.PaperShade, rim: 2, shadow: 6);
        using var heart = Curve.Circle(knob.Bounds.MidX, area.MidY, 7);
        Paper.Fill(canvas, heart, on ? Theme.Coral : Theme.PaperEdge);
    }
}
