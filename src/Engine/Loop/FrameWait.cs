/*
 * Lets async methods wait for a game time, a frame number or a condition without a new object for
 * each wait. Rent fills an idle instance, and WaitList then calls TryFinish once a frame until it
 * returns true. Finish runs the stored continuation, which fetches the outcome through GetResult,
 * and that puts the instance back into Idle. The stack has no lock, so renting and finishing must
 * stay on the loop's thread.
 */
using System.Runtime.ExceptionServices;
using System.Threading.Tasks.Sources;

namespace Quellor.Engine.Loop;

/// <summary>
/// One wait of one method; reused, so that loops which wait every frame leave nothing for the garbage collector. The waiter goes
/// on inside <see cref="TryFinish"/>, not a frame later.
/// </summary>
sealed class FrameWait : IValueTaskSource
{
    static readonly Stack<FrameWait> Idle = new();

    Func<bool>? _until;
    double _due;
    long _frame;
    bool _unscaled;
    CancellationToken _token;
    Action<object?>? _continuation;
    object? _state;
    ValueTaskSourceStatus _status;
    Exception? _error;
    /// <summary>
    /// Goes up with each GetResult, so a ValueTask left over from an earlier use no longer matches.
    /// </summary>
    short _version;

    public static FrameWait Rent(Func<bool>? until, double due, bool unscaled, CancellationToken token, long frame)
    {
        var wait = Idle.Count > 0 ? Idle.Pop() : new FrameWait();
        (wait._until, wait._due, wait._unscaled, wait._token, wait._frame) = (until, due, unscaled, token, frame);
        wait._status = ValueTaskSourceStatus.Pending;
        return wait;
    }

    public ValueTask Task => new(this, _version);

    public bool TryFinish(Clock clock)
    {
        if (_token.IsCancellationRequested) return Finish(ValueTaskSourceStatus.Canceled);
        if (clock.Frame < _frame) return false;
        // Without a condition only the clock counts. Frame.Next asked for in frame 7 passes due 0
        // and frame 8, so the line above holds it back until then.
        if (_until is null) return (_unscaled ? clock.UnscaledTime : clock.Time) >= _due && Finish(ValueTaskSourceStatus.Succeeded);
        try
        {
            if (!_until()) return false;
        }
        catch (Exception error)
        {
            _error = error;
            return Finish(ValueTaskSourceStatus.Faulted);
        }
        return Finish(ValueTaskSourceStatus.Succeeded);
    }

    bool Finish(ValueTaskSourceStatus status)
    {
        _status = status;
        // Emptied before the call: the continuation may return this instance and rent it again at
        // once, and clearing afterwards would wipe out the new waiter.
        var (go, state) = (_continuation, _state);
        (_continuation, _state) = (null, null);
        go?.Invoke(state);
        return true;
    }

    public ValueTaskSourceStatus GetStatus(short token) => token == _version ? _status : ValueTaskSourceStatus.Succeeded;

    public void OnCompleted(Action<object?> continuation, object? state, short token, ValueTaskSourceOnCompletedFlags flags)
    {
        // Finished before anyone awaited it; TryFinish won't come again, so the continuation runs
        // here.
        if (_status != ValueTaskSourceStatus.Pending)
        {
            continuation(state);
            return;
        }
        (_continuation, _state) = (continuation, state);
    }

    public void GetResult(short token)
    {
        if (token != _version) throw new InvalidOperationException("A frame wait can be awaited only once.");
        var (status, cancelled, error) = (_status, _token, _error);
        _version++;
        (_until, _token, _error) = (null, default, null);
        // Returned before anything is thrown, so cancelled and failed waits are reused too.
        Idle.Push(this);
        if (status == ValueTaskSourceStatus.Canceled) throw new OperationCanceledException(cancelled);
        if (error is not null) ExceptionDispatchInfo.Throw(error);
    }
}
