/*
 * Follows the cards a player can buy through their whole life: bought, used for daily presents,
 * prolonged, aged and expired. Purchases go through Orders, Cards answers what the account holds
 * at the time of the shared Clock, and Boards takes the mark for the league from Cards. The
 * constructor ties them together over one store and one account.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.League;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Tests.Market;

public sealed class CardTests : IDisposable
{
    const int Month = 1, Life = 2;

    readonly string _folder = Directory.CreateTempSubdirectory("cards").FullName;
    /// <summary>
    /// One hour before midnight on the last of the month, so that two hours lead into the next day.
    /// </summary>
    readonly Clock _clock = new() { Now = new(2026, 1, 31, 23, 0, 0, TimeSpan.Zero) };
    readonly Account _account = new() { VeskoId = "a", Username = "a", Nickname = "a" };
    readonly Orders _orders;
    readonly Cards _cards;
    readonly Boards _boards;

    public CardTests()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "tables"));
        // vipCard_01 has a limit of 0 and can be bought again, piggyBank_01 has a limit of 1 and
        // can't.
        File.WriteAllLines(Path.Combine(_folder, "tables", "Shop.tsv"),
        [
            "PurchaseType\tStoreType\tProductId\tNameIndex\tPrice\tProductType\tLimitPurchaseCount\tProductRefreshDurationType\tProductIndexes",
            "InAppPurchase\tGoogle\tvipCard_01\tN\t30\t0\t0\tNone\t5000", "InAppPurchase\tGoogle\tvipCard_02\tN\t68\t1\t0\tNone\t5000", "InAppPurchase\tGoogle\tpiggyBank_01\tN\t6\t0\t1\tNone\t5000",
        ]);
        var store = new ServerStore(Path.Combine(_folder, "server.json"));
        _orders = new Orders(store, new GameTables(_folder), _clock);
        _cards = new Cards(store, _orders, new Post(_clock), _clock);
        _boards = new Boards(store, new Rivals(new GameTables(_folder)), new Harbour(store), _cards);
        // Boards is given the store and not the account, so it can only find the player there.
        store.Data.Accounts.Add(_account);
    }

    /// <summary>
    /// Asks anew on each reading, at the time the clock shows then. Reading isn't without effect:
    /// the farewell letter for a card that has ended is sent on the way.
    /// </summary>
    Vipinfo Info => _cards.Tell(_account).Vipinfo!;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void A_card_brings_one_present_a_day_until_it_ends()
    {
        // Without a card the answer is the same as for a present already taken.
        Assert.Equal(ServiceStatusCode.AlreadyReceivedReward, _cards.Take(_account, Month).StatusCode);
        Buy("vipCard_01");
        Assert.Equal(30, Info.MonthOverTime);

        Assert.Equal(ServiceStatusCode.Ok, _cards.Take(_account, Month).StatusCode);
        Assert.NotEqual(ServiceStatusCode.Ok, _cards.Take(_account, Month).StatusCode);
        _clock.Now = _clock.Now.AddHours(2); // midnight has passed
        Assert.False(Info.MonthCardGet);
        Assert.Equal(ServiceStatusCode.Ok, _cards.Take(_account, Month).StatusCode);

        // The second begins where the first ends.
        Buy("vipCard_01");
        // Two cards of 30 days from 31 January, 23:00, last until 1 April, 23:00. The clock goes
        // from 1 February, 01:00, to 1 April, 01:00, just before that, and one day later it is
        // past it. Had the second card begun when it was bought, it would have ended early in
        // March.
        _clock.Now = _clock.Now.AddDays(59);
        Assert.True(Info.MonthCard);
        _clock.Now = _clock.Now.AddDays(1);
        Assert.Equal((false, 0), (Info.MonthCard, Info.MonthOverTime));
        Assert.Equal(3, _account.Letters.Count); // two presents, and one farewell
    }

    [Fact]
    public void A_wrong_date_takes_no_card()
    {
        Buy("vipCard_01");
        var today = _clock.Now;
        // Looking at the card on a date far ahead must not remove it or write its farewell. Back
        // at 7 days after the purchase, 30 - 7 = 23 days are left.
        _clock.Now = today.AddDays(400);
        Assert.Equal((false, 0), (Info.MonthCard, Info.MonthOverTime));
        _clock.Now = today.AddDays(7);
        Assert.Equal((true, 23), (Info.MonthCard, Info.MonthOverTime));
        Assert.Empty(_account.Letters); // no farewell from a card that is still there
    }

    [Fact]
    public void For_a_developer_cards_grow_older_at_once()
    {
        Buy("vipCard_01");
        _cards.Take(_account, Month);
        // No number, a negative number and an unknown name: each is refused and leaves days and
        // present as they were.
        foreach (var nonsense in new[] { "VIP", "VIP -3", "PIG 3" }) Assert.NotEqual(ServiceStatusCode.Ok, _cards.Age(_account, nonsense).StatusCode);
        Assert.Equal((30, true), (Info.MonthOverTime, Info.MonthCardGet));
        _cards.Age(_account, "VIP 3");
        // 30 - 3 = 27 days are left, and the present can be taken again, as if the days had really
        // passed.
        Assert.Equal((27, false), (Info.MonthOverTime, Info.MonthCardGet));
        _cards.Age(_account, "VIP 27");
        Assert.False(Info.MonthCard);
    }

    [Fact]
    public void The_card_for_life_and_opened_pigs_stay_with_the_account()
    {
        Buy("vipCard_02");
        Buy("piggyBank_01");
        _clock.Now = _clock.Now.AddYears(3);
        Assert.Equal((true, 1), (Info.ForeverCard, Info.PiggyBank));
        Assert.Equal(ServiceStatusCode.Ok, _cards.Take(_account, Life).StatusCode);
        // The limit of 1 has no period, so even three years later the shop doesn't sell it again.
        Assert.NotEqual(ServiceStatusCode.Ok, _orders.Open(_account, "piggyBank_01").Status);
    }

    [Fact]
    public void The_league_knows_who_has_a_card()
    {
        var season = Season.At(Season.Levels, _clock.Now);
        // The score carries the closing of the very season asked for, so that the board has a row
        // for this account.
        _account.Scores[Season.Levels] = new() { Value = 3, Closing = season.Closing };
        // The cards add up from one round to the next: in the last one the account holds both, and
        // the card for life decides the mark.
        foreach (var (card, mark) in new[] { ("", 0), ("vipCard_01", 1), ("vipCard_02", 2) })
        {
            if (card.Length > 0) Buy(card);
            Assert.Equal(mark, _boards.At(Season.Levels, season, _clock.Now).Single(row => row.Account == _account).Row.VIP);
        }
    }

    /// <summary>
    /// Goes the whole way of an order, from opening through payment to delivery.
    /// </summary>
    void Buy(string product)
    {
        var (_, order) = _orders.Open(_account, product);
        _orders.Answer(_account, order!, pays: true);
        _orders.Close(_account, order!);
    }
}
