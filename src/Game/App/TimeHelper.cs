namespace Quellor.Game.App;

/// <summary>The time of the game. Everything that needs a date asks here, never the computer.</summary>
public static partial class TimeHelper
{
    /// <summary>Tests put one of their own in its place.</summary>
    public static GameClock Clock { get; set; } = new(TimeProvider.System);

    public static DateTime UtcNow => Clock.UtcNow;
    public static DateTime Now => Clock.Now;

    public static void SetServerTime(DateTimeOffset serverTime) => Clock.SetServerTime(serverTime);
}
