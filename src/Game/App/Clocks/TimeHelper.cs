using Quellor.Game.App.Texts;

namespace Quellor.Game.App.Clocks;

/// <summary>The time of the game. Everything that needs a date asks here, never the computer.</summary>
public static partial class TimeHelper
{
    /// <summary>Tests put one of their own in its place.</summary>
    public static GameClock Clock { get; set; } = new(TimeProvider.System);

    public static DateTime UtcNow => Clock.UtcNow;
    public static DateTime Now => Clock.Now;

    public static void SetServerTime(DateTimeOffset serverTime) => Clock.SetServerTime(serverTime);

    public static bool Expired(DateTime utcTime) => UtcNow >= utcTime;

    public static bool ExpiredLocalTime(DateTime localTime) => Now >= localTime;

    /// <summary>Minutes and seconds between now and a local time, as seconds and as "02:03". Whole hours are left out.</summary>
    public static (int Seconds, string Text) GetTimeDiffFormat(DateTime localTime)
    {
        var span = (localTime - Now).Duration();
        var seconds = span.Minutes * 60 + span.Seconds;
        return (seconds, TimeText.Clock(seconds));
    }
}
