using Quellor.Engine.Loop;

namespace Quellor.Simulation;

/// <summary>Dates that pass with the time of play: a simulated week has seven days.</summary>
/// <param name="seconds">Since the first start of the game.</param>
sealed class SimulatedTime(Clock clock, double seconds) : TimeProvider
{
    public static readonly DateTimeOffset Start = new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero);

    readonly TimeSpan _before = TimeSpan.FromSeconds(seconds);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => Start + _before + TimeSpan.FromSeconds(clock.UnscaledTime);

    public override long GetTimestamp() => (long)(clock.UnscaledTime * TimeSpan.TicksPerSecond);
}
