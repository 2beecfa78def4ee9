namespace Quellor.Game.Player.Tracking;

/// <summary>Tells the server a score for one of its boards. Failures are its own affair.</summary>
public interface ILeagueReport
{
    Task ReportAsync(double score, int fishIndex, int leaderboardType);
}
