/*
 * Tells the container how to build the shop's services. ShopViewModel resolves the use cases at
 * the moment it needs them.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Shop.Purchases;

namespace Quellor.Game.Shop;

/// <summary>What the shop consists of, beside its view models. Use cases are made anew for whoever asks.</summary>
public static class ShopStartup
{
    /// <summary>
    /// State that must outlast one call, such as the running-purchase flag or the orders taken,
    /// belongs in ShopViewModel or ShopRepository, since a transient use case is gone after its
    /// work. RestorePurchaseUseCase asks for PurchaseBaseUseCase by that type, so it needs a
    /// binding beside PurchaseUseCase.
    /// </summary>
    public static void AddShop(Container container) => container
        .BindSingle<IShopScreens>(_ => new ShopScreens())
        .BindSingle<IDrawButtons>(_ => new ArtifactDrawButtons())
        .BindSingle<OrderDelivery>()
        .BindSingle<ActivityNoticeController>()
        .BindTransient<ActivityUseCase>()
        .BindTransient<VipInfoUseCase>()
        .BindTransient<PurchaseHistoryListUseCase>()
        .BindTransient<RefreshPurchaseUseCase>()
        .BindTransient<PurchaseBaseUseCase>()
        .BindTransient<PurchaseUseCase>()
        .BindTransient<CashPurchaseUseCase>()
        .BindTransient<RestorePurchaseUseCase>();
}
