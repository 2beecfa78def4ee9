/*
 * Checks two activities that depend on the date: one that counts draws and one that counts the
 * days with a purchase. Orders and ActivityService share one account and one Clock, which the
 * tests move by hand. Tell shows the progress as a text, Greet says what the player is welcomed
 * with, and rewards arrive as letters in the account.
 */
using Quellor.LocalServer.Activities;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Tests.Market;

public sealed class ActivityTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("activities").FullName;
    /// <summary>
    /// Starts at the earliest date there is, so each test has to set Now before it does anything
    /// else.
    /// </summary>
    readonly Clock _clock = new();
    readonly Account _account = new() { VeskoId = "a", Username = "a", Nickname = "a" };
    readonly Orders _orders;
    readonly ActivityService _activities;

    public ActivityTests()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "tables"));
        // One product, "net", with a limit of 0, which lets a test buy it as often as it likes.
        File.WriteAllText(Path.Combine(_folder, "tables", "Shop.tsv"),
            "PurchaseType\tStoreType\tProductId\tNameIndex\tPrice\tProductType\tLimitPurchaseCount\tProductRefreshDurationType\tProductIndexes\nInAppPurchase\tGoogle\tnet\tN\t6\t0\t0\tNone\t5000\n");
        var store = new ServerStore(Path.Combine(_folder, "server.json"));
        _orders = new Orders(store, new GameTables(_folder), _clock);
        _activities = new ActivityService(store, _orders, new Post(_clock), _clock);
    }

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Each_step_is_mailed_once_and_the_next_month_begins_anew()
    {
        _clock.Now = new(2026, 2, 10, 23, 59, 0, TimeSpan.Zero);
        _activities.Count(_account, ActivitiesType.NiuDan, 49);
        Assert.Empty(_account.Letters);
        // 49 alone reach no step. 49 + 101 = 150 pass two at once, and each has its own letter;
        // the total is the last number in ActDetail.
        _activities.Count(_account, ActivitiesType.NiuDan, 101);
        Assert.Equal(2, _account.Letters.Count);
        Assert.Equal("1;1;150", Assert.Single(_activities.Tell(_account)).ActDetail);

        // One minute later it is 11 February and the activity is over. The 1000 counted then go
        // nowhere: March begins with 0 and brings no further letter.
        _clock.Now = _clock.Now.AddMinutes(1);
        Assert.Empty(_activities.Tell(_account));
        _activities.Count(_account, ActivitiesType.NiuDan, 1000);
        _clock.Now = new(2026, 3, 1, 0, 0, 0, TimeSpan.Zero);
        Assert.Equal("1;1;0", Assert.Single(_activities.Tell(_account)).ActDetail);
        Assert.Equal(2, _account.Letters.Count);
    }

    [Fact]
    public void A_day_counts_once_however_much_is_bought_on_it()
    {
        _clock.Now = new(2026, 2, 16, 12, 0, 0, TimeSpan.Zero);
        for (var i = 0; i < 5; i++) Buy();
        Assert.Equal("1", Assert.Single(_activities.Tell(_account)).ActDetail);
        // Noon on the 16th plus 13 hours is 01:00 on the 17th, a second day, which brings the
        // first letter.
        _clock.Now = _clock.Now.AddHours(13);
        Buy();
        Assert.Equal("2", Assert.Single(_activities.Tell(_account)).ActDetail);
        Assert.Single(_account.Letters);
    }

    [Theory]
    [InlineData(21, 0, true)]
    [InlineData(22, 0, false)]
    [InlineData(24, 3, true)]
    [InlineData(25, 3, false)]
    public void Nobody_is_greeted_with_what_can_not_be_finished(int day, int daysBefore, bool isGreeted)
    {
        // Buys on each of the days before and stops on the day itself without buying. For day 24
        // with 3 days before, that means purchases on the 21st, 22nd and 23rd. Days already bought
        // make up for a late date: 24 with 3 is as good as 21 with none, and 25 with 3 as bad as
        // 22.
        for (var i = daysBefore; i >= 0; i--)
        {
            _clock.Now = new(2026, 2, day - i, 20, 0, 0, TimeSpan.Zero);
            if (i > 0) Buy();
        }
        Assert.Equal(isGreeted, _activities.Greet(_account).Count == 1);
        // What is bought today has its place among the days.
        Buy();
        Assert.Equal(isGreeted, _activities.Greet(_account).Count == 1);
    }

    /// <summary>
    /// Nothing is said to _activities here: it has to learn of the purchase through the Orders and
    /// the account they share.
    /// </summary>
    void Buy()
    {
        var (_, order) = _orders.Open(_account, "net");
        _orders.Answer(_account, order!, pays: true);
    }
}
