/*
 * Draws one static SharedImage over its bounds, so the pages share a single picture, which is
 * painted again only when the area or the screen's density changes.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>The paper behind a page's contents.</summary>
public sealed class PageGround : UiObject
{
    static readonly SharedImage Picture = new(PageArt.Ground);

    public PageGround()
    {
        Anchor = Anchor.Fill;
        (TakesTouches, IsOpaque) = (true, true);
    }

    public static void Prepare() => Picture.Prepare();

    protected override void Draw(SKCanvas canvas, float alpha) => Picture.Draw(canvas, Bounds, alpha);
}
