using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;

namespace Quellor.Game.Growth;

public static class GrowthViews
{
    public static void Register()
    {
        ViewTemplates.Add<CharacterSidePopupController>();
        ViewTemplates.Add<CharacterSkillSidePopupController>();
        ViewTemplates.Add<EquipmentSidePopupController>();
        ViewTemplates.Add<BuffPopupController>();
        ViewTemplates.Add<InventorySidePopupController>();
        ViewTemplates.Add<ObtainAvatarPopupController>();
        ConfirmPopupController.Areas[ConfirmType.LicenceInfo] = LicenceInfo.AsPopup;
        ConfirmPopupController.Areas[ConfirmType.SellItem] = SellItemOffer.AsPopup;
    }
}
