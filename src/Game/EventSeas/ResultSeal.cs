/*
 * Draws a stamp and scraps of paper over a result and plays one sound, all timed from the moment
 * the seal is created. Drawing and sound share Age, so they stay in step.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>Comes down on the picture of a result that is worth it, with scraps of paper for joy.</summary>
sealed class ResultSeal(string text, SKColor? color = null) : UiObject
{
    const float Delay = 0.7f;

    readonly RecordStamp _stamp = new(text, color ?? Theme.Leaf.Sink(0.1f));
    /// <summary>
    /// Unscaled time, so the seal also moves while game time is stopped.
    /// </summary>
    readonly double _start = GameLoop.Current.Clock.UnscaledTime;
    bool _isHeard;

    /// <summary>
    /// Negative during the delay: 0.5 seconds after creation it is -0.2, after one second 0.3. The
    /// stamp is given negative ages too; sound and scraps wait.
    /// </summary>
    float Age => (float)(GameLoop.Current.Clock.UnscaledTime - _start) - Delay;

    protected override void OnCreated() => (Anchor, BlocksTouches) = (Anchor.Fill, false);

    protected override void OnUpdate()
    {
        if (_isHeard || Age < 0) return;
        _isHeard = true;
        AudioHelper.Play(Fx.EFFECT_SEA_RECORD);
    }

    protected override void OnDestroyed() => _stamp.Dispose();

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var since = Age;
        _stamp.Draw(canvas, Width / 2 + 388, Height / 2 - 214, since);
        if (since is > 0 and < 3) RewardBurst.DrawScraps(canvas, new(Width / 2, Height / 2 - 220), 420, since);
    }
}
