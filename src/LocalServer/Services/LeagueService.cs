using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

sealed class LeagueService
{
    public void Map(RpcRoutes routes) =>
        routes.MapSignedIn<(double Score, int FishIndex, int LeaderboardType), ResponseBase>(
            "/ILeagueService/ReportScoreAsync", (_, _) => ResponseBase.Ok());
}
