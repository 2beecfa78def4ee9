/*
 * Makes the popups and pages of growth known to the view system. Register has to run before any of
 * them is opened, and Prepare passes on to the night sky view, apart from registration so that it
 * can be called at another time.
 */
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations.Enhancing;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.Growth.Constellations.Sky;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;

namespace Quellor.Game.Growth;

public static class GrowthViews
{
    public static void Register()
    {
        // Each controller is registered by its type, so a new growth view needs a line here as
        // well.
        ViewTemplates.Add<CharacterSidePopupController>();
        ViewTemplates.Add<CharacterSkillSidePopupController>();
        ViewTemplates.Add<EquipmentSidePopupController>();
        ViewTemplates.Add<BuffPopupController>();
        ViewTemplates.Add<InventorySidePopupController>();
        ViewTemplates.Add<ConstellationPageController>();
        ViewTemplates.Add<ConstellationJewelryPopupController>();
        ViewTemplates.Add<ConstellationJewelryProbInfoPopupController>();
        ViewTemplates.Add<ConstellationJewelryEnhancePopupController>();
        ViewTemplates.Add<PurchaseItemPopup>();
        ViewTemplates.Add<ObtainAvatarPopupController>();
        // Confirm popups are not templates of their own: the confirm type selects what is shown
        // inside the common popup. InventorySidePopupController asks with SellItem.
        ConfirmPopupController.Areas[ConfirmType.LicenceInfo] = LicenceInfo.AsPopup;
        ConfirmPopupController.Areas[ConfirmType.SellItem] = SellItemOffer.AsPopup;
    }

    public static void Prepare() => NightSkyView.Prepare();
}
