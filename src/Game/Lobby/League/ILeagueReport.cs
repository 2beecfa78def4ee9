namespace Quellor.Game.Lobby.League;

/// <summary>Tells the server a score for one of its boards. Failures are its own affair.</summary>
public interface ILeagueReport
{
    Task ReportAsync(double score, int fishIndex, int leaderboardType);
}
