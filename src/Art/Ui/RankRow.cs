namespace Quellor.Art.Ui;

/// <summary>One place on a board.</summary>
public static class RankRow
{
    public const float Height = 84;

    public static void Draw(SKCanvas canvas, SKRect area, Ranked who)
    {
        Panel.Card(canvas, area, who.Own ? Tint.Hex("#FFE38F") : null);
        var room = area.Inset(14, 8);
        var place = room.TakeLeft(74, 8);
        if (who.Place is >= 1 and <= 3) Podium.Medal(canvas, place.MidX, place.MidY, who.Place, 27);
        else Words.Draw(canvas, who.Place == 0 ? "–" : $"{who.Place}", place, 30, who.Own ? Theme.Ink : Theme.InkSoft, Weight.Heavy, SKTextAlign.Center);
        who.Portrait.At(canvas, room.TakeLeft(66, 16).MidX, room.MidY, 68);
        Words.Draw(canvas, who.Worth, room.TakeRight(170, 14), 27, Theme.Ink, Weight.Figures, SKTextAlign.Right);
        if (who.Fish is { } fish)
        {
            var catchRoom = room.TakeRight(room.Width * 0.47f, 14);
            using (var window = Curve.Round(catchRoom.TakeLeft(96, 12), 14)) FishPicture.Window(canvas, window, fish, 0.86f);
            Words.Draw(canvas, who.FishName, catchRoom, 22, Theme.InkSoft, Weight.Bold);
        }
        Words.Draw(canvas, who.Name, room.TakeTop(36, 0), 26, who.NameColor ?? Theme.Ink, Weight.Heavy);
        Words.Draw(canvas, who.Id, room, 20, Theme.InkSoft, Weight.Semi);
    }
}
