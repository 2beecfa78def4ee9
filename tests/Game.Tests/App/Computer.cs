namespace Quellor.Game.Tests.App;

/// <summary>A computer whose date and timer go as a test wants.</summary>
/// <param name="timerSleeps">As on Linux and macOS; on Windows it runs on while the computer sleeps.</param>
sealed class Computer(bool timerSleeps = true) : TimeProvider
{
    static readonly DateTimeOffset Start = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);

    // The server reads it from other threads.
    long _date = Start.Ticks, _timer;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => new(Volatile.Read(ref _date), TimeSpan.Zero);

    public override long GetTimestamp() => Volatile.Read(ref _timer);

    public void Run(double seconds)
    {
        ChangeDate(TimeSpan.FromSeconds(seconds));
        Interlocked.Add(ref _timer, TimeSpan.FromSeconds(seconds).Ticks);
    }

    public void Sleep(double hours)
    {
        ChangeDate(TimeSpan.FromHours(hours));
        if (!timerSleeps) Interlocked.Add(ref _timer, TimeSpan.FromHours(hours).Ticks);
    }

    public void ChangeDate(TimeSpan by) => Interlocked.Add(ref _date, by.Ticks);
}
