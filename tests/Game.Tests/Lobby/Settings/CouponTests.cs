/*
 * Gives ConfigHelper lists of coupons as text and redeems codes from them, checking items, notices
 * and days. An entry holds first day, last day, item indexes, amounts and code, joined by
 * underscores, and a bar separates entries. The list is static and is emptied after each test,
 * while redeemed codes are kept in the visit's save.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Lobby.Settings;

public sealed class CouponTests : IDisposable
{
    readonly Visit _visit = new();
    readonly DateTime _today = TimeHelper.Now.Date;

    public void Dispose()
    {
        ConfigHelper.SetCouponData("");
        _visit.Dispose();
    }

    [Fact]
    public void A_coupon_brings_its_items_once()
    {
        // Indexes and amounts are paired by position: 100 of 5000 and 5 of 5006.
        ConfigHelper.SetCouponData($"{Day(0)}_{Day(0)}_5000,5006_100,5_SPRING|{Day(0)}_{Day(0)}_5000_7_TIDE");
        var (coins, tickets) = (_visit.Coins, Tickets);
        Assert.Equal([(5000, 100d), (5006, 5d)], Redeem("SPRING").Items.Select(item => (item.ItemGlobalIndex, item.ItemAmount)));
        Assert.Equal((coins + 100, tickets + 5), (_visit.Coins, Tickets));

        // Also when the list has forgotten it.
        ConfigHelper.SetCouponData("");
        // Having been redeemed is looked at before the list. Otherwise the code, now unknown,
        // would get the notice ending in 0001.
        Assert.Equal("DESC_TM_MAIL_COUPON_0003", Redeem("SPRING").Notice);
        Assert.Equal(coins + 100, _visit.Coins);
        Assert.Equal(["SPRING"], ManagedBundleSystem.Default.GetBundle<CouponBundle>()!.coupons);
    }

    /// <summary>
    /// An empty notice means success. Case matters, and a coupon that hasn't begun gets the same
    /// notice as an unknown code. In the first row both days are today, so the last day itself
    /// still counts.
    /// </summary>
    [Theory]
    [InlineData("SPRING", 0, 0, "")]
    [InlineData("spring", 0, 0, "DESC_TM_MAIL_COUPON_0001")]
    [InlineData("SPRING", 1, 2, "DESC_TM_MAIL_COUPON_0001")]
    [InlineData("SPRING", -5, -1, "DESC_TM_MAIL_COUPON_0002")]
    public void It_holds_from_its_first_day_to_the_end_of_its_last(string typed, int first, int last, string notice)
    {
        ConfigHelper.SetCouponData($"{Day(first)}_{Day(last)}_5000_1_SPRING");
        Assert.Equal(notice, Redeem(typed).Notice);
    }

    /// <summary>
    /// In order: no code, two items with one amount, a first day that is no date, and a bar with no
    /// entry after it. Each is refused when the list is set, before anything is redeemed.
    /// </summary>
    [Theory]
    [InlineData("2026-01-01_2026-01-31_5000_1")]
    [InlineData("2026-01-01_2026-01-31_5000,5006_1_A")]
    [InlineData("soon_2026-01-31_5000_1_A")]
    [InlineData("2026-01-01_2026-01-31_5000_1_A|")]
    public void What_is_no_coupon_is_refused(string text) => Assert.Throws<FormatException>(() => ConfigHelper.SetCouponData(text));

    double Tickets => _visit.Get<ItemViewModel>().GetCurrencyAmount((CurrencyType)5006);

    string Day(int fromToday) => _today.AddDays(fromToday).ToString("yyyy-MM-dd");

    (ItemBase[] Items, string Notice) Redeem(string code) => _visit.Get<RedeemCouponUseCase>().Execute(code);
}
