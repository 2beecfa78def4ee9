/*
 * Runs the shop against a whole game scene, with the screens and the order service replaced by the
 * two small fakes at the bottom. Both are bound in the constructor, before a test asks the scene
 * for the shop. The tests buy through ShopViewModel and then look at the other side of each sale:
 * purse, avatars, reports, unlock state and purchase counts. xUnit builds the class anew for each
 * test, so visits aren't shared, but the unlock state in ConfigHelper is static and has to be
 * reset by hand.
 */
using Quellor.Game.App.Settings;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop;
using Quellor.Game.Tests.Lobby;
using Quellor.Wire;

namespace Quellor.Game.Tests.Shop;

public sealed class AllShelvesTests : IDisposable
{
    readonly Visit _game = new();
    readonly Counter _counter = new();

    public AllShelvesTests()
    {
        _game.Scene.BindInstance<IShopScreens>(_counter);
        _game.Scene.BindInstance<IOrderService>(new Till());
    }

    public void Dispose()
    {
        _game.Dispose();
        // Disposing the visit doesn't reach this static state; without the reset, a RemoveAds
        // unlocked here would still be set in the next test.
        ConfigHelper.ResetGameSystemUnlockState();
    }

    /// <summary>Things that nobody keeps would vanish without a word.</summary>
    [Fact]
    public async Task Everything_on_sale_can_be_bought_and_arrives()
    {
        var (shop, purse) = (_game.Get<ShopViewModel>(), _game.Get<ItemViewModel>());
        // The tables that some bound owner answers for. An item from any other table would have
        // nobody to receive it, which the loop below checks for each item sold.
        var owners = _game.Scene.ResolveAll<IItemManageable>().Select(owner => owner.GetTableName()).ToHashSet();
        Assert.NotEmpty(shop.Products);
        // False sorts before true, so the trunks of outfits come last: buying one ends the sale of
        // its single outfits, which could then no longer be bought in this loop.
        foreach (var product in shop.Products.OrderBy(product => product.IsWardrobe).ThenBy(product => product.TableData.PurchaseType == PurchaseType.Currency))
        {
            var (row, name) = (product.TableData, product.GetName);
            // VariateCurrency adds a difference, so this brings each balance to exactly 50: one of
            // 120 gets -70. Earlier purchases then can't blur the sums below.
            foreach (var currency in purse.Currencies.Keys) purse.VariateCurrency(currency, 50 - purse.GetCurrencyAmount(currency));
            // Tops the paying currency up from 50 to the exact price: at 300 it gets 250. A right
            // charge therefore leaves 0, as checked at the end of the round.
            if (row.PurchaseType == PurchaseType.Currency) purse.VariateCurrency(row.CurrencyTypeForPurchase, row.Price - 50);

            Assert.True(await shop.PurchaseAsync(product), name);
            Assert.Equal(1, product.PurchaseCount);
            Assert.NotEmpty(product.Items);
            foreach (var item in product.Items)
            {
                Assert.Contains(TableExtension.GetTableNameByGlobalIndex(item.ItemGlobalIndex), owners);
                // Ids from 5000 to 5999 are read as currencies, and the balance must have grown
                // from 50 by the item's amount. The name stands on both sides of the comparison
                // only so that a failure tells which product it was.
                if (item.ItemGlobalIndex >= 5000 && item.ItemGlobalIndex < 6000) Assert.Equal((50 + item.ItemAmount, name), (purse.GetCurrencyAmount((CurrencyType)item.ItemGlobalIndex), name));
            }
            if (row.PurchaseType == PurchaseType.Currency) Assert.Equal(0, purse.GetCurrencyAmount(row.CurrencyTypeForPurchase));
        }
    }

