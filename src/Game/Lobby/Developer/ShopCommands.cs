using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Offers;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Wares without their price, and the offers of packages.</summary>
sealed class ShopCommands(ShopViewModel shop)
{
    public static IReadOnlyList<string> Words { get; } = ["Shop", "Package", "PackagePopup", "StarterPackage", "SkipAd"];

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
                Offer(Find(row => row.ProductId == PackageOffer.StarterPackage));
                break;
            case "SkipAd":
                GMSettings.gmSkipAd = true;
                break;
        }
    }

    static void Offer(ShopModel product)
    {
        ConfirmPopupController.Open(new(ConfirmType.NoticeInAppHotPackage, product.TableData));
    }

    ShopModel Find(Func<MasterData.Shop, bool> isMeant) => shop.Products.FirstOrDefault(product => isMeant(product.TableData)) ?? throw new KeyNotFoundException("The shop has no such product");
}
