/*
 * Builds a ranked board afresh at each call from two sources: the scores kept in the accounts and
 * the records that Rivals works out for the same season and time. Both become the same kind of
 * row, and only a player's row carries its account, which is how Prizes knows whom to write to.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.League;

/// <summary>The boards as they stand: the players of this server among the other anglers.</summary>
sealed class Boards(ServerStore store, Rivals rivals, Harbour harbour, Cards cards)
{
    /// <summary>All rows, the best first. An account's own id stands in none of them.</summary>
    public List<(PlayerScoreDto Row, Account? Account)> At(int board, Season season, DateTimeOffset time)
    {
        // An account without a score gives null here, which equals no closing time, so it drops
        // out along with scores of other seasons.
        var players = from account in store.Data.Accounts
                      let score = account.Scores.GetValueOrDefault(board)
                      where score?.Closing == season.Closing
                      select (Row(new(score.Value, score.FishIndex), account.Nickname, account.PublicId, account.CountryCode, account.AvatarIndex, cards.KindOf(account)), (Account?)account);
        var others = from other in rivals.On(board, season, time, harbour)
                     select (Row(other.Record, other.Rival.Nickname, other.Rival.Id, other.Rival.Country, other.Rival.Avatar, other.Rival.Vip), (Account?)null);
        // The sort is stable, so on equal scores players stand before the others. The list also
        // fixes the row objects: running the query again would make new ones without ranks.
        List<(PlayerScoreDto Row, Account? Account)> rows = [.. players.Concat(others).OrderByDescending(row => row.Item1.Score)];
        for (var i = 0; i < rows.Count; i++) rows[i].Row.Rank = i + 1;
        return rows;
    }

    static PlayerScoreDto Row(Record record, string name, string id, string country, int avatar, int vip) => new()
    {
        Score = record.Score, FishIndex = record.FishIndex, Nickname = name, VeskoId = id, CountryCode = country, AvatarIndex = avatar, VIP = vip,
    };
}
