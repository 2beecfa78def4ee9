using System.Runtime.CompilerServices;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Motion;

public enum LoopKind { Restart, Yoyo, Incremental }

/// <summary>
/// Moves a value through time. Configure it right after making it. It ends with its target; killing it doesn't complete it, but
/// releases whoever awaits it.
/// </summary>
public sealed class Tween
{
    readonly Action<float> _apply;
    TaskCompletionSource? _done;
    CancellationToken _token;
    double _elapsed;
    bool _started;

    internal Tween(float seconds, Action<float> apply)
    {
        Seconds = MathF.Max(0, seconds);
        _apply = apply;
    }

    public float Seconds { get; }
    public float DelaySeconds { get; private set; }
    public Ease Ease { get; private set; } = Easing.OutQuad;
    /// <summary>-1 for ever.</summary>
    public int Loops { get; private set; } = 1;
    public LoopKind LoopKind { get; private set; }
    public bool IsUnscaled { get; private set; }
    public object? Target { get; private set; }
    public string? Key { get; private set; }
    public bool IsOver { get; private set; }

    public Tween After(float seconds) { DelaySeconds = seconds; return this; }
    public Tween With(Ease ease) { Ease = ease; return this; }
    public Tween Times(int loops, LoopKind kind = LoopKind.Restart) { (Loops, LoopKind) = (loops, kind); return this; }

    /// <summary>Runs on while the game is paused or runs faster.</summary>
    public Tween Unscaled() { IsUnscaled = true; return this; }

    /// <summary>Ends with the target. With a key it replaces what moves the same thing of the target already.</summary>
    public Tween On(object target, string? key = null)
    {
        if (key is not null) GameLoop.Current.Tweens.Kill(target, key);
        (Target, Key) = (target, key);
        return this;
    }

    /// <summary>A cancelled token kills the tween; whoever awaits it is cancelled.</summary>
    public Tween Until(CancellationToken token) { _token = token; return this; }

    public void Kill() => Finish(cancelled: false);

    public void Complete()
    {
        if (IsOver) return;
        _apply(Loops > 0 && LoopKind == LoopKind.Yoyo && Loops % 2 == 0 ? 0 : Ease(1));
        Finish(cancelled: false);
    }

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();

    public Task AsTask()
    {
        if (IsOver) return Task.CompletedTask;
        return (_done ??= new TaskCompletionSource()).Task;
    }

    /// <summary>False when it is over.</summary>
    internal bool Run(Clock clock)
    {
        if (IsOver) return false;
        if (_token.IsCancellationRequested)
        {
            Finish(cancelled: true);
            return false;
        }
        if (Target is Lifecycle { IsAlive: false })
        {
            Finish(cancelled: false);
            return false;
        }
        // The frame in which it was made shows its start.
        if (_started) _elapsed += IsUnscaled ? clock.UnscaledDelta : clock.Delta;
        _started = true;
        var at = _elapsed - DelaySeconds;
        if (at < 0) return true;
        if (Loops >= 0 && at >= Seconds * (double)Loops)
        {
            Complete();
            return false;
        }
        var round = Seconds > 0 ? Math.Floor(at / Seconds) : 0;
        var part = Seconds > 0 ? (float)(at / Seconds - round) : 1;
        _apply(LoopKind switch
        {
            LoopKind.Yoyo when round % 2 == 1 => Ease(1 - part),
            LoopKind.Incremental => (float)round + Ease(part),
            _ => Ease(part),
        });
        return !IsOver;
    }

    void Finish(bool cancelled)
    {
        if (IsOver) return;
        IsOver = true;
        if (cancelled) _done?.TrySetCanceled(_token);
        else _done?.TrySetResult();
    }
}
