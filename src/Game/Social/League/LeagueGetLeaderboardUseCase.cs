/*
 * Sends a board's type and a limit of 100 rows to the league service through the AskAsync of its
 * base, so callers must be ready for null.
 */
using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Social.League;

public sealed class LeagueGetLeaderboardUseCase(ILeagueService leagueService, IServerNotices notices) : ServerServiceUseCaseBase(notices), IUseCase
{
    const int Rows = 100;

    /// <returns>Nothing when the server couldn't be asked.</returns>
    public Task<MyLeaderboardResponse?> Execute(int leaderboardType) =>
        AskAsync(() => leagueService.GetMyLeaderboardAsync(new() { LeaderboardType = leaderboardType, Limit = Rows }));
}
