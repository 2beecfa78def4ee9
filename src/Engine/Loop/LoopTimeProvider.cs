/*
 * Gives time-based streams timestamps and timers that follow the scaled game clock, so they slow
 * down and speed up with play. Each timer is an async loop over Frame.Delay, and its callbacks
 * therefore run inside the frame's waits. Change cancels the running loop and starts another;
 * Dispose only cancels.
 */
namespace Quellor.Engine.Loop;

/// <summary>Drives the streams that count time: in seconds of play, on the main thread.</summary>
public sealed class LoopTimeProvider(Clock clock) : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => (long)(clock.Time * TimeSpan.TicksPerSecond);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        new LoopTimer(callback, state, dueTime, period);

    sealed class LoopTimer : ITimer
    {
        readonly TimerCallback _callback;
        readonly object? _state;
        CancellationTokenSource _run = new();

        public LoopTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            (_callback, _state) = (callback, state);
            Change(dueTime, period);
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            // The earlier loop ends at its next wait without another callback, and Forget keeps
            // that cancellation silent.
            _run.Cancel();
            _run = new CancellationTokenSource();
            // A negative due time, such as Timeout.InfiniteTimeSpan, leaves the timer stopped
            // until the next Change.
            if (dueTime >= TimeSpan.Zero) RunAsync(dueTime.TotalSeconds, period.TotalSeconds, _run.Token).Forget();
            return true;
        }

        /// <summary>
        /// With a period of 1, a call due at 5.0 but made at 5.02 is followed by one at 6.0, not
        /// 6.02. With a period of 0.05, one due at 1.0 and made at 1.1 is next due at 1.1, not
        /// 1.05.
        /// </summary>
        async Task RunAsync(double due, double period, CancellationToken token)
        {
            // Each date follows from the first, so that frames don't add up to a lag.
            var next = GameLoop.Current.Clock.Time + due;
            while (true)
            {
                await Frame.Delay(next - GameLoop.Current.Clock.Time, token);
                try
                {
                    _callback(_state);
                }
                catch (Exception error)
                {
                    Log.Error(nameof(LoopTimer), error);
                }
                // A period of zero or less means a single call.
                if (period <= 0) return;
                // What a long frame swallowed isn't made up for.
                next = Math.Max(next + period, GameLoop.Current.Clock.Time);
            }
        }

        public void Dispose() => _run.Cancel();

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
