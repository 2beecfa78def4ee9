using System.Globalization;
using Quellor.LocalServer.Data;
using Quellor.Wire;

namespace Quellor.LocalServer.League;

/// <summary>Ends the seasons: whoever has a place when a board closes gets a letter with its prize.</summary>
sealed class Prizes(ServerStore store, Boards boards, Harbour harbour, GameTables tables, Post post, TimeProvider clock)
{
    const int Podium = 3;

    static readonly TimeSpan Kept = TimeSpan.FromDays(30);

    /// <summary>For all seasons that have closed since the last time. Call it before boards or letters are shown, and before scores change.</summary>
    public void HandOut()
    {
        var now = clock.GetUtcNow();
        harbour.Open(now);
        var closed = store.Data.Accounts.SelectMany(account => account.Scores).Where(score => score.Value.Closing <= now)
            .Select(score => (Board: score.Key, score.Value.Closing)).Distinct().OrderBy(season => season.Closing).ToArray();
        foreach (var (board, closing) in closed) End(board, closing, now);
        // Only now: a harbour made younger by a long absence would have had hardly any others when those seasons closed.
        harbour.Follow(now);
        if (closed.Length > 0) store.Save();
    }

    void End(int board, DateTimeOffset closing, DateTimeOffset now)
    {
        var last = closing.AddTicks(-1);
        foreach (var (row, account) in boards.At(board, Season.At(board, last) with { Closing = closing }, last))
        {
            if (account is null) continue;
            var prize = tables.PrizesByBoard[board].FirstOrDefault(prize => row.Rank >= prize.From && (prize.To == 0 || row.Rank <= prize.To));
            if (prize.Amount > 0) post.Send(account, Congratulate(board, row.Rank, prize));
            // Nobody loses a level with the week.
            if (board == Season.Levels) account.Scores[board].Closing = Season.At(board, now).Closing;
            else account.Scores.Remove(board);
        }
    }

    static Letter Congratulate(int board, long place, PrizeRow prize)
    {
        var rank = place switch { 1 => "FIRST", <= Podium => "PODIUM", _ => "PRIZE" };
        return new($"NAME_MAIL_RANK_{rank}|{NameOf(board)}|{place}", $"DESC_MAIL_RANK_{rank}")
        {
            Sender = MailSender.Event, Keeps = Kept, Items = [(prize.GlobalIndex, prize.Amount)],
        };
    }

    /// <summary>As terms of the game's texts: what was counted, and in which sea.</summary>
    static string NameOf(int board)
    {
        if (board is Season.OceanRuler or Season.Levels) return board == Season.OceanRuler ? "NAME_RANKING_TYPE_0001" : "NAME_RANKING_TYPE_0002";
        var (water, time) = (board % 10000, board switch { < 10000 => 1, < 20000 => 0, _ => 2 });
        var kind = (water > Rivals.WildSeas ? 6 : 3) + time;
        return string.Create(CultureInfo.InvariantCulture, $"NAME_RANKING_TYPE_{kind:0000}+NAME_MAP_{water % Rivals.WildSeas:0000}");
    }
}
