using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.StatusBar;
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
    public static IReadOnlyList<string> Words { get; } = ["Shop", "Package", "PackagePopup", "StarterPackage", "SkipAd", "SavingPotSkipADay", "Gacha", "ReCharge", "Notice"];

    public void Execute(CommandLine line)
    {
        switch (line.Word)
        {
            case "Shop":
                var ware = Find(row => row.Index == line.Number(1));
                GMSettings.gmShop = true;
                shop.PurchaseAsync(ware).Forget();
                break;
            case "Package":
                var (bought, count) = (Find(row => row.ProductId == line.Text(1)), line.Number(2));
                bought.PurchaseCount = count;
                break;
            case "PackagePopup":
                Offer(Find(row => row.GlobalIndex == line.Number(1)));
                break;
            case "StarterPackage":
                container.TryResolve<StatusBarController>()?.SetStarterButtonVisible(true);
                break;
            case "SavingPotSkipADay":
                container.Resolve<SavingPotAndVIPController>().GMSkipADay(line.Text(1)).Forget();
                break;
            case "SkipAd":
                GMSettings.gmSkipAd = true;
                break;
            case "Notice":
                ShowNotice(line.Number(1, 0));
                break;
            case "Gacha":
                Celebrate(ActivitiesType.NiuDan, line.Number(1));
                break;
            case "ReCharge":
                Celebrate(ActivitiesType.LeiChong, line.Number(1));
                break;
        }
    }

    /// <param name="unseen">1 to 3: this one may come again. 0: the next one comes now.</param>
    void ShowNotice(int unseen)
    {
        switch (unseen)
        {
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

    static void Offer(ShopModel product)
    {
        ConfirmPopupController.Open(new(ConfirmType.NoticeInAppHotPackage, product.TableData));
    }

    ShopModel Find(Func<MasterData.Shop, bool> isMeant) => shop.Products.FirstOrDefault(product => isMeant(product.TableData)) ?? throw new KeyNotFoundException("The shop has no such product");
}
