/*
 * Buys for real money through a test server and its payment page, and follows the goods into a
 * save. Counter plays the player, with the service clients and the browser; Cash and Delivery wire
 * the purchase classes around it and around the SavedGame. They build new objects at each call, so
 * only the save, the static state and the server remember anything from one step to the next. That
 * lets a test kill the game between payment, delivery, saving and the report to the server, and
 * then check that goods came exactly once.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Server.Clients;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Save;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Shop;

/// <summary>Orders of a real server, paid on its real page, delivered into a real save, with the game dying at each step.</summary>
public sealed class OrderDeliveryTests : IDisposable
{
    const string Bucket = "coins_0300", Quiet = "package_no_clips";
    /// <summary>
    /// What one Bucket brings; the tests count deliveries in multiples of it.
    /// </summary>
    const double BucketCoins = 3300;

    /// <summary>What is bought for the whole game outlives a visit.</summary>
    public void Dispose() => ConfigHelper.ResetGameSystemUnlockState();

    [Fact]
    public void A_paid_order_arrives_once_wherever_the_game_dies() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var counter = new Counter(device);

        // Opened, not paid: nothing comes.
        counter.Answer = null;
        // The page stays open, so the question that follows finds no payment and the purchase ends
        // with false.
        Assert.False(await BuyAsync(counter, game, Bucket));
        await ComeBackAsync(counter, game);
        Assert.Equal(0, Coins(game));

        // Paid, but the game dies before it hears of it.
        await counter.AnswerPageAsync("pay");
        // The browser has paid behind the game's back; only the check for open orders on return
        // can find that.
        await ComeBackAsync(counter, game);
        Assert.Equal(BucketCoins, Coins(game));

        // It dies before the save: all of that is gone, and comes again.
        Die(game);
        // The save never saw the delivery, so neither coins nor any note of the order are left.
        // That is why the next return may deliver it again.
        Assert.Equal(0, Coins(game));
        await ComeBackAsync(counter, game);
        Assert.Equal(BucketCoins, Coins(game));

        // Saved, but the server wasn't told: it still names the order.
        game.Restart();
        // The server goes on naming an order until it is told of the delivery, so the save itself
        // has to know that this one has been handed out.
        Assert.Single((await counter.Accounts.CheckOrderState("")).OrderId!);
        await ComeBackAsync(counter, game);
        Assert.Equal(BucketCoins, Coins(game));

        // Told at last.
        BundleHelper.Initialize();
        // From here on, with BundleHelper initialized, the report gets through: deliveredOrders
        // empties once the server has been told, which the loop below waits for frame by frame.
        await ComeBackAsync(counter, game);
        while (game.Bundle<ShopBundle>().deliveredOrders.Count > 0) await Frame.Next();
        // Now neither side holds the order any more, and forgetting it in the save must not bring
        // the coins again.
        Assert.Empty((await counter.Accounts.CheckOrderState("")).OrderId!);
        Assert.Equal(BucketCoins, Coins(game));

        // And without any accident.
        counter.Answer = "pay";
        Assert.True(await BuyAsync(counter, game, Bucket));
        while (game.Bundle<ShopBundle>().deliveredOrders.Count > 0) await Frame.Next();
        await ComeBackAsync(counter, game);
        // One delivery from the order with all the accidents and one from the plain purchase: 2
        // times 3300 makes 6600.
        Assert.Equal(2 * BucketCoins, Coins(game));
    });

    [Fact]
    public void What_is_owned_for_good_comes_back_to_a_save_that_has_lost_it() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var counter = new Counter(device);
        Assert.True(await BuyAsync(counter, game, Quiet));

        Die(game);
        // Should the page be opened after all, this text would be posted to it as the answer. The
        // purchase has to succeed by restoring what the server knows to be owned.
        counter.Answer = "nobody may be asked to pay again";
        Assert.True(await BuyAsync(counter, game, Quiet));
        // One, not two: the first count was lost with the save, and the restored purchase is
        // counted like a new one.
        Assert.Equal(1, game.Bundle<ShopBundle>().GetBundleData(Row(Quiet).GlobalIndex)!.purchaseCount);
    });

    [Fact]
    public void The_tailor_pays_for_outfits_that_came_twice() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var counter = new Counter(device);
        BundleHelper.Initialize();
        // Stands for outfits that were already known when they came; the report goes along with
        // the order bought next.
        game.Bundle<ShopBundle>().outfitsToReport = [9003, 9005];
        Assert.True(await BuyAsync(counter, game, "package_outfits"));
        while (game.Bundle<ShopBundle>().deliveredOrders.Count > 0) await Frame.Next();

        // Cleared once reported, so the same outfits can't be paid for twice.
        Assert.Empty(game.Bundle<ShopBundle>().outfitsToReport);
        var letters = await new MailboxServiceClient(device.Client.CreateSignedInPipe()).SearchValid(0, 20);
        // Both outfits are settled in one letter with one reward of 1000.
        Assert.Contains(letters.Data!, letter => letter.Subject == "NAME_MAIL_OUTFITS_TWICE" && letter.RewardItems!.Single().Amount == 1000);
    });

    [Fact]
    public void A_refused_or_unknown_product_is_told_and_takes_nothing() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var counter = new Counter(device) { Answer = "no" };

        Assert.False(await BuyAsync(counter, game, Bucket));
        // Single also proves that a refusal is told once, not by several classes on the way.
        Assert.Equal("Called off. Nothing was changed.", counter.Told.Single());

        // Made by hand because this id is in no table, so BuyAsync couldn't look it up. The model
        // goes straight to Execute, as if the game still showed a product that the server has
        // dropped.
        var unknown = new Quellor.Game.MasterData.Shop(Cells.None) { ProductId = "coins_of_yesterday", ProductIndexes = [(int)CurrencyType.VeskoCoin], ProductAmounts = [1] };
        Assert.False(await Cash(counter, game).Execute(new ShopModel(unknown, 0, false)));
        Assert.Equal("This isn't on the shelf any more. Nothing was taken.", counter.Told[1]);
        Assert.Equal(0, Coins(game));
    });

    static Quellor.Game.MasterData.Shop Row(string id) => Quellor.Game.MasterData.Shop.Manager.GetItemByProductId(id);

    /// <summary>
    /// Takes the purchase count from the save each time, so a model built after a death shows what
    /// the save still knows. The row must exist in the ShopBundle.
    /// </summary>
    static ShopModel Product(SavedGame game, string id) => new(Row(id), game.Bundle<ShopBundle>().GetBundleData(Row(id).GlobalIndex)!.purchaseCount, false);

    static Task<bool> BuyAsync(Counter counter, SavedGame game, string id) => Cash(counter, game).Execute(Product(game, id));

    static CashPurchaseUseCase Cash(Counter counter, SavedGame game)
    {
        var (delivery, grant) = Delivery(counter, game);
        // Delivery and restore get the same grant, so goods go into the save the same way on both
        // paths.
        return new(counter.Orders, counter.Device.Account, delivery, new RestorePurchaseUseCase(counter.Orders, counter.Device.Account, grant, counter.Device.Notices), counter, counter.Device.Notices);
    }

    /// <summary>
    /// What a starting game does: asks for open orders and turns each product id into a model when
    /// it is needed.
    /// </summary>
    static Task ComeBackAsync(Counter counter, SavedGame game) => Delivery(counter, game).Delivery.DeliverAllAsync(id => Product(game, id));

    static (OrderDelivery Delivery, PurchaseBaseUseCase Grant) Delivery(Counter counter, SavedGame game)
    {
        var repository = game.Repository<ShopRepository>();
        // Purse is the only owner of items in this container, so currency is all that can be
        // received here.
        var grant = new PurchaseBaseUseCase(new ShopViewModel(), repository, new GetItemUseCase(new Container().BindInstance<IItemManageable>(new Purse())), new AvatarViewModel(), counter);
        return (new OrderDelivery(repository, counter.Orders, counter.Accounts, counter.Device.Account, grant), grant);
    }

    static double Coins(SavedGame game) => game.Bundle<CurrencyBundle>().Load(CurrencyType.VeskoCoin)!.amountValue;

    /// <summary>What wasn't saved is gone.</summary>
    static void Die(SavedGame game)
    {
        // Restart alone keeps what was delivered, as the first test uses it for a saved game.
        // Clearing the bundles in memory beforehand is what loses the unsaved part.
        ManagedBundleSystem.Default.Clear();
        ConfigHelper.ResetGameSystemUnlockState();
        game.Restart();
    }

    /// <summary>The player with their browser.</summary>
    sealed class Counter(TestDevice device) : IShopScreens
    {
        /// <summary>
        /// Remembered after PayAsync has returned, so that a test can still answer a page that was
        /// left open.
        /// </summary>
        string _page = "";

        public TestDevice Device => device;
        public IOrderService Orders { get; } = new OrderServiceClient(device.Client.CreateSignedInPipe());
        public IAccountService Accounts { get; } = new AccountServiceClient(device.Client.CreateSignedInPipe());

        /// <summary>What the player presses on the payment page; nothing to leave it open.</summary>
        public string? Answer { get; set; } = "pay";
        public List<string> Told { get; } = [];

        public void Tell(string text) => Told.Add(text);

        public Task ShowGoodsAsync(IReadOnlyList<ItemBase> items, IReadOnlyList<CharacterAvatar> outfits) => Task.CompletedTask;

        public async Task<ServiceStatusCode> PayAsync(string page, Func<Task<ServiceStatusCode>> ask)
        {
            // Has to be set before the answer, which is posted to this address.
            _page = page;
            if (Answer is not null) await AnswerPageAsync(Answer);
            // Asked only after the player has pressed something, or nothing; the result is the
            // server's word, not the button's.
            return await ask();
        }

        public async Task AnswerPageAsync(string answer)
        {
            using var browser = new HttpClient();
            using var said = await browser.PostAsync($"{_page}?lang=en&answer={answer}", null);
            // A broken page throws here; otherwise it would look like a player who hasn't paid.
            said.EnsureSuccessStatusCode();
        }
    }

    sealed class Purse : IItemManageable
    {
        public TableName GetTableName() => TableName.Currency;

        /// <summary>
        /// Writes into the default bundle system, the one that Die clears, and adds to the amount
        /// instead of replacing it. The currency must already have an entry in the bundle.
        /// </summary>
        public void VariateItem(ItemBase item) =>
            ManagedBundleSystem.Default.GetBundle<CurrencyBundle>()!.Load((CurrencyType)item.ItemGlobalIndex)!.amountValue += item.ItemAmount;
    }
}
