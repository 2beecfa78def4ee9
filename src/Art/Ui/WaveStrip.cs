namespace Quellor.Art.Ui;

/// <summary>The still parts of the strip that tells where the angler is.</summary>
public static class WaveStrip
{
    /// <summary>Left end of the strip: the sea and the stage, on a card that opens the chart.</summary>
    public static void Place(SKCanvas canvas, SKRect area, string place, string stage, bool isHovered = false)
    {
        using (var sheet = Curve.Round(area, area.Height / 2)) Paper.Cut(canvas, sheet, isHovered ? Theme.Cloud : Theme.Cream, Theme.PaperShade, rim: 2, shadow: 4);
        var room = area.Inset(22, 0);
        room.Right -= Lettering.Draw(canvas, stage, room.Right, room.MidY, 24, Theme.Coral, Weight.Heavy, SKTextAlign.Right) + 10;
        Words.Draw(canvas, place, room, 24, Theme.Ink);
    }

    /// <summary>The thread under the waves.</summary>
    public static void Thread(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var thread = Curve.Round(new SKRect(area.Left, area.MidY - 2.5f, area.Right, area.MidY + 2.5f), 2.5f);
        Paper.Fill(canvas, thread, color);
    }
}
