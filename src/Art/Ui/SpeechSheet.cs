namespace Quellor.Art.Ui;

/// <summary>What the ship's cat says. The cat sits behind the sheet's upper edge and rests its paws on it.</summary>
public static class SpeechSheet
{
    public static readonly SKRect Area = new(330, 790, 1590, 1030);

    /// <summary>Where the cat sits, and how large it is.</summary>
    public static readonly SKPoint Seat = new(548, 886);
    public const float CatSize = 62;

    /// <summary>Room for the words, three lines of them.</summary>
    public static readonly SKRect Text = new(386, 846, 1534, 1002);

    /// <param name="name">Who speaks.</param>
    public static void Ground(SKCanvas canvas, string name)
    {
        Panel.Sheet(canvas, Area);
        canvas.Save();
        using (var clip = new SKRoundRect(Area, Theme.PanelRadius)) canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        for (var i = 0; i < 2; i++)
        {
            using var wave = Wave(Area.Bottom - 30 + i * 14, i * 50);
            Paper.Fill(canvas, wave, Theme.Aqua.Fade(0.16f + i * 0.1f));
        }
        canvas.Restore();
        var wide = Lettering.Measure(name, 27, Weight.Heavy) + 56;
        var plate = new SKRect(Seat.X + 196, Area.Top - 30, Seat.X + 196 + wide, Area.Top + 26);
        using var shape = Curve.Round(plate, 20);
        Paper.Cut(canvas, shape, Theme.Teal.Lift(0.14f), Theme.Teal, rim: 2, shadow: 8);
        Lettering.Draw(canvas, name, plate.MidX, plate.MidY, 27, Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
    }

    /// <summary>A small boat that rocks at the end of the words: press anywhere to go on.</summary>
    /// <param name="since">Seconds since a press counts.</param>
    public static void Next(SKCanvas canvas, float time, float since)
    {
        var shown = Ease.Pop(Ease.Between(since, 0, 0.22f));
        Brush.Put(canvas, HarbourIcons.PaperBoat, Area.Right - 62 + 5 * Ease.Wave(time, 1.3f), Area.Bottom - 50 + 3 * Ease.Wave(time, 0.9f), 62 * shown, 7 * Ease.Wave(time, 1.7f));
    }

    static SKPath Wave(float y, float shift)
    {
        using var builder = new SKPathBuilder();
        var x = Area.Left - shift;
        builder.MoveTo(x, y);
        for (; x < Area.Right; x += 110) builder.CubicTo(x + 40, y + 14, x + 70, y + 14, x + 110, y);
        builder.LineTo(Area.Right + 120, Area.Bottom + 10);
        builder.LineTo(Area.Left - 120, Area.Bottom + 10);
        builder.Close();
        return builder.Detach();
    }
}
