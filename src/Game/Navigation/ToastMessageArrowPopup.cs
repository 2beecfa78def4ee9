/*
 * Builds a toast with two texts and an arrow between them on one rounded plate. Everything is
 * measured and placed once in the constructor, so the size fits only the texts given there.
 * Queueing, timing and destruction come from the base class and its controller.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>What has grown: the old value, an arrow, the new value. Dark, as names and gains are written in light colours.</summary>
public sealed class ToastMessageArrowPopup : ToastMessagePopup
{
    const float Side = 36, ArrowWidth = 92, PillHeight = 76;

    static readonly SKPath Arrow = Curve.Parse("M-1 -.26L.16 -.26L.16 -.7L1 0L.16 .7L.16 .26L-1 .26Z");

    public ToastMessageArrowPopup(string messageBefore, string messageAfter)
    {
        var before = new Label(messageBefore) { Anchor = Anchor.Left, Size = 28, Color = Theme.Cloud };
        var after = new Label(messageAfter) { Anchor = Anchor.Right, Size = 30, Color = Theme.Cloud };
        before.SizeDelta = before.Measure() with { Y = PillHeight };
        after.SizeDelta = after.Measure() with { Y = PillHeight };
        before.AnchoredPosition = new(Side, 0);
        after.AnchoredPosition = new(-Side, 0);
        // Texts 100 and 120 wide give 100 + 120 + 92 + 72 = 384. The arrow's middle is then at 36
        // + 100 + 46 = 182, halfway between the first text's end at 136 and the second's start at
        // 228.
        SizeDelta = new(before.SizeDelta.X + after.SizeDelta.X + ArrowWidth + Side * 2, PillHeight);
        var arrow = Side + before.SizeDelta.X + ArrowWidth / 2;
        Children =
        [
            new Picture((canvas, area) =>
            {
                Panel.Plate(canvas, area, area.Height / 2, 0.88f);
                Brush.Scrap(canvas, Arrow, arrow, area.MidY, 21, 19, 0, Theme.Leaf);
            }) { Anchor = Anchor.Fill },
            before, after,
        ];
    }
}
