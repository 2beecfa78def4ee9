/*
 * Checks that a product named by the server is granted once, whether it comes from a redeemed
 * code, from an open order or from a bare product list. The account service is scripted: a code is
 * answered with a transaction that names a shop row, and CheckOrderState answers with the shared
 * _open, or fails while _isCutOff is set. The tests change these fields between calls, and the
 * scripts read them anew at each call.
 */
using Grpc.Core;
using Quellor.Game.Account;
using Quellor.Game.Shop;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tests.Server;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Game.Tests.Shop;

/// <summary>Another server may name products without keeping orders for them.</summary>
public sealed class GiftsWithoutOrdersTests : IDisposable
{
    /// <summary>
    /// Bucket is the row as the transaction names it, BucketId the same product as an order names
    /// it; the tests need both to mean one thing.
    /// </summary>
    const int Bucket = 9;
    const string BucketId = "coins_0300";
    const double BucketCoins = 3300;

    readonly Visit _game = new();
    readonly ResOrderID _open = new();
    bool _isCutOff;
    string _transaction = $"payshop{Bucket}";

    public GiftsWithoutOrdersTests() => _game.Scene
        .BindInstance<IShopScreens>(new SilentMarket())
        .BindInstance(Scripted<IOrderService>.With(new() { ["VerifyReceipt"] = _ => Task.FromResult(ResponseBase.Fail(ServiceStatusCode.Unknown)) }))
        .BindInstance(Scripted<IAccountService>.With(new()
        {
            ["ReqDuiHuanMa"] = _ => Task.FromResult(new OrderResponse { TransactionId = _transaction, StatusCode = ServiceStatusCode.Unknown }),
            ["CheckOrderState"] = _ => _isCutOff ? Task.FromException<ResOrderID>(new RpcException(Status.DefaultCancelled)) : Task.FromResult(_open),
        }));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_code_whose_answer_names_a_row_of_the_shop_brings_it_once()
    {
        var before = _game.Coins;
        Redeem("KELP");
        Redeem("KELP"); // the same answer, sent twice
        Assert.Equal(before + BucketCoins, _game.Coins);
        Redeem("FOAM");
        Assert.Equal(before + 2 * BucketCoins, _game.Coins);

        // No row answers to this number: the code is still accepted, but the coins stay as they
        // are.
        _transaction = "payshop9999";
        Redeem("SALT");
        Assert.Equal(before + 2 * BucketCoins, _game.Coins);
    }

    [Fact]
    public void An_order_that_follows_isnt_paid_a_second_time()
    {
        var before = _game.Coins;
        (_open.OrderId, _open.Product) = (["order"], [BucketId]);
        // The code and the open order name the same product, and together they bring 3300 coins,
        // not 6600.
        Redeem("KELP");
        Assert.Equal(before + BucketCoins, _game.Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_gift_waits_until_the_server_has_said_whether_an_order_follows(bool keepsOrder)
    {
        var before = _game.Coins;
        if (keepsOrder) (_open.OrderId, _open.Product) = (["order"], [BucketId]);
        // Redeeming works, but the question about open orders fails, so it isn't known yet whether
        // an order will bring the same product.
        _isCutOff = true;
        Redeem("KELP");
        _isCutOff = false;
        _game.Get<ShopViewModel>().CheckOrdersAsync();
        // The first check after the connection is back settles the gift; this one must add
        // nothing.
        _game.Get<ShopViewModel>().CheckOrdersAsync();
        Assert.Equal(before + BucketCoins, _game.Coins);
    }

    [Fact]
    public void Products_without_orders_arrive()
    {
        var before = _game.Coins;
        // An unknown id comes first to show that it doesn't keep the known one behind it from
        // arriving.
        _open.Product = ["a thing of another shop", BucketId];
        _game.Get<ShopViewModel>().CheckOrdersAsync();
        Assert.Equal(before + BucketCoins, _game.Coins);
    }

    void Redeem(string code) => Assert.Equal("", _game.Get<RedeemGiftCodeUseCase>().Execute(code).Result);
}
