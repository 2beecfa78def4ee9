using Quellor.Engine;

namespace Quellor.Game.App.Clocks;

/// <summary>
/// Follows the server's time and then counts on by itself, so that changing the clock of the computer while playing changes
/// nothing. Before a server has answered it shows the computer's time.
/// </summary>
public sealed class GameClock(TimeProvider device)
{
    static readonly TimeSpan LargestDrift = TimeSpan.FromMinutes(1);

    (DateTime Time, DateTimeOffset Date, long Stamp)? _adopted;
    TimeSpan _moved;

    public DateTime UtcNow => _adopted is var (time, _, stamp)
        ? time + device.GetElapsedTime(stamp)
        : device.GetUtcNow().UtcDateTime;

    public DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, device.LocalTimeZone);

    /// <summary>The computer's own date, for when no server can be asked.</summary>
    public DateTimeOffset DeviceTime => device.GetUtcNow();

    /// <summary>For what lasts a while: it goes on evenly when the date is put right, which must neither end nor prolong it.</summary>
    public DateTime Steady => UtcNow - _moved;

    /// <summary>
    /// The computer's date has gone another way than its timer since the server was asked: it slept, and the timer with it, or the date
    /// was changed. The server should be asked again.
    /// </summary>
    public bool HasDrifted => _adopted is var (_, date, stamp) && (device.GetUtcNow() - date - device.GetElapsedTime(stamp)).Duration() > LargestDrift;

    /// <summary>Up to five seconds of difference are taken for the way of the answer: then the computer's own time holds.</summary>
    public void SetServerTime(DateTimeOffset serverTime)
    {
        var before = UtcNow;
        var now = device.GetUtcNow();
        var time = (serverTime - now).Duration() > TimeSpan.FromSeconds(5) ? serverTime : now;
        var stamp = device.GetTimestamp();
        _adopted = (time.UtcDateTime, now, stamp);
        _moved += time.UtcDateTime - before;
        Log.Debug(nameof(TimeHelper), $"{time.UtcDateTime} - {stamp}");
    }
}
