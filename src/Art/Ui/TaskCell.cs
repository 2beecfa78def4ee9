namespace Quellor.Art.Ui;

/// <summary>One task of the day: it leads to its place, is ready to be collected, or done.</summary>
public static class TaskCell
{
    public const float Height = 122;

    /// <summary>For the button of a task that is still to be collected.</summary>
    public static SKRect Act(SKRect area) => new(area.Right - 138, area.Bottom - 66, area.Right - 12, area.Bottom - 12);

    public static void Draw(SKCanvas canvas, SKRect area, Icon icon, string text, int done, int all, string points, Claim claim)
    {
        Panel.Card(canvas, area, claim switch { Claim.Ready => Tint.Hex("#FFEDB4"), Claim.Taken => Theme.PaperShade, _ => null });
        var room = area.Inset(12);
        var picture = room.TakeLeft(70, 14);
        Tray.Icon(canvas, picture.Middle(70, 70) with { Top = room.Top, Bottom = room.Top + 70 }, icon, color: claim == Claim.Taken ? Theme.PaperEdge : null);
        Lettering.Draw(canvas, points, picture.MidX, room.Bottom - 10, 22, claim == Claim.Waiting ? Theme.InkSoft : Theme.Leaf.Sink(0.22f), Weight.Figures, SKTextAlign.Center);
        Words.Draw(canvas, text, room.TakeTop(36, 8), 23, claim == Claim.Taken ? Theme.InkSoft : Theme.Ink);
        PinBoard.Pin(canvas, area.Left + 15, area.Top + 13, text.Length);
        var act = room.TakeRight(126, 12);
        Bar.Draw(canvas, room.Middle(room.Width, 26), done / (float)all, claim == Claim.Waiting ? Theme.Honey : Theme.Leaf, text: $"{Math.Min(done, all)}/{all}", dark: false);
        if (claim != Claim.Taken) return;
        canvas.Save();
        canvas.RotateDegrees(-12, act.MidX, act.MidY);
        HarbourIcons.PawStamp.At(canvas, act.MidX, act.MidY - 4, 50);
        canvas.Restore();
    }
}
