/*
 * Marks a skill as learnt, takes the gear its row asks for, saves it, applies its passive effect
 * and reports it to tracking; whether there is enough gear is for the caller to check.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Skills;

/// <summary>Learns a skill by giving up gear.</summary>
public sealed class CharacterSkillObtainUseCase(
    CharacterSkillRepository repository, ICharacterAbilityManager character, EquipmentViewModel equipments, ITrackingManageable tracking) : IUseCase
{
    public void Execute(CharacterSkillModel skill)
    {
        var row = skill.CharacterSkillTableData;
        skill.IsGet = true;
        equipments.VariateItem(new ObtainEquipmentItemBase(
            row.EquipmentIndexForGetSkill, -row.EquipmentAmountForGetSkill, EquipmentBehaviourType.ConsumeToObtainSkill));
        // The record copies IsGet from the skill, so the flag has to be set before this line.
        repository.Update(new CharacterSkillDto(skill.SkillIndex, skill.EffectLevel, skill.IsGet));
        skill.ApplyPassive(character);
        tracking.AddBehaviourValue(TrackingType.GetCharacterSkill, skill, 1);
    }
}
