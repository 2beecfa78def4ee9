using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>Darkens the game behind a popup, with a warm light around its sheet, and takes the touches that miss it.</summary>
public sealed class Scrim : Selectable
{
    static readonly SharedImage Picture = new((canvas, area) =>
    {
        Panel.Scrim(canvas, area);
        Paper.GlowAt(canvas, area.MidX, area.MidY, 680, Art.Core.Tint.Hex("#FFC978").Fade(0.4f));
    });

    public Scrim() => Anchor = Anchor.Fill;

    public static void Prepare() => Picture.Prepare();

    protected override void Draw(SKCanvas canvas, float alpha) => Picture.Draw(canvas, Bounds, alpha);

    protected override void Paint(SKCanvas canvas, SKRect area) { }
}
