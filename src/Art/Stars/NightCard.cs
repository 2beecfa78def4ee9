namespace Quellor.Art.Stars;

/// <summary>Rows that hang in the night: glass through which the stars shine, or gold for what is awake.</summary>
public static class NightCard
{
    public static readonly SKColor Dim = Tint.Hex("#C8D0F8"), Gold = Theme.Honey.Lift(0.3f);

    public static void Draw(SKCanvas canvas, SKRect area, bool awake = false)
    {
        using var card = Curve.Round(area, Theme.CardRadius);
        if (awake)
        {
            Paper.GlowAt(canvas, area.MidX, area.MidY, area.Width * 0.5f, Theme.Honey.Fade(0.35f));
            Paper.Cut(canvas, card, Tint.Hex("#FFE9A8"), Theme.Honey, rim: 2, shadow: 7);
            return;
        }
        Paper.Fill(canvas, card, Tint.Hex("#6F7FD8").Fade(0.36f), Tint.Hex("#8A6FD0").Fade(0.3f));
        Paper.Edge(canvas, card, Dim.Fade(0.5f), -1.2f, -1.5f, 0);
    }
}
