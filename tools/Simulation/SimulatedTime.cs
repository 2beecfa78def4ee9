using Quellor.Engine.Loop;

namespace Quellor.Simulation;

/// <summary>Dates that pass with the time of play: a simulated week has seven days.</summary>
sealed class SimulatedTime(Clock clock) : TimeProvider
{
    static readonly DateTimeOffset Start = new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Time that passed while the game was closed.</summary>
    public TimeSpan Away { get; set; }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => Start.AddSeconds(clock.UnscaledTime) + Away;

    public override long GetTimestamp() => (long)(clock.UnscaledTime * TimeSpan.TicksPerSecond) + Away.Ticks;
}
