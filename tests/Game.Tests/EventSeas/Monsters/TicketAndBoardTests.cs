/*
 * Plays the kraken event's ticket refill, bingo board and stage skipping on the objects a Visit
 * hands out. xUnit builds a new instance for each test case, so every case has its own Visit and
 * disposes of it. The tests set up currency through Purse, act through a view model or use case,
 * and then read the totals back, so that a refused action can be seen to have cost nothing.
 */
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.EventSeas.Monsters;

public sealed class TicketAndBoardTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

    SaveUsKrakenViewModel Kraken => _visit.Get<SaveUsKrakenViewModel>();
    ICurrencyManageable Purse => _visit.Get<ICurrencyManageable>();

    /// <summary>Seconds away with so many tickets and so much left of the wait; tickets and wait afterwards.</summary>
    [Theory]
    [InlineData(1, 100, 99, 1, 1)]
    [InlineData(1, 100, 100, 2, 10800)]
    [InlineData(1, 100, 7 * 3600, 3, 0)]
    [InlineData(0, 0, 10800 + 800, 1, 10000)]
    [InlineData(5, 0, 90000, 5, 0)]
    public void Tickets_come_while_the_game_is_closed(int held, float left, double away, int then, double wait)
    {
        // The visit has counted already: a monster of its own starts afresh from the same save.
        Purse.VariateCurrency(CurrencyType.KrakenTicket, held - Purse.GetCurrencyAmount(CurrencyType.KrakenTicket));
        _visit.Get<SaveUsRepository>().UpdateChargeTime(ContentType.SaveUsKraken, left);
        var kraken = _visit.Scene.Instantiate<SaveUsKrakenViewModel>();
        // With 100 seconds left, 7 * 3600 away would pay for three more tickets (100 + 2 * 10800 =
        // 21700), but one held ticket grows only to 3 and the wait becomes 0. Five held tickets
        // are above that limit and are left alone. From nothing, 11600 seconds give one ticket and
        // use up 800 of the next 10800, so 10000 remain.
        kraken.CheckOfflineSeconds(away);
        Assert.Equal(then, kraken.Tickets);
        Assert.InRange(kraken.SecondsToNextTicket, wait - 2, wait);
    }

    [Fact]
    public void Nine_tiles_bring_nine_prizes_and_one_outfit()
    {
        var open = _visit.Get<SaveUsBingoOpenUseCase>();
        // Without points a turn gives null and opens nothing, which the sum of ten openings at the
        // end confirms.
        Assert.Null(open.Execute(Kraken));
        // Enough for ten turns on nine tiles, so the tenth must land on a tile that is open
        // already.
        Purse.VariateCurrency(CurrencyType.MorayPoint, 10 * SaveUsBingo.Price);
        var turns = Enumerable.Range(0, 10).Select(_ => open.Execute(Kraken)!.Value).ToList();

        Assert.Equal(9, turns.Take(9).Select(turn => turn.Tile).Distinct().Count());
        var outfit = Assert.Single(turns, turn => turn.NewAvatar is not null);
        Assert.Equal(outfit, turns[8]);
        Assert.True(_visit.Get<AvatarViewModel>().HasUnlockedAvatar(outfit.NewAvatar!.GlobalIndex));
        Assert.Equal(0, Purse.GetCurrencyAmount(CurrencyType.MorayPoint));
        Assert.True(Kraken.ReadBingo() is { IsWhole: true, HasObtainAvatar: true });
        Assert.Equal(10, Kraken.ReadBingo().Tiles.Sum(tile => tile.OpenCounts));
    }

    [Fact]
    public void Only_a_stage_that_was_won_can_be_skipped()
    {
        var skip = _visit.Get<SaveUsMonsterSkipUseCase>();
        Assert.Empty(skip.Execute(Kraken, 1));
        Kraken.AddClears(Kraken.GetCurrentStageModel(), 1);
        // One more than there are is refused as a whole, not cut down to what is held.
        Assert.Empty(skip.Execute(Kraken, Kraken.Tickets + 1));
        Assert.Equal(3, Kraken.Tickets);

        var stage = Kraken.GetCurrentStageModel();
        // Damage and clear rewards of all three skips come as one item, hence the single entry
        // with three times their sum.
        Assert.Equal(3 * (stage.DamageReward().ItemAmount + stage.ClearReward.ItemAmount), Assert.Single(skip.Execute(Kraken, 3)).ItemAmount);
        // One clear was added by hand and each skip counts as another: 1 + 3 = 4.
        Assert.Equal((0, 4), (Kraken.Tickets, stage.ClearCount));
    }
}
