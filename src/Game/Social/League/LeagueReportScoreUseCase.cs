using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Social.League;

/// <summary>Tells the server's boards a score. Who isn't signed in has none.</summary>
public sealed class LeagueReportScoreUseCase(ILeagueService leagueService, IAuthenticationRepository authenticationRepository, IServerNotices notices)
    : ServerServiceUseCaseBase(notices), IUseCase
{
    const int Daily = 10000, Monthly = 20000;

    /// <param name="leaderboardType">A map's weekly board carries its daily and monthly ones along.</param>
    public async Task Execute(double score, int fishIndex, int leaderboardType)
    {
        if (!authenticationRepository.HasAuthKey()) return;
        int[] boards = leaderboardType is >= 100 and <= 2000 ? [leaderboardType] : [leaderboardType, leaderboardType + Daily, leaderboardType + Monthly];
        foreach (var board in boards)
            if (await AskAsync(() => leagueService.ReportScoreAsync(score, fishIndex, board), showsProgress: false) is null) return;
    }
}
