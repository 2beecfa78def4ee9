/*
 * Checks what Tailor pays in coins for outfits that came in a package although the player had
 * them. Orders supplies the proof of purchase, Tailor.Pay compares the claimed outfits with it,
 * and the coins come in a letter. The package "trunk" holds 9003, 9004 and 9005, while "net" holds
 * no outfit.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Tests.Market;

public sealed class TailorTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tailor").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Outfits_bought_twice_are_paid_once_for_each_package()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "tables"));
        File.WriteAllText(Path.Combine(_folder, "tables", "Shop.tsv"),
            "PurchaseType\tStoreType\tProductId\tNameIndex\tPrice\tProductType\tLimitPurchaseCount\tProductRefreshDurationType\tProductIndexes\n" +
            "InAppPurchase\tGoogle\ttrunk\tN\t30\t0\t1\tNone\t9003|9004|9005\nInAppPurchase\tGoogle\tnet\tN\t6\t0\t0\tNone\t5000\n");
        var (clock, store, buyer) = (new Clock(), new ServerStore(Path.Combine(_folder, "server.json")), new Account { VeskoId = "a", Username = "a", Nickname = "a" });
        var orders = new Orders(store, new GameTables(_folder), clock);
        var tailor = new Tailor(store, orders, new Post(clock));

        // Nobody who hasn't bought it.
        orders.Open(buyer, "trunk");
        orders.Give(buyer, "net");
        Assert.Equal(ServiceStatusCode.NoOrder, tailor.Pay(buyer, [9003]).StatusCode);

        orders.Close(buyer, orders.Give(buyer, "trunk"));
        Assert.Equal(ServiceStatusCode.Ok, tailor.Pay(buyer, [9001, 9003, 9003, 9005]).StatusCode);
        // 9001 isn't in the package and 9003 counts once, which leaves 9003 and 9005: two outfits,
        // in one letter.
        Assert.Equal(2 * Tailor.CoinsForOne, Assert.Single(Assert.Single(buyer.Letters).RewardItems!).Amount);
        Assert.Equal(ServiceStatusCode.NoOrder, tailor.Pay(buyer, [9003]).StatusCode);
    }
}
