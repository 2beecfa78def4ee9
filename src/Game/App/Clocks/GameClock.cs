using Quellor.Engine;

namespace Quellor.Game.App.Clocks;

/// <summary>
/// Follows the server's time and then counts on by itself, so that changing the clock of the computer while playing changes
/// nothing. Before a server has answered it shows the computer's time.
/// </summary>
public sealed class GameClock(TimeProvider device)
{
    (DateTime Time, long Stamp)? _adopted;

    public DateTime UtcNow => _adopted is var (time, stamp)
        ? time + device.GetElapsedTime(stamp)
        : device.GetUtcNow().UtcDateTime;

    public DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, device.LocalTimeZone);

    /// <summary>Up to five seconds of difference are taken for the way of the answer: then the computer's own time holds.</summary>
    public void SetServerTime(DateTimeOffset serverTime)
    {
        var now = device.GetUtcNow();
        var time = (serverTime - now).Duration() > TimeSpan.FromSeconds(5) ? serverTime : now;
        var stamp = device.GetTimestamp();
        _adopted = (time.UtcDateTime, stamp);
        Log.Debug(nameof(TimeHelper), $"{time.UtcDateTime} - {stamp}");
    }
}
