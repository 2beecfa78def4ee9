using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Engine.Motion;

/// <summary>All running tweens, and the ways to start one.</summary>
public sealed class Tweens
{
    readonly List<Tween> _tweens = [];

    /// <param name="apply">Gets the eased part of the way, 0 to 1 (a little more with easings that overshoot).</param>
    public static Tween Run(float seconds, Action<float> apply)
    {
        var tween = new Tween(seconds, apply);
        GameLoop.Current.Tweens._tweens.Add(tween);
        return tween;
    }

    public static Tween Value(float from, float to, float seconds, Action<float> set) => Run(seconds, t => set(from + (to - from) * t));

    public static Tween Fade(UiObject target, float to, float seconds)
    {
        var from = target.Alpha;
        return Run(seconds, t => target.Alpha = from + (to - from) * t).On(target, "alpha");
    }

    public static Tween Scale(UiObject target, float to, float seconds)
    {
        var from = target.Scale;
        return Run(seconds, t => target.Scale = from + (new Vector2(to) - from) * t).On(target, "scale");
    }

    public static Tween Move(UiObject target, Vector2 to, float seconds)
    {
        var from = target.AnchoredPosition;
        return Run(seconds, t => target.AnchoredPosition = from + (to - from) * t).On(target, "position");
    }

    /// <summary>Swings around the present scale and comes back to it.</summary>
    public static Tween Punch(UiObject target, float strength, float seconds, int swings = 3)
    {
        var home = target.Scale;
        return Run(seconds, t => target.Scale = home * (1 + strength * (1 - t) * MathF.Sin(t * MathF.PI * swings))).With(Easing.Linear).On(target, "scale");
    }

    /// <summary>Ends without completing. Without a key: all of the target.</summary>
    public void Kill(object target, string? key = null)
    {
        // Who awaited one of them may start the next at once: that one isn't meant.
        for (int i = 0, count = _tweens.Count; i < count; i++)
            if (Equals(_tweens[i].Target, target) && (key is null || _tweens[i].Key == key)) _tweens[i].Kill();
    }

    internal void Run(Clock clock)
    {
        var count = _tweens.Count;
        for (var i = 0; i < count; i++)
            try
            {
                _tweens[i].Run(clock);
            }
            catch (Exception error)
            {
                Log.Error(nameof(Tween), error);
                _tweens[i].Kill();
            }
        _tweens.RemoveAll(static t => t.IsOver);
    }
}
