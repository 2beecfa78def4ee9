namespace Quellor.Art.Ui;

/// <summary>A skill's round picture outside the fight: in its colours, or grey until it is learned.</summary>
public static class SkillDisc
{
    public static void Draw(SKCanvas canvas, float x, float y, float radius, Icon icon, SKColor ground, bool learned = true, bool ready = true)
    {
        using var frame = Curve.Circle(x, y, radius);
        Paper.Cut(canvas, frame, learned && ready ? Tint.Hex("#FFEFB8") : Theme.PaperShade, learned && ready ? Theme.Honey : Theme.PaperEdge, rim: 1.5f, shadow: 6);
        using var inside = Curve.Circle(x, y, radius * 0.87f);
        var color = learned ? ground : Tint.Hex("#B8A596");
        Paper.Fill(canvas, inside, color.Lift(0.2f), color.Sink(learned ? 0.12f : 0));
        if (learned) icon.At(canvas, x, y, radius * 1.22f); else Shade.Draw(canvas, icon, x, y, radius * 1.22f, Theme.PaperShade);
    }
}