    [Fact]
    public async Task A_trunk_of_outfits_reports_those_that_were_known_and_ends_their_sale()
    {
        var (shop, avatars) = (_game.Get<ShopViewModel>(), _game.Get<AvatarViewModel>());
        var trunk = shop.Products.First(product => product.IsWardrobe);
        avatars.VariateItem(trunk.Items.First());
        // Copied into an array before the purchase, because the trunk adds to what is unlocked.
        int[] before = [.. avatars.GetUnlockedAvatars()];

        Assert.True(await shop.PurchaseAsync(trunk));
        Assert.Equal(before, _game.Get<ShopRepository>().OutfitsToReport);
        Assert.Contains("by mail", Assert.Single(_counter.Told));
        foreach (var item in trunk.Items)
        {
            Assert.Contains(item.ItemGlobalIndex, avatars.OwnedAvatars);
            // Each outfit of the trunk also has a product of its own, found by its one item, and
            // that must be closed now.
            Assert.False(shop.Products.First(product => product.TableData.ShopType == ShopType.Avatar && product.Items.Single().ItemGlobalIndex == item.ItemGlobalIndex).CanPurchase);
        }
    }

    [Fact]
    public async Task Shelves_fill_up_with_their_period_and_what_is_bought_for_good_stays()
    {
        var shop = _game.Get<ShopViewModel>();
        var (gift, basket, quiet) = (Daily(RefreshDurationType.Daily), Daily(RefreshDurationType.Weekly), shop.GetShopDataByProductId("package_no_clips")!);
        foreach (var product in new[] { gift, basket, quiet })
        {
            Assert.True(await shop.PurchaseAsync(product));
            // A second purchase within the same period has to be refused, also for the one that is
            // bought for good.
            Assert.False(await shop.PurchaseAsync(product));
        }

        shop.Refresh(RefreshDurationType.Daily);
        Assert.Equal((true, false, false), (gift.CanPurchase, basket.CanPurchase, quiet.CanPurchase));
        shop.Refresh(RefreshDurationType.Weekly);
        Assert.True(basket.CanPurchase);

        // Forgets the unlocked systems first, so that the RemoveAds found after coming back can
        // only have been restored from what the visit kept.
        ConfigHelper.ResetGameSystemUnlockState();
        _game.ComeBack();
        Assert.True(ConfigHelper.UnlockedGameSystem[GameSystem.RemoveAds]);
        Assert.True(_game.Get<ShopViewModel>().GetShopDataByProductId("package_no_clips")!.IsOwned);

        ShopModel Daily(RefreshDurationType period) => shop.Products.First(product => product.TableData is { PurchaseType: PurchaseType.Free } row && row.ProductRefreshDurationType == period);
    }

    sealed class Counter : IShopScreens
    {
        public List<string> Told { get; } = [];

        public void Tell(string text) => Told.Add(text);

        public Task ShowGoodsAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits) => Task.CompletedTask;

        /// <summary>
        /// Shows no page and goes straight to the question whether it was paid, so Till's answer
        /// decides.
        /// </summary>
        public Task<ServiceStatusCode> PayAsync(string page, Func<Task<ServiceStatusCode>> ask) => ask();
    }

    /// <summary>Takes everybody's word for it.</summary>
    sealed class Till : IOrderService
    {
        /// <summary>
        /// Numbers the orders "0", "1", "2", so no two orders of one Till share an id.
        /// </summary>
        int _orders;

        public Task<OrderResponse> Purchase(OrderDto order) => Task.FromResult(new OrderResponse());

        public Task<ResponseBase> VerifyReceipt(OrderDto order) => Task.FromResult(ResponseBase.Ok());

        public Task<NewOrderResponse> NewOrder(OrderDto order) => Task.FromResult(new NewOrderResponse { GameOrderId = $"{_orders++}", XianZaiStr = "page" });

        /// <summary>
        /// This call and those below it aren't expected in these tests; one that strays here throws
        /// instead of passing on a made-up answer.
        /// </summary>
        public Task<ResponseBase> DuplicatePurchase(OrderDto order) => throw new NotSupportedException();

        public Task<ResponseBase> CreateShopProduct(ShopProductDto shopProduct) => throw new NotSupportedException();

        public Task<ResVIPInfo> CheckVIPCanBuy(string veskoId, string type) => throw new NotSupportedException();

        public Task<ResVIPInfo> GetVIPInfo(string veskoId) => throw new NotSupportedException();

        public Task<ResponseBase> FakeOrder(string veskoId, string productId) => throw new NotSupportedException();
    }
}
