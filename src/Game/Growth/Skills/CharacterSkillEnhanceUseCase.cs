/*
 * Raises a skill by one level: it takes the gear, saves the new level, reports it to tracking and
 * applies the passive effect, without checking first whether there is enough gear.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Skills;

/// <summary>A level for one piece of gear.</summary>
public sealed class CharacterSkillEnhanceUseCase(
    CharacterSkillRepository repository, ICharacterAbilityManager character, EquipmentViewModel equipments, ITrackingManageable tracking) : IUseCase
{
    public void Execute(CharacterSkillModel skill)
    {
        // Must come before Level++, because GetGIdForEnhanceSkill picks the gear by the present
        // level; afterwards the price could come from the next band.
        equipments.VariateItem(new ObtainEquipmentItemBase(
            skill.GetGIdForEnhanceSkill, -Constants.AMOUNT_FOR_CHARACTER_SKILL_LEVEL_UP, EquipmentBehaviourType.ConsumeToEnhanceSkill));
        skill.Level++;
        repository.Update(new CharacterSkillDto(skill.SkillIndex, skill.EffectLevel, skill.IsGet));
        tracking.AddBehaviourValue(TrackingType.EnhanceCharacterSkill, skill, 1);
        skill.ApplyPassive(character);
    }
}
