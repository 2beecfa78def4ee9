namespace Quellor.Art.Ui;

/// <summary>One day of the calendar. The cat stamps what has been collected.</summary>
public static class CalendarLeaf
{
    static readonly SKPaint Faded = new() { Color = SKColors.White.Fade(0.36f) }, Inked = new() { Color = SKColors.White.Fade(0.82f) };

    /// <param name="great">The last day of a week brings more.</param>
    public static void Draw(SKCanvas canvas, SKRect area, string day, Icon icon, string amount, Claim claim, bool great, int index)
    {
        if (claim == Claim.Ready) Paper.GlowAt(canvas, area.MidX, area.MidY, area.Width * 0.95f, Theme.Honey.Fade(0.85f));
        var main = claim switch { Claim.Ready => Tint.Hex("#FFE38F"), Claim.Taken => Theme.PaperShade.Mix(Theme.PaperEdge, 0.25f), _ => Theme.Cloud };
        Panel.Card(canvas, area, main, 16);
        var strip = area with { Bottom = area.Top + 36 };
        canvas.Save();
        using (var clip = new SKRoundRect(area, 16)) canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        using (var head = Curve.Round(strip, 0))
        {
            var color = claim == Claim.Taken ? Theme.PaperEdge : claim == Claim.Ready ? Theme.Coral : great ? Theme.Honey.Sink(0.04f) : Theme.Aqua.Sink(0.08f);
            Paper.Fill(canvas, head, color.Lift(0.16f), color);
        }
        canvas.Restore();
        Words.Draw(canvas, day, strip.Inset(10, 0), 21, claim == Claim.Taken ? Theme.InkSoft : great && claim == Claim.Waiting ? Theme.Ink : Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
        var room = area with { Top = strip.Bottom };
        if (claim == Claim.Ready)
        {
            // It moves up for the button.
            icon.At(canvas, area.Left + area.Width * 0.34f, area.Top + 66, 54);
            Words.Draw(canvas, amount, new(area.Left + area.Width * 0.54f, area.Top + 46, area.Right - 6, area.Top + 86), 24, Theme.Ink, Weight.Figures);
            return;
        }
        icon.At(canvas, area.MidX, room.MidY - 12, great ? 72 : 62, claim == Claim.Taken ? Faded : null);
        Lettering.DrawAmount(canvas, amount, area.MidX, area.Bottom - 19, 22, claim == Claim.Taken);
        if (claim != Claim.Taken) return;
        canvas.Save();
        canvas.RotateDegrees(index * 47 % 50 - 25, area.MidX, room.MidY);
        HarbourIcons.PawStamp.At(canvas, area.MidX + index * 13 % 9 - 4, room.MidY - 4, 70, Inked);
        canvas.Restore();
    }

    /// <summary>For the button of the day that can be collected.</summary>
    public static SKRect Act(SKRect area) => new(area.Left + 10, area.Bottom - 60, area.Right - 10, area.Bottom - 8);
}
