namespace Quellor.Game.Account;

/// <summary>What the server has said of the league at the last sign-in.</summary>
public static class LeagueCalendar
{
    /// <summary>When the present season closes.</summary>
    public static DateTimeOffset EndTimeOffset { get; internal set; }
}
