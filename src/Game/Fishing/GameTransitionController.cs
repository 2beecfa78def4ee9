using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing;

/// <summary>Covers the sea while the ship leaves one place and arrives at the next.</summary>
public sealed class GameTransitionController : UiObject
{
    const float Duration = 0.25f;

    static readonly SKColor Night = new(6, 18, 34);

    readonly SKPaint _paint = new();

    public GameTransitionController()
    {
        Anchor = Anchor.Fill;
        TakesTouches = true;
        BlocksTouches = false;
        Alpha = 0;
    }

    /// <summary>The aquarium keeps the fade away while it is open.</summary>
    public bool IsLockTransition { get; set; }

    public async Task DoFadeInAsync(GameTransitionType gameTransitionType)
    {
        if (IsLockTransition) return;
        SortingOrder = (int)gameTransitionType;
        await Tweens.Fade(this, 1, Duration);
        // Another fade may have taken over meanwhile.
        BlocksTouches = Alpha >= 1;
    }

    public async Task DoFadeOutAsync()
    {
        BlocksTouches = false;
        await Tweens.Fade(this, 0, Duration);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha <= 0) return;
        _paint.Color = Night.WithAlpha((byte)(255 * alpha));
        canvas.DrawRect(Bounds, _paint);
    }

    protected override void OnDestroyed() => _paint.Dispose();
}
