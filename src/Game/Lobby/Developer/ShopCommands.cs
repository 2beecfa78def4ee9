/*
 * Maps command words to purchases, package offers, test orders, notices and activity progress.
 * Find turns an index or product id into a product of the shop and throws if there is none, so the
 * commands built on it stop before they change anything. Calls to the server are started and not
 * awaited by the command; Execute returns before they are done.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.Player;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Server;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Offers;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Wares without their price, and the offers of packages.</summary>
sealed class ShopCommands(ShopViewModel shop, Container container)
{
    /// <summary>
    /// Arguments are read with CommandLine, which throws a FormatException when a needed one is
    /// missing. Only Notice does without: it takes 0 then.
    /// </summary>
    public Dictionary<string, Action<CommandLine>> All => new()
    {
        ["Shop"] = line =>
        {
            // Looked up before the flag is set, so an unknown index leaves gmShop as it was. Once
            // set, the flag stays on after the purchase.
            var ware = Find(row => row.Index == line.Number(1));
            GMSettings.gmShop = true;
            shop.PurchaseAsync(ware).Forget();
        },
        ["Package"] = line =>
        {
            // Product and count are both read before the assignment. "Package abc" without a count
            // throws, and PurchaseCount keeps its value.
            var (bought, count) = (Find(row => row.ProductId == line.Text(1)), line.Number(2));
            bought.PurchaseCount = count;
        },
        ["PackagePopup"] = line => ConfirmPopupController.Open(new(ConfirmType.NoticeInAppHotPackage, Find(row => row.GlobalIndex == line.Number(1)).TableData)),
        ["StarterPackage"] = _ => container.TryResolve<StatusBarController>()?.SetStarterButtonVisible(true),
        ["FakeOrder"] = line => FakeOrderAsync(line.Text(1)).Forget(),
        ["SavingPot"] = line => container.Resolve<SavingPotAndVIPController>().UpLoadSaveInfo(line.Number(1)),
        ["SavingPotSkipADay"] = line => container.Resolve<SavingPotAndVIPController>().GMSkipADay(line.Text(1)).Forget(),
        ["SkipAd"] = _ => GMSettings.gmSkipAd = true,
        ["Notice"] = line => ShowNotice(line.Number(1, 0)),
        ["Gacha"] = line => Celebrate(ActivitiesType.NiuDan, line.Number(1)),
        ["ReCharge"] = line => Celebrate(ActivitiesType.LeiChong, line.Number(1)),
    };

    /// <param name="unseen">1 to 3: this one may come again. 0: the next one comes now.</param>
    void ShowNotice(int unseen)
    {
        // Any other number does nothing.
        switch (unseen)
        {
            // TakeUnseen is asked for 0 only. If it has no notice left, no case matches and
            // nothing is shown.
            case 0 when container.Resolve<ActivityNoticeController>().TakeUnseen() is { } notice:
                OfferDesk.Tell(notice);
                break;
            case 1:
                ConfigHelper.Welcome1 = false;
                break;
            case 2:
                ConfigHelper.Welcome2 = false;
                break;
            case 3:
                ConfigHelper.Welcome3 = false;
                break;
        }
    }

    /// <summary>The server may have its own opinion of how far the player is.</summary>
    void Celebrate(ActivitiesType type, int progress) =>
        container.Resolve<IActivitiService>().UpActivitiProgress(container.Resolve<IAuthenticationRepository>().VeskoId, type, progress).Forget();

    async Task FakeOrderAsync(string productId)
    {
        // The order is made for the account that is signed in at this moment. If the call itself
        // throws, the orders aren't checked.
        var answer = await container.Resolve<IOrderService>().FakeOrder(container.Resolve<AccountViewModel>().AccountData.AccountID, productId);
        if (answer.StatusCode != ServiceStatusCode.Ok) Log.Error(nameof(DeveloperCommands), $"FakeOrder Failed {productId}: {answer.StatusCode}");
        // Runs after a refused order as well, which is only logged.
        await shop.CheckOrdersAsync();
    }

    /// <summary>
    /// The first match counts. Callers never get null and needn't check for it.
    /// </summary>
    ShopModel Find(Func<MasterData.Shop, bool> isMeant) => shop.Products.FirstOrDefault(product => isMeant(product.TableData)) ?? throw new KeyNotFoundException("The shop has no such product");
}
