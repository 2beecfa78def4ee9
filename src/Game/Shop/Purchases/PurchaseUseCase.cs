/*
 * Decides whether a product may be bought, takes its price and passes it to DealDuiHuanAsync.
 * Purchases for money go to CashPurchaseUseCase instead, whose result is returned as it is.
 * ShopViewModel.PurchaseAsync calls Execute and lets one purchase run at a time.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Shop.Purchases;

/// <summary>Takes what a product costs, and hands it over.</summary>
public sealed class PurchaseUseCase(
    ShopViewModel shop, ShopRepository repository, GetItemUseCase getItemUseCase, AvatarViewModel avatars, IShopScreens screens,
    ICurrencyManageable purse, AdsManager ads, CashPurchaseUseCase cashPurchase) : PurchaseBaseUseCase(shop, repository, getItemUseCase, avatars, screens)
{
    readonly ShopViewModel _shop = shop;

    public async Task<bool> Execute(ShopModel product)
    {
        if (!product.CanPurchase) return Refuse(product.Expired ? "DESC_MARKET_GONE" : product.IsOwned ? "DESC_MARKET_OWNED" : "DESC_MARKET_SOLD_OUT");
        // A case whose guard fails leaves the switch, so a successful payment or a watched ad goes
        // on to the hand-over below, as does a type without a case. The free-purchase setting must
        // stay first, before anything is charged.
        switch (product.TableData.PurchaseType)
        {
            case PurchaseType.Currency or PurchaseType.InAppPurchase when GMSettings.TakeFreePurchase(): break;
            case PurchaseType.Currency when !TryPay(product.TableData): return false;
            case PurchaseType.Ads when !await ads.ShowAsync(ClipOf(product)): return false;
            case PurchaseType.InAppPurchase: return await cashPurchase.Execute(product);
        }
        // Not awaited: the save is written before the call returns, and only the popups are still
        // to come.
        DealDuiHuanAsync(product).Forget();
        return true;
    }

    bool TryPay(MasterData.Shop row)
    {
        if (!purse.EnoughCurrency(row.CurrencyTypeForPurchase, row.Price))
        {
            Screens.Tell(ItemHelper.GetLocalizedLackDescription(row.CurrencyTypeForPurchase));
            return false;
        }
        purse.VariateCurrency(row.CurrencyTypeForPurchase, -row.Price);
        return true;
    }

    /// <summary>
    /// Compares instances, so the product must come from Products; the first ad product there gets
    /// the 1000 clip, others the 2000 one.
    /// </summary>
    AdsType ClipOf(ShopModel product) =>
        product == _shop.Products.First(other => other.TableData.PurchaseType == PurchaseType.Ads) ? AdsType.rv_reward_shop_freeVC_1000 : AdsType.rv_reward_shop_freeVC_2000;

    bool Refuse(string term)
    {
        Screens.Tell(LocalizeHelper.FromDescription(term));
        return false;
    }
}
