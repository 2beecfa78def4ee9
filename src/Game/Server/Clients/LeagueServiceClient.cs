using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class LeagueServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(ILeagueService)), ILeagueService
{
    public Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType) =>
        CallAsync<(double, int, int), ResponseBase>((score, fishIndex, leaderboardType));
}
