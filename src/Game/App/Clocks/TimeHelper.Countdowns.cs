using R3;

namespace Quellor.Game.App.Clocks;

/// <summary>Timers, and countdowns that are known by a key.</summary>
public static partial class TimeHelper
{
    static readonly Dictionary<string, TimeCheckData> Countdowns = [];

    /// <summary>A countdown. Its ticks follow the pace of play, the seconds taken off those that really go by.</summary>
    public sealed record TimerRegistrationConfig(
        string Key,
        double DurationSeconds,
        Action<double>? NextAction = null,
        Action? CompleteAction = null,
        double IntervalSeconds = 0.1,
        bool AutoDispose = true);

    sealed class TimeCheckData
    {
        public event Action<double>? Next;
        public event Action? Complete;
        public IDisposable? Ticks { get; set; }

        public void RaiseNext(double seconds) => Next?.Invoke(seconds);

        public void RaiseComplete() => Complete?.Invoke();
    }

    /// <summary>Once, after the span.</summary>
    public static Observable<Unit> Timer(TimeSpan duration) => Observable.Timer(duration);

    /// <summary>In the next frame and then every period.</summary>
    public static Observable<Unit> TimeInterval(float seconds) => Observable.Timer(TimeSpan.Zero, TimeSpan.FromSeconds(seconds));

    /// <summary>Starts a countdown. One that is running under the key starts over and keeps its first listeners.</summary>
    public static void RegisterRemainingTimeEvent(TimerRegistrationConfig config) => Register(config, countsUp: false);

    /// <summary>The same, but its listeners hear the seconds that have passed.</summary>
    public static void RegisterElapsedTimeEvent(TimerRegistrationConfig config) => Register(config, countsUp: true);

    public static bool HasTimeCheckEvent(string key) => Countdowns.ContainsKey(key);

    public static void AddTimeCheckEvent(string key, Action<double>? nextAction, Action? completeAction)
    {
        if (!Countdowns.TryGetValue(key, out var countdown)) return;
        countdown.Next += nextAction;
        countdown.Complete += completeAction;
    }

    public static void RemoveTimeCheckEvent(string key, Action<double>? nextAction, Action? completeAction)
    {
        if (!Countdowns.TryGetValue(key, out var countdown)) return;
        countdown.Next -= nextAction;
        countdown.Complete -= completeAction;
    }

    /// <summary>Ends a countdown without its completion.</summary>
    public static void Unregister(string key)
    {
        if (Countdowns.Remove(key, out var countdown)) countdown.Ticks?.Dispose();
    }

    public static void RemoveAllTimeCheckEvent()
    {
        foreach (var key in Countdowns.Keys.ToArray()) Unregister(key);
    }

    static void Register(TimerRegistrationConfig config, bool countsUp)
    {
        if (string.IsNullOrEmpty(config.Key)) return;
        if (!Countdowns.TryGetValue(config.Key, out var countdown))
        {
            Countdowns[config.Key] = countdown = new TimeCheckData();
            AddTimeCheckEvent(config.Key, config.NextAction, config.CompleteAction);
        }
        countdown.Ticks?.Dispose();

        var remaining = config.DurationSeconds;
        var last = Clock.Steady;
        countdown.Ticks = TimeInterval((float)config.IntervalSeconds).Subscribe(_ =>
        {
            var now = Clock.Steady;
            remaining -= (now - last).TotalSeconds;
            last = now;
            if (remaining > 0)
            {
                countdown.RaiseNext(countsUp ? config.DurationSeconds - remaining : remaining);
                return;
            }
            // A listener may start the key anew: what follows must not end that run.
            var ended = countdown.Ticks;
            ended?.Dispose();
            countdown.RaiseComplete();
            if (config.AutoDispose && countdown.Ticks == ended && Countdowns.GetValueOrDefault(config.Key) == countdown)
                Countdowns.Remove(config.Key);
        });
    }
}
