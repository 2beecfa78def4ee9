using Quellor.Engine.Injection;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Social.League;

/// <summary>Each score is told by a use case of its own: several may be on their way.</summary>
public sealed class LeagueReport(Container container) : ILeagueReport
{
    public async Task ReportAsync(double score, int fishIndex, int leaderboardType) =>
        await container.Resolve<LeagueReportScoreUseCase>().Execute(score, fishIndex, leaderboardType);
}
