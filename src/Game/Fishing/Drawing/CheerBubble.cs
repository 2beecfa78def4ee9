using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Game.Fishing.Scene;
using SkiaSharp;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>The cat's short word on what its cheering is worth.</summary>
sealed class CheerBubble(GameShipController ship) : IDisposable
{
    const float Life = 2.6f, High = 56, Tip = 16, IconSize = 40, Gap = 10, FontSize = 23;
    /// <summary>Beside the tip: the cat sits near the edge of the picture, so the bubble grows to the left.</summary>
    const float Right = 62;

    Sprite? _picture;
    (string Damage, string Speed) _told;

    /// <param name="at">Where its tip points, on the screen.</param>
    /// <param name="width">Of the screen; it stays on that.</param>
    public void Draw(SKCanvas canvas, SKPoint at, float width)
    {
        var since = ship.SinceCheerTold;
        if (since is < 0 or > Life) return;
        if (_picture is null || _told != ship.CheerWorth)
        {
            _picture?.Dispose();
            _told = ship.CheerWorth;
            _picture = new Sprite(new SKRect(Left() - 16, -High - Tip - 16, Right + 16, 16), 1.25f, Paint);
        }
        // It grows out of its tip.
        var size = Ease.Pop(Ease.Between(since, 0, 0.3f));
        if (size > 0) Brush.Put(canvas, _picture, MathF.Min(at.X, width - Right - 12), at.Y, size, 0, 1 - Ease.Between(since, Life - 0.3f, Life));
    }

    public void Dispose() => _picture?.Dispose();

    static float WidthOf(string worth) => IconSize + 2 + Lettering.Measure(worth, FontSize, Weight.Heavy) + Gap;

    float Left() => Right - WidthOf(_told.Damage) - WidthOf(_told.Speed) - 2 * Gap;

    void Paint(SKCanvas canvas)
    {
        var sheet = new SKRect(Left(), -High - Tip, Right, -Tip);
        using (var body = Curve.Round(sheet, High / 2))
        using (var tip = Curve.Polygon(new(-12, -Tip - 4), new(12, -Tip - 4), new(0, 0)))
        using (var bubble = body.Op(tip, SKPathOp.Union) ?? body)
            Paper.Cut(canvas, bubble, Theme.Cloud, Theme.Cream, rim: 2, shadow: 5);
        Tell(StatIcons.BaitDamage, _told.Damage, sheet.Left + Gap);
        Tell(StatIcons.BaitSpeed, _told.Speed, sheet.Left + Gap + WidthOf(_told.Damage));

        void Tell(Icon icon, string worth, float left)
        {
            icon.At(canvas, left + IconSize / 2, sheet.MidY, IconSize);
            Lettering.Draw(canvas, worth, left + IconSize + 2, sheet.MidY, FontSize, Theme.Ink, Weight.Heavy);
        }
    }
}
