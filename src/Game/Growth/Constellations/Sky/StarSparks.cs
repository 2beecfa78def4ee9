/*
 * Draws a burst that lasts 0.9 seconds: a glow, a widening ring and twelve scraps flying out. Play
 * stores the place and the start time, and Draw works everything out from the time passed, so no
 * state is stepped between frames.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>A short flash around a star that was opened or got a jewel.</summary>
sealed class StarSparks
{
    const float Length = 0.9f;

    SKPoint _at;
    /// <summary>
    /// Before the first Play the time passed is infinite, so t is above 1 and Draw returns at once.
    /// </summary>
    double _start = double.NegativeInfinity;

    public void Play(SKPoint at) => (_at, _start) = (at, GameLoop.Current.Clock.UnscaledTime);

    public void Draw(SKCanvas canvas)
    {
        var t = (float)(GameLoop.Current.Clock.UnscaledTime - _start) / Length;
        if (t >= 1) return;
        var (wide, pale) = (44 + 90 * Ease.Out(t), (1 - t) * (1 - t));
        Brush.Glow(canvas, _at.X, _at.Y, 150, Theme.Honey.Lift(0.4f).Fade(pale), add: true);
        Brush.Ring(canvas, _at.X, _at.Y, wide, wide, 9 * (1 - t), Theme.Cloud.Fade(pale));
        for (var i = 0; i < 12; i++)
        {
            var way = Curve.Polar(0, 0, wide * Scraps.Roll(i, 0.9f, 1.5f), i * 30 + 40 * t);
            Brush.Scrap(
                canvas, i % 3 == 0 ? Scraps.Star : Scraps.Glint, _at.X + way.X, _at.Y + way.Y + 40 * t * t, Scraps.Roll(i + 30, 8, 18) * (1 - t),
                t * 200 + i * 30, i % 2 == 0 ? Theme.Cloud : Theme.Honey.Lift(0.3f));
        }
    }
}
