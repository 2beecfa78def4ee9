using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Motion;

/// <summary>
/// A movement that an object keeps: unlike a <see cref="Tween"/>, which is gone once it is over, it can be played to and fro and
/// started anew as often as wanted. An object may have several: <see cref="TweenExt"/> plays them together. They run on while the game
/// is paused.
/// </summary>
/// <param name="apply">Gets the eased part of the way, 0 to 1.</param>
public sealed class TweenAnimation(float seconds, Action<float> apply) : Component
{
    float _at;
    bool _goesBack;

    public string Id { get; init; } = "";
    public float DelaySeconds { get; init; }
    public Ease Ease { get; init; } = Easing.OutQuad;

    /// <summary>On in the direction that it had.</summary>
    public Tween Play() => _goesBack ? PlayBackwards() : PlayForwards();

    /// <summary>From wherever it is to the end.</summary>
    public Tween PlayForwards()
    {
        _goesBack = false;
        return PlayTo(DelaySeconds + seconds);
    }

    /// <summary>From wherever it is to the beginning, the delay included.</summary>
    public Tween PlayBackwards()
    {
        _goesBack = true;
        return PlayTo(0);
    }

    /// <summary>Back without the delay, which nobody sees.</summary>
    public Tween SmoothRewind() => PlayTo(MathF.Min(_at, DelaySeconds));

    public Tween Restart(bool includeDelay = true)
    {
        Show(includeDelay ? 0 : DelaySeconds);
        return PlayForwards();
    }

    /// <summary>Stops, and shows the beginning.</summary>
    public void Rewind()
    {
        GameLoop.Current.Tweens.Kill(this);
        _goesBack = false;
        Show(0);
    }

    Tween PlayTo(float end)
    {
        var from = _at;
        return Tweens.Run(MathF.Abs(end - from), part => Show(from + (end - from) * part)).With(Easing.Linear).Unscaled().On(this, "way");
    }

    void Show(float at)
    {
        _at = at;
        apply(Ease(seconds > 0 ? Math.Clamp((at - DelaySeconds) / seconds, 0, 1) : at >= DelaySeconds ? 1 : 0));
    }
}
