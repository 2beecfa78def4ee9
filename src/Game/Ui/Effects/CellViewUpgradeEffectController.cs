/*
 * Play notes the time and gives the parent cell a short punch, and Draw paints the sparkle until
 * ButtonSparkle.Life has passed since then. Both go by unscaled time.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Effects;

/// <summary>The burst on a cell whose thing has just got better. Lay it over the cell.</summary>
public sealed class CellViewUpgradeEffectController : UiObject
{
    /// <summary>
    /// So far back that nothing is drawn before the first Play.
    /// </summary>
    double _since = double.MinValue;

    public CellViewUpgradeEffectController() => Anchor = Anchor.Fill;

    public SKColor Color { get; init; } = Theme.Honey;

    public void Play()
    {
        _since = GameLoop.Current.Clock.UnscaledTime;
        if (Parent is not UiObject cell) return;
        // Back to full size first, so a punch that interrupts another doesn't start from a size in
        // between.
        cell.Scale = new(1);
        Tweens.Punch(cell, 0.06f, 0.25f, swings: 1).Unscaled();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var time = GameLoop.Current.Clock.UnscaledTime - _since;
        if (time < ButtonSparkle.Life) ButtonSparkle.Draw(canvas, Bounds, Color.Fade(alpha), (float)time);
    }
}
