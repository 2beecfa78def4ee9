using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>The sea that rises over the screen while the map changes. Touches are blocked from the first moment.</summary>
public sealed class SeaCover : UiObject
{
    const float HalfWaySeconds = 1.8f;

    readonly bool _secret;
    WaveCurtain? _curtain;
    float _cover;
    double _leftAt;

    /// <param name="secret">The violet waters of the event seas.</param>
    public SeaCover(bool secret = false)
    {
        _secret = secret;
        Anchor = Anchor.Fill;
        // Above the plain fade, which comes and goes behind it.
        SortingOrder = SortingOrders.Transition + 1;
        TakesTouches = true;
        SetVisible(false);
    }

    public bool IsVisible { get; private set; }

    public void SetVisible(bool visible)
    {
        BlocksTouches = visible;
        if (IsVisible == visible) return;
        IsVisible = visible;
        if (visible) _leftAt = GameLoop.Current.Clock.UnscaledTime;
        var from = _cover;
        Tweens.Value(from, visible ? 1 : 0, visible ? WaveCurtain.Rise : WaveCurtain.Sink, cover => _cover = cover).With(Easing.Linear).Unscaled().On(this, "cover");
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_cover <= 0) return;
        _curtain ??= new WaveCurtain(_secret);
        var now = GameLoop.Current.Clock.UnscaledTime;
        // The boat sails on however long the way takes, and never reaches the edge.
        var sailed = (float)(now - _leftAt);
        _curtain.Draw(canvas, Bounds, _cover, !IsVisible, (float)now, 1.2f * sailed / (sailed + HalfWaySeconds));
    }

    protected override void OnDestroyed() => _curtain?.Dispose();
}
