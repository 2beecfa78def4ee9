/*
 * Draws a soft light over the control it fills and lets touches through to it. Being enabled
 * restarts its clock, so each showing eases in anew.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Player.Views.Indicators;

/// <summary>Lights up the control that it lies on.</summary>
public sealed class IndicatorLight : UiObject
{
    const float Seconds = 0.5f;

    readonly SoftLight _light = new();
    readonly float _radius;
    double _since;

    /// <param name="radius">Of the control's corners.</param>
    public IndicatorLight(float radius) => (_radius, Anchor, IgnoresLayout, BlocksTouches) = (radius, Anchor.Fill, true, false);

    /// <summary>
    /// Unscaled, so the light keeps moving when game time is slowed or stopped.
    /// </summary>
    static double Now => GameLoop.Current.Clock.UnscaledTime;

    protected override void OnEnabled() => _since = Now;

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        var time = (float)(Now - _since);
        // Corners never exceed half the height: radius 60 on a height of 80 becomes 40.
        _light.Draw(canvas, Bounds, Math.Min(_radius, Height / 2), time, alpha * Ease.Between(time, 0, Seconds));
    }

    protected override void OnDestroyed() => _light.Dispose();
}
