using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Navigation;

namespace Quellor.Game.Growth;

public static class GrowthViews
{
    public static void Register()
    {
        ViewTemplates.Add<CharacterSidePopupController>();
        ViewTemplates.Add<CharacterSkillSidePopupController>();
        ViewTemplates.Add<EquipmentSidePopupController>();
        ViewTemplates.Add<BuffPopupController>();
    }
}
