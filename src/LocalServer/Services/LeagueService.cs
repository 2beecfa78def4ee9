using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.League;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Keeps each player's best score of the season on every board.</summary>
sealed class LeagueService(ServerStore store, GameTables tables, Boards boards, Prizes prizes, TimeProvider clock)
{
    const int MostRows = 100;

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<(double Score, int FishIndex, int Board), ResponseBase>("/ILeagueService/ReportScoreAsync", Report);
        routes.MapSignedIn<MyLeaderboardRequest, MyLeaderboardResponse>("/ILeagueService/GetMyLeaderboardAsync", Show);
    }

    ResponseBase Report(Account account, (double Score, int FishIndex, int Board) report)
    {
        if (!double.IsFinite(report.Score) || report.Score <= 0 || !tables.PrizesByBoard.Contains(report.Board)) return ResponseBase.Unknown();
        prizes.HandOut();
        var closing = Season.At(report.Board, clock.GetUtcNow()).Closing;
        if (account.Scores.GetValueOrDefault(report.Board) is { } best && best.Closing == closing && best.Value >= report.Score) return ResponseBase.Ok();
        account.Scores[report.Board] = new() { Value = report.Score, FishIndex = report.FishIndex, Closing = closing };
        store.Save();
        return ResponseBase.Ok();
    }

    MyLeaderboardResponse Show(Account account, MyLeaderboardRequest request)
    {
        if (!tables.PrizesByBoard.Contains(request.LeaderboardType)) return ResponseBase.Fail<MyLeaderboardResponse>(ServiceStatusCode.NotFound);
        prizes.HandOut();
        var now = clock.GetUtcNow();
        var season = Season.At(request.LeaderboardType, now);
        var rows = boards.At(request.LeaderboardType, season, now);
        var own = rows.Find(row => row.Account == account).Row;
        // The game knows its player's row by the id that nobody else gets to see.
        if (own is not null) own.VeskoId = account.VeskoId;
        return new()
        {
            Scores = [.. rows.Skip(Math.Max(0, request.Offset)).Take(Math.Clamp(request.Limit, 0, MostRows)).Select(row => row.Row)],
            MyScore = own, ClosingTime = season.Closing,
        };
    }
}
