namespace Quellor.Art.Ui;

/// <summary>The card every angler carries: portrait, name and number, signed by the harbour's cat.</summary>
public static class AnglerCard
{
    public const float Height = 236;

    public static void Draw(SKCanvas canvas, SKRect area, Icon portrait, string level, string name, string id)
    {
        using (var card = Curve.Round(area, 24))
        {
            Paper.Shadow(canvas, card, 10, 0.3f);
            Paper.Fill(canvas, card, Tint.Hex("#DDF0E6"), Tint.Hex("#B4DAD2"));
            canvas.Save();
            canvas.ClipPath(card, SKClipOperation.Intersect, true);
            // Guilloche waves, as on papers of worth.
            for (var i = 0; i < 11; i++)
            {
                using var line = Curve.Parse(FormattableString.Invariant($"M{area.Left - 20} {area.Top + i * 26}C{area.Left + area.Width * 0.3f} {area.Top - 40 + i * 34} {area.Left + area.Width * 0.6f} {area.Top + 60 + i * 20} {area.Right + 20} {area.Top - 10 + i * 28}"));
                Paper.Stroke(canvas, line, Theme.Teal.Fade(0.13f), 2);
            }
            using (var band = Curve.Round(area with { Bottom = area.Top + 14 }, 0)) Paper.Fill(canvas, band, Theme.Teal);
            canvas.Restore();
            Paper.Edge(canvas, card, SKColors.White.Fade(0.8f), -2, -2, 0);
        }
        var room = new SKRect(area.Left + 30, area.Top + 34, area.Right - 28, area.Bottom - 20);
        var photo = room.TakeLeft(156, 30).Middle(156, 168);
        using (var frame = Curve.Round(photo, 12)) Paper.Cut(canvas, frame, Theme.Cloud, Theme.Cloud, shadow: 6);
        portrait.At(canvas, photo.MidX, photo.MidY + 2, 146);
        Badge.Label(canvas, photo.MidX, photo.Bottom - 2, level, Theme.Coral, 23);
        Words.Draw(canvas, name, room.TakeTop(60, 4), 40, Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, id, room.TakeTop(36), 25, Theme.Ink.Fade(0.72f), Weight.Figures);
        canvas.Save();
        canvas.RotateDegrees(-16, area.Right - 86, area.Bottom - 70);
        Brush.Ring(canvas, area.Right - 86, area.Bottom - 70, 52, 52, 4, Theme.Coral.Fade(0.75f));
        HarbourIcons.PawStamp.At(canvas, area.Right - 86, area.Bottom - 72, 66);
        canvas.Restore();
    }
}
