namespace Quellor.Wire;

public interface ILeagueService
{
    /// <summary>Reports a catch's weight, an account level or an event's damage to one leaderboard.</summary>
    Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType);
}
