namespace Quellor.Art.Ui;

/// <summary>One letter in the mail: an envelope with a stripe of airmail along its edge and a stamp that says how long it keeps.</summary>
public static class LetterRow
{
    public const float Height = 122;

    /// <param name="bought">It brings something that was paid for.</param>
    /// <returns>The place for the button.</returns>
    public static SKRect Draw(SKCanvas canvas, SKRect area, string title, string text, string keeps, bool bought, FishDesign fish)
    {
        Panel.Card(canvas, area, bought ? Tint.Hex("#FFF0C4") : null);
        canvas.Save();
        using (var clip = new SKRoundRect(area, Theme.CardRadius)) canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        for (var i = 0; i * 34 < area.Width + 40; i++)
        {
            var x = area.Left + i * 34 - 14;
            using var stripe = Curve.Polygon(new(x + 10, area.Bottom - 10), new(x + 27, area.Bottom - 10), new(x + 17, area.Bottom), new(x, area.Bottom));
            Paper.Fill(canvas, stripe, (i % 2 == 0 ? Theme.Coral : Theme.Teal).Lift(0.16f));
        }
        // The folds of an envelope, barely to be seen.
        using (var flap = Curve.Polygon(new(area.Left - 4, area.Top - 4), new(area.Left + 78, area.MidY + 2), new(area.Left - 4, area.Bottom)))
        {
            Paper.Shadow(canvas, flap, 5, 0.16f);
            Paper.Fill(canvas, flap, Theme.PaperShade.Lift(0.3f));
        }
        canvas.Restore();
        var room = new SKRect(area.Left + 18, area.Top + 12, area.Right - 16, area.Bottom - 20);
        (bought ? HarbourIcons.Parcel : MenuIcons.Mail).At(canvas, room.TakeLeft(88, 20).MidX, room.MidY, 84);
        var act = room.TakeRight(170, 22).Middle(170, 68);
        Stamp(canvas, room.TakeRight(120, 18), keeps, fish);
        Words.Draw(canvas, title, room.TakeTop(42, 2), 27, Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, text, room with { Bottom = room.Top + 36 }, 22, Theme.InkSoft, Weight.Semi);
        return act;
    }

    static void Stamp(SKCanvas canvas, SKRect area, string keeps, FishDesign fish)
    {
        canvas.Save();
        canvas.RotateDegrees(3, area.MidX, area.MidY);
        var paper = area.Middle(118, 90);
        using (var sheet = Curve.Round(paper, 2))
        using (var holes = new SKPathBuilder())
        {
            for (var i = 0; i <= 8; i++)
            {
                holes.AddCircle(paper.Left + i * paper.Width / 8, paper.Top, 3.6f, SKPathDirection.Clockwise);
                holes.AddCircle(paper.Left + i * paper.Width / 8, paper.Bottom, 3.6f, SKPathDirection.Clockwise);
                holes.AddCircle(paper.Left, paper.Top + i * paper.Height / 8, 3.6f, SKPathDirection.Clockwise);
                holes.AddCircle(paper.Right, paper.Top + i * paper.Height / 8, 3.6f, SKPathDirection.Clockwise);
            }
            using var cut = holes.Detach();
            using var stamp = sheet.Op(cut, SKPathOp.Difference) ?? sheet;
            Paper.Cut(canvas, stamp, Theme.Cloud, Theme.Cloud, shadow: 5);
        }
        var picture = paper.Inset(8);
        using (var window = Curve.Round(picture with { Bottom = picture.Bottom - 26 }, 3)) FishPicture.Window(canvas, window, fish, 0.84f);
        Words.Draw(canvas, keeps, picture with { Top = picture.Bottom - 24 }, 20, Theme.Coral.Sink(0.14f), Weight.Heavy, SKTextAlign.Center);
        canvas.Restore();
    }
}
