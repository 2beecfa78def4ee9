/*
 * Fades a full-screen cover in and out and holds touches back meanwhile. Showing and hiding can
 * each be awaited, and with the animation off they switch at once.
 */
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>Covers the whole screen while views or scenes change.</summary>
public sealed class TransitionController : UiObject
{
    const float Seconds = 0.1f;

    public TransitionController()
    {
        Anchor = Anchor.Fill;
        TakesTouches = true;
        Alpha = 0;
        BlocksTouches = false;
    }

    public bool IsFadeAnimation { get; set; } = true;

    public async Task ShowAsync()
    {
        // Blocks before the fade, and hiding releases only after it, so no touch gets through a
        // half-faded cover.
        BlocksTouches = true;
        await FadeAsync(1);
    }

    public async Task HideAsync()
    {
        await FadeAsync(0);
        BlocksTouches = false;
    }

    protected override void Draw(SKCanvas canvas, float alpha) => Fade.Draw(canvas, Bounds, alpha);

    async Task FadeAsync(float alpha)
    {
        if (IsFadeAnimation) await Tweens.Fade(this, alpha, Seconds).Unscaled().Until(Life);
        // Sets the end value when no tween ran.
        Alpha = alpha;
    }
}
