using Quellor.Art.Core;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Game.Growth;

/// <summary>
/// Lights up a card whose thing has got better, and throws sparks from it. Lay it on the card, below the words. While a button is
/// held the light stays on and the sparks come in bursts.
/// </summary>
public sealed class UpgradeFlash : UiObject
{
    const double BurstSeconds = 0.3;

    static readonly SKPaint Pen = new() { IsAntialias = true };

    readonly CellViewUpgradeEffectController _sparks;
    double _lastBurst = double.MinValue;
    float _strength;

    public UpgradeFlash()
    {
        Anchor = Anchor.Fill;
        Children = [_sparks = new CellViewUpgradeEffectController()];
    }

    public void Play()
    {
        Tweens.Run(0.6f, part => _strength = 1 - part).Unscaled().On(this, "light");
        var now = GameLoop.Current.Clock.UnscaledTime;
        if (now - _lastBurst < BurstSeconds) return;
        _lastBurst = now;
        _sparks.Play();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_strength <= 0) return;
        Pen.Color = Theme.Honey.Fade(_strength * 0.45f * alpha);
        canvas.DrawRoundRect(0, 0, Width, Height, Theme.CardRadius, Theme.CardRadius, Pen);
    }
}
