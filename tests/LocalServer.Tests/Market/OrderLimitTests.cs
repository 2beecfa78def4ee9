/*
 * Checks how often Orders sells a product and what it makes of repeated answers about a payment.
 * Shelf writes a shop table with the single product "net" and builds Orders on it. An order is
 * opened, answered with paid or not, and closed on delivery; the clock then moves on to see
 * whether the product is on sale again.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Tests.Market;

public sealed class OrderLimitTests : IDisposable
{
    /// <summary>A Wednesday.</summary>
    static readonly DateTimeOffset Start = new(2026, 3, 4, 23, 0, 0, TimeSpan.Zero);

    readonly string _folder = Directory.CreateTempSubdirectory("orders").FullName;
    readonly Clock _clock = new() { Now = Start };
    readonly Account _account = new() { VeskoId = "a", Username = "a", Nickname = "a" };

    public void Dispose() => Directory.Delete(_folder, true);

    /// <summary>
    /// The hours count from Wednesday, 23:00, and lie just before or behind the end of the period.
    /// A day ends after 1 hour, the week after 4 days and 1 hour, on Monday at 00:00, and the month
    /// after 27 days and 1 hour, on 1 April.
    /// </summary>
    [Theory]
    [InlineData("Daily", 0, 0.9, false)]
    [InlineData("Daily", 0, 1.1, true)]
    [InlineData("Weekly", 0, 24 * 4 + 0.9, false)]
    [InlineData("Weekly", 0, 24 * 4 + 1.1, true)]
    [InlineData("Monthly", 0, 24 * 27 + 0.9, false)]
    [InlineData("Monthly", 0, 24 * 27 + 1.1, true)]
    [InlineData("None", 0, 24 * 4000, false)]
    [InlineData("None", 1, 24 * 4000, false)]
    public void A_limit_holds_until_its_period_ends(string period, int productType, double hours, bool isOnSaleAgain)
    {
        var orders = Shelf(period, productType);
        _clock.Now = Start;
        var (_, first) = orders.Open(_account, "net");
        // An open order doesn't use up the limit yet, so a second one can be opened before the
        // first is paid.
        var (_, second) = orders.Open(_account, "net");
        orders.Answer(_account, first!, pays: true);

        // The page that was open as well can't be paid any more.
        orders.Answer(_account, second!, pays: true);
        Assert.Equal(OrderState.Cancelled, second!.State);
        Assert.NotEqual(ServiceStatusCode.Ok, orders.Open(_account, "net").Status);

        // Delivered orders count like those under way.
        orders.Close(_account, first!);
        _clock.Now = Start.AddHours(hours);
        Assert.Equal(isOnSaleAgain, orders.Open(_account, "net").Status == ServiceStatusCode.Ok);
    }

    [Fact]
    public void What_a_payment_brings_besides_is_told_once()
    {
        var orders = Shelf("None", 0);
        var paid = new List<string>();
        orders.Paid += (_, product) => paid.Add(product.Id);
        var (_, order) = orders.Open(_account, "net");
        // The same answer may come several times, but Paid is raised only for the first, and a
        // late refusal doesn't undo the payment.
        for (var i = 0; i < 3; i++) orders.Answer(_account, order!, pays: true);
        orders.Answer(_account, order!, pays: false);
        Assert.Equal(["net"], paid);
        Assert.Equal(OrderState.Paid, order!.State);
    }

    Orders Shelf(string period, int productType)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "tables"));
        // Type 0 gets a limit of 1 and type 1 a limit of 0. The last case of the theory shows that
        // type 1 is sold only once even so.
        File.WriteAllText(Path.Combine(_folder, "tables", "Shop.tsv"),
            $"PurchaseType\tStoreType\tProductId\tNameIndex\tPrice\tProductType\tLimitPurchaseCount\tProductRefreshDurationType\tProductIndexes\nInAppPurchase\tGoogle\tnet\tNAME\t6\t{productType}\t{1 - productType}\t{period}\t5000\n");
        return new Orders(new ServerStore(Path.Combine(_folder, "server.json")), new GameTables(_folder), _clock);
    }
}
