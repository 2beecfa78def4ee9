/*
 * Client of the league service, through which scores are reported and rankings read, all with
 * CallAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class LeagueServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(ILeagueService)), ILeagueService
{
    /// <summary>
    /// LoggingFilter leaves this call out of the log by its path, ILeagueService/ReportScoreAsync,
    /// so renaming the method or the interface means changing that constant too.
    /// </summary>
    public Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType) =>
        CallAsync<(double, int, int), ResponseBase>((score, fishIndex, leaderboardType));

    public Task<MyLeaderboardResponse> GetMyLeaderboardAsync(MyLeaderboardRequest request) =>
        CallAsync<MyLeaderboardRequest, MyLeaderboardResponse>(request);

    /// <summary>
    /// Both ids are strings: bundle first, player second.
    /// </summary>
    public Task<LeaderboardRankResponse> GetRankAsync(string bundleId, string veskoId) =>
        CallAsync<(string, string), LeaderboardRankResponse>((bundleId, veskoId));

    public Task<LeaderboardResponse> GetLeaderboardAsync(string bundleId, int leaderboardType, PaginationFilter filter) =>
        CallAsync<(string, int, PaginationFilter), LeaderboardResponse>((bundleId, leaderboardType, filter));
}
