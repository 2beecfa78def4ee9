using Quellor.Engine.Loop;

namespace Quellor.Engine.Motion;

/// <summary>
/// Movements that belong together, kept as recipes: unlike a <see cref="Tween"/>, which is gone once it is over, they can be played to
/// and fro and started anew as often as wanted. They run on while the game is paused.
/// </summary>
public sealed class TweenGroup(object target, string key = "group")
{
    readonly List<(float Delay, float Seconds, Ease Ease, Action<float> Apply)> _parts = [];
    float _at;

    /// <summary>Until the last movement has ended.</summary>
    public float Seconds { get; private set; }

    /// <param name="apply">Gets the eased part of the way, 0 to 1.</param>
    public TweenGroup Add(float seconds, Action<float> apply, float delay = 0, Ease? ease = null)
    {
        _parts.Add((delay, seconds, ease ?? Easing.OutQuad, apply));
        Seconds = MathF.Max(Seconds, delay + seconds);
        return this;
    }

    public Tween Restart()
    {
        Rewind();
        return PlayForwards();
    }

    /// <summary>From wherever it is to the end.</summary>
    public Tween PlayForwards() => PlayTo(Seconds);

    /// <summary>From wherever it is to the beginning.</summary>
    public Tween PlayBackwards() => PlayTo(0);

    /// <summary>Stops, and shows the beginning.</summary>
    public void Rewind()
    {
        GameLoop.Current.Tweens.Kill(target, key);
        Show(0);
    }

    Tween PlayTo(float end)
    {
        var from = _at;
        return Tweens.Run(MathF.Abs(end - from), part => Show(from + (end - from) * part)).With(Easing.Linear).Unscaled().On(target, key);
    }

    void Show(float at)
    {
        _at = at;
        foreach (var (delay, seconds, ease, apply) in _parts) apply(ease(seconds > 0 ? Math.Clamp((at - delay) / seconds, 0, 1) : at >= delay ? 1 : 0));
    }
}
