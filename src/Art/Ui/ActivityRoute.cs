namespace Quellor.Art.Ui;

/// <summary>A gift that waits on the way.</summary>
/// <param name="At">The points that bring one there.</param>
public readonly record struct GiftStop(int At, Icon Gift, string Amount, Claim Claim);

/// <summary>Points gathered in a day or a week: a paper boat sails from gift to gift.</summary>
public static class ActivityRoute
{
    public const float Height = 132;
    const float Slot = 84;

    static readonly Sprite Boat = new(new SKRect(-1.2f, -1.2f, 1.2f, 1.2f), 46, c => HarbourIcons.PaperBoat.Paint(new(c), 0, 0, 1));

    /// <summary>The part of a card in which the boat sails.</summary>
    public static SKRect Way(SKRect card) => new(card.Left + 258, card.Bottom - 36, card.Right - 62, card.Bottom - 14);

    /// <summary>Where a gift can be touched.</summary>
    public static SKRect GiftPlace(SKRect card, int index, int count)
    {
        var x = Place(Way(card), index, count);
        return new(x - Slot / 2, card.Top + 8, x + Slot / 2, card.Top + 8 + Slot);
    }

    /// <summary>Everything but the boat.</summary>
    public static void Ground(SKCanvas canvas, SKRect card, string name, int points, string left, GiftStop[] gifts)
    {
        Panel.Card(canvas, card);
        var sum = new SKRect(card.Left + 20, card.Top + 12, card.Left + 236, card.Bottom - 12);
        Words.Draw(canvas, name, sum.TakeTop(30, 0), 24, Theme.Ink, Weight.Heavy);
        Lettering.Draw(canvas, $"{points}", sum.Left, sum.Top + 26, 46, Theme.Coral, Weight.Heavy);
        Words.Draw(canvas, left, sum with { Top = sum.Bottom - 26 }, 20, Theme.InkSoft, Weight.Semi);
        var way = Way(card);
        Bar.Draw(canvas, way with { Left = way.Left - 8, Right = way.Right + 22 }, (Along(way, points, gifts) - way.Left + 8) / (way.Width + 30), Theme.Aqua, dark: false);
        for (var i = 0; i < gifts.Length; i++)
        {
            var x = Place(way, i, gifts.Length);
            RewardSlot.Draw(canvas, GiftPlace(card, i, gifts.Length), gifts[i].Gift, gifts[i].Amount, gifts[i].Claim);
            Lettering.DrawOver(canvas, $"{gifts[i].At}", x, way.MidY, 20, Bar.InkOn(dark: false), Bar.EdgeOn(dark: false), 2);
        }
    }

    public static void DrawBoat(SKCanvas canvas, SKRect card, float points, GiftStop[] gifts, float time)
    {
        var way = Way(card);
        Brush.Put(canvas, Boat, Along(way, points, gifts), way.Top - 10 + 2.5f * Ease.Wave(time, 1.7f), 29, 6 * Ease.Wave(time, 2.3f));
    }

    /// <summary>Gifts lie at equal distances, however many points are between them.</summary>
    static float Along(SKRect way, float points, GiftStop[] gifts)
    {
        var (from, at) = (0, way.Left);
        for (var i = 0; i < gifts.Length; i++)
        {
            var next = Place(way, i, gifts.Length);
            if (points < gifts[i].At) return Ease.Lerp(at, next, (points - from) / (gifts[i].At - from));
            (from, at) = (gifts[i].At, next);
        }
        return way.Right;
    }

    static float Place(SKRect way, int index, int count) => way.Left + way.Width * (index + 1) / count;
}
