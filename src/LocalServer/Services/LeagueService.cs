/*
 * Takes in scores and answers three kinds of question about the boards, all for a signed-in
 * account. An account holds one score per board, stamped with the closing time of its season, and
 * that stamp tells a current score from an old one. Each handler lets Prizes hand out first, then
 * takes the time once and works out the season from it. Only Report saves the store; the others
 * build their answers from the rows that Boards returns.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.League;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Keeps each player's best score of the season on every board.</summary>
sealed class LeagueService(ServerStore store, GameTables tables, Boards boards, Prizes prizes, Harbour harbour, TimeProvider clock)
{
    const int MostRows = 100;

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<(double Score, int FishIndex, int Board), ResponseBase>("/ILeagueService/ReportScoreAsync", Report);
        routes.MapSignedIn<MyLeaderboardRequest, MyLeaderboardResponse>("/ILeagueService/GetMyLeaderboardAsync", Show);
        routes.MapSignedIn<(string Bundle, string Player), LeaderboardRankResponse>("/ILeagueService/GetRankAsync", FindPlaces);
        routes.MapSignedIn<(string Bundle, int Board, PaginationFilter Filter), LeaderboardResponse>("/ILeagueService/GetLeaderboardAsync", Search);
    }

    ResponseBase Report(Account account, (double Score, int FishIndex, int Board) report)
    {
        // NaN needs the check for finite numbers, since it would pass the comparison with zero.
        // Refusing an unknown board here also keeps it out of account.Scores.
        if (!double.IsFinite(report.Score) || report.Score <= 0 || !tables.PrizesByBoard.Contains(report.Board)) return ResponseBase.Unknown();
        // Has to run before the score is stored: the new entry overwrites the one from an earlier
        // season.
        prizes.HandOut();
        var now = clock.GetUtcNow();
        var closing = Season.At(report.Board, now).Closing;
        // With a best of 120 this season, a report of 90 or 120 is answered Ok and changes
        // nothing, while 130 replaces it. A best with another closing time is from another season,
        // so even a 5 replaces it.
        if (account.Scores.GetValueOrDefault(report.Board) is { } best && best.Closing == closing && best.Value >= report.Score) return ResponseBase.Ok();
        account.Scores[report.Board] = new() { Value = report.Score, FishIndex = report.FishIndex, Closing = closing };
        if (report.Board == Season.OceanRuler && !account.IsStranger) harbour.Note(report.Score, now);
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
        // Looked up among all rows, not just the page asked for, so MyScore is filled even when
        // the player's row lies outside it. It is the same object as in the list, so the id set
        // below shows in both places.
        var own = rows.Find(row => row.Account == account).Row;
        // The game knows its player's row by the id that nobody else gets to see.
        if (own is not null) own.VeskoId = account.VeskoId;
        // An offset of -5 with a limit of 500 gives the first 100 rows; a limit of 0 or less gives
        // none, but still MyScore and the closing time.
        return new()
        {
            Scores = [.. rows.Skip(Math.Max(0, request.Offset)).Take(Math.Clamp(request.Limit, 0, MostRows)).Select(row => row.Row)],
            MyScore = own, ClosingTime = season.Closing,
        };
    }

    /// <summary>Others go by their public ids here, too.</summary>
    LeaderboardRankResponse FindPlaces(Account account, (string Bundle, string Player) request)
    {
        prizes.HandOut();
        var now = clock.GetUtcNow();
        // Rows carry public ids, so the caller's private id is exchanged for the public one before
        // the search.
        var id = request.Player == account.VeskoId ? account.PublicId : request.Player;
        return new()
        {
            Ranks =
            [
                .. from board in tables.PrizesByBoard
                   let row = boards.At(board.Key, Season.At(board.Key, now), now).Find(row => row.Row.VeskoId == id).Row
                   where row is not null
                   select new LeaderboardRankDto { LeaderboardType = board.Key, Rank = row.Rank },
            ],
        };
    }

    LeaderboardResponse Search(Account account, (string Bundle, int Board, PaginationFilter Filter) request)
    {
        if (!tables.PrizesByBoard.Contains(request.Board)) return ResponseBase.Fail<LeaderboardResponse>(ServiceStatusCode.NotFound);
        prizes.HandOut();
        var now = clock.GetUtcNow();
        var season = Season.At(request.Board, now);
        // The keyword is matched against nicknames before the page is cut, so the totals count
        // matching rows, not the whole board.
        var page = Pages.Find(boards.At(request.Board, season, now).Select(row => row.Row), request.Filter, row => row.Nickname);
        return new()
        {
            Data = page.Data, CurrentPage = page.CurrentPage, TotalPages = page.TotalPages, TotalCount = page.TotalCount, PageSize = page.PageSize, ClosingTime = season.Closing,
        };
    }
}
