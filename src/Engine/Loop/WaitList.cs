namespace Quellor.Engine.Loop;

/// <summary>
/// The waits of one point of the frame. Each is tested and, when due, its waiter goes on before the next one is tested: two that
/// wait for the same thing to be free see each other's doing.
/// </summary>
sealed class WaitList(Clock clock)
{
    readonly List<FrameWait> _waits = [];
    readonly List<FrameWait> _fresh = [];

    public ValueTask Add(Func<bool>? until, double due, bool unscaled, CancellationToken token, long frame = 0)
    {
        var wait = FrameWait.Rent(until, due, unscaled, token, frame);
        _fresh.Add(wait);
        return wait.Task;
    }

    public void Run()
    {
        _waits.AddRange(_fresh);
        _fresh.Clear();
        var kept = 0;
        for (var i = 0; i < _waits.Count; i++)
        {
            var wait = _waits[i];
            if (!wait.TryFinish(clock)) _waits[kept++] = wait;
        }
        _waits.RemoveRange(kept, _waits.Count - kept);
    }
}
