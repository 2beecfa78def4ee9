/*
 * Makes the shop's pages and popups known to the navigation, fills in the shop's kinds of confirm
 * popup, and prepares the still scenes. Register and Prepare are separate steps that share no
 * state here.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Shop.Passes;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Shop.Wheel;

namespace Quellor.Game.Shop;

public static class ShopViews
{
    /// <summary>
    /// A new shop view needs its own line here, as PayWaitPopupController has for the popup that
    /// ShopScreens pushes.
    /// </summary>
    public static void Register()
    {
        ViewTemplates.Add<ShopPageController>();
        ViewTemplates.Add<BattleFailedPopupController>();
        ViewTemplates.Add<PayWaitPopupController>();
        ViewTemplates.Add<ParcelPopupController>();
        ViewTemplates.Add<SeasonPassPopupController>();
        ViewTemplates.Add<ActivityPopupController>();
        ViewTemplates.Add<ActivityNoticePopupController>();
        ViewTemplates.Add<EventBannerPopupController>();
        ViewTemplates.Add<SavingPotPopupController>();
        ViewTemplates.Add<VIPInfoPopupController>();
        ViewTemplates.Add<RoulettePopupController>();
        ViewTemplates.Add<RouletteProbInfoPopupController>();
        ViewTemplates.Add<GachaPageController>();
        ViewTemplates.Add<EquipmentProbabilityPopupController>();
        ViewTemplates.Add<CommonGachaResultPopupController>();
        // Assigned by key, so a later entry for the same type replaces this one. The hard map and
        // hot packages share one builder, while NoticeInAppPackage has its own.
        ConfirmPopupController.Areas[ConfirmType.PayTypeSelect] = PayTypeSelect.AsPopup;
        ConfirmPopupController.Areas[ConfirmType.NoticeInAppPackage] = PackageOffer.AsPopupBeforeHardMap;
        ConfirmPopupController.Areas[ConfirmType.NoticeInAppHardMapPackage] = PackageOffer.AsPopup;
        ConfirmPopupController.Areas[ConfirmType.NoticeInAppHotPackage] = PackageOffer.AsPopup;
    }

    public static void Prepare()
    {
        foreach (var scene in StillScene.All) scene.Prepare();
    }
}
