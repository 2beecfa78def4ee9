/*
 * Puts the percentage of a learnt passive skill into the character's abilities, under a key made
 * from the skill's index, by which it can be asked for again.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Skills;

/// <summary>Skills that are never cast but raise a stat, always by a percentage.</summary>
static class PassiveSkill
{
    public static string KeyOf(CharacterSkillModel skill) => string.Format(ItemDefines.PassiveSkillAllocatorFormat, skill.SkillIndex);

    public static void ApplyPassive(this CharacterSkillModel skill, ICharacterAbilityManager character)
    {
        var row = skill.CharacterSkillTableData;
        // Callers may pass a skill of either kind, learnt or not.
        if (!row.IsPassiveSkill || !skill.IsGet) return;
        // The value is worked out from EffectLevel at the time of the call.
        character.GetAbilities().SetStaticAbilityValue(
            KeyOf(skill), new AbilityData(row.RefAbilityType, CharacterSkillModel.GetRefValue(row, skill.EffectLevel), AbilityRefType.Percent));
    }
}
