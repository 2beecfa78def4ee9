using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Quellor.Engine.Loop;

/// <summary>Brings what other threads post, and what awaited real work continues with, to the frame loop.</summary>
sealed class LoopContext : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> _queue = new();
    readonly Thread _home = Thread.CurrentThread;

    public override void Post(SendOrPostCallback work, object? state) => _queue.Enqueue((work, state));

    public override void Send(SendOrPostCallback work, object? state)
    {
        if (Thread.CurrentThread == _home)
        {
            work(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        ExceptionDispatchInfo? fault = null;
        Post(_ =>
        {
            try
            {
                work(state);
            }
            catch (Exception error)
            {
                fault = ExceptionDispatchInfo.Capture(error);
            }
            finally
            {
                done.Set();
            }
        }, null);
        done.Wait();
        fault?.Throw();
    }

    /// <summary>The same instance everywhere: a continuation runs inside the completing call only if it recognises its context.</summary>
    public override SynchronizationContext CreateCopy() => this;

    public void Drain()
    {
        // What this work posts in turn waits for the next frame, so that a chain can't hold up the picture.
        for (var left = _queue.Count; left > 0 && _queue.TryDequeue(out var next); left--)
            try
            {
                next.Work(next.State);
            }
            catch (Exception error)
            {
                Log.Error(nameof(LoopContext), error);
            }
    }
}
