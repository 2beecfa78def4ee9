using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing;

/// <summary>Covers the sea with a picture of the voyage while the ship leaves one place and arrives at the next.</summary>
public sealed class GameTransitionController : UiObject
{
    const float Duration = 0.25f;
    /// <summary>Seconds that the paper boat takes across.</summary>
    const float Voyage = 3;

    readonly SKPaint _paint = new();
    WaveCurtain? _curtain;
    double _startedAt;

    public GameTransitionController()
    {
        Anchor = Anchor.Fill;
        TakesTouches = true;
        BlocksTouches = false;
        Alpha = 0;
    }

    /// <summary>The aquarium keeps the fade away while it is open.</summary>
    public bool IsLockTransition { get; set; }

    /// <summary>Nothing of the sea is to be seen.</summary>
    public bool IsClosed => Alpha >= 1;

    public async Task DoFadeInAsync(GameTransitionType gameTransitionType)
    {
        if (IsLockTransition) return;
        SortingOrder = (int)gameTransitionType;
        _startedAt = GameLoop.Current.Clock.Time;
        await Tweens.Fade(this, 1, Duration);
        // Another fade may have taken over meanwhile.
        BlocksTouches = IsClosed;
    }

    public async Task DoFadeOutAsync()
    {
        BlocksTouches = false;
        await Tweens.Fade(this, 0, Duration);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha <= 0) return;
        _curtain ??= new WaveCurtain();
        var time = (float)(GameLoop.Current.Clock.Time - _startedAt);
        _paint.Color = SKColors.White.WithAlpha((byte)(255 * alpha));
        if (alpha < 1) canvas.SaveLayer(_paint);
        _curtain.Draw(canvas, Bounds, 1, false, time, MathF.Min(1, time / Voyage));
        if (alpha < 1) canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        _curtain?.Dispose();
        _paint.Dispose();
    }
}
