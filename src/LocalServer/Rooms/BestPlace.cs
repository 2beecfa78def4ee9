using Quellor.LocalServer.Data;
using Quellor.LocalServer.League;

namespace Quellor.LocalServer.Rooms;

/// <summary>The board on which a player stands best, to be shown beside what they say.</summary>
sealed class BestPlace(Boards boards, TimeProvider clock)
{
    /// <summary>Those of the week; the others would take too long to add up.</summary>
    static bool Counts(int board) => board <= Rivals.WildSeas + 999;

    public (int Board, int Rank) Of(Account account)
    {
        var now = clock.GetUtcNow();
        var places = from board in account.Scores.Keys
                     where Counts(board)
                     let season = Season.At(board, now)
                     where account.Scores[board].Closing == season.Closing
                     let row = boards.At(board, season, now).Find(row => row.Account == account).Row
                     where row is not null
                     orderby row.Rank
                     select (board, (int)row.Rank);
        return places.DefaultIfEmpty((-1, 0)).First();
    }
}
