namespace Quellor.Wire;

public interface ILeagueService
{
    /// <summary>Reports a catch's weight, an account level or an event's damage to one leaderboard.</summary>
    Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType);

    /// <summary>The best of a board, and the asking player's own place on it.</summary>
    Task<MyLeaderboardResponse> GetMyLeaderboardAsync(MyLeaderboardRequest request);

    /// <summary>A player's place on each board.</summary>
    Task<LeaderboardRankResponse> GetRankAsync(string bundleId, string veskoId);
    Task<LeaderboardResponse> GetLeaderboardAsync(string bundleId, int leaderboardType, PaginationFilter filter);
}
