/*
 * Works out the strength of a skill's hit and packs it, with its particles and the number shown,
 * into one message for the fight. CreateAttackMessage starts from GetSkillValue, which builds on
 * GetRefValue, and sends only attacks through the damage formula. The caller publishes the
 * message.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Growth.Skills;

/// <summary>What a hit does and how it looks.</summary>
public partial class CharacterSkillModel
{
    public static AttackMessage CreateAttackMessage(
        UnitType owner, UnitType target, CharacterSkillModel skill, bool isActiveTime, AbilityManager abilities, bool isBossFish)
    {
        var row = skill.CharacterSkillTableData;
        var damage = GetSkillValue(abilities, row, skill.Level);
        // Any type other than BasicAttack and Normal keeps this heal effect and its plain value,
        // with no critical hits or damage bonus.
        var effect = EffectValueType.PlayerHeal;
        if (row.SkillType is SkillType.BasicAttack or SkillType.Normal)
        {
            // The formula changes damage by reference and returns the kind of hit, so the skill
            // bonus below multiplies a value that already includes it.
            effect = AsSkillEffect(FormulaHelper.CalculateDamageEffectValue(ref damage, abilities, isBossFish, true, true, true));
            var bonus = abilities[AbilityType.FinallySkillDamagePercent];
            if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", $"스킬 피해량(FinallySkillDamagePercent): {bonus}");
            damage += damage * FormulaHelper.PercentLerp01Unclamped(bonus);
        }

        // The conversion cuts off the fraction, so 99.9 becomes 99; the message and the number
        // shown share this amount.
        var amount = new BigInteger(damage);
        return new AttackMessage(
            owner, target, row.SkillType, amount, row.Attribute, new FightingEffectData(amount.ToShortString(), effect, true),
            new SkillVfxMessage(
                owner, target, HitParticle(row, isActiveTime), row.EffectParticleAttachTarget, row.EffectParticleAttachBone,
                false, row.GlobalIndex, 0, skill.GetStateDuration(), row.State, false),
            new SkillVfxMessage(
                owner, target, isActiveTime ? row.PersistParticleIndex : "", row.PersistParticleAttachTarget, row.PersistParticleAttachBone,
                false, row.GlobalIndex, row.State == UnitStateType.None ? skill.GetDuration() : skill.GetStateDuration(), 0, UnitStateType.None, true));
    }

    /// <summary>The strength of a skill at a level: an amount of its own or a share of one of the fighter's stats.</summary>
    public static double GetSkillValue(AbilityManager abilities, CharacterSkill row, int level)
    {
        var value = GetRefValue(row, level);
        if (row.AbilityRefValueType == AbilityRefType.Number) return value;

        var stat = row.RefAbilityType == AbilityType.Health ? FormulaHelper.CalculateHealthValue(abilities) : abilities[row.RefAbilityType];
        // The value is a share of BASE_VALUE_FOR_PERCENT: if it is half of that base, a stat of
        // 200 gives 100.
        return (double)stat * value / Constants.BASE_VALUE_FOR_PERCENT;
    }

    /// <summary>
    /// Level 1 gives the default alone; with a default of 100 and 20 per level, level 3 gives 140.
    /// The cast makes the product a long before it can grow too large.
    /// </summary>
    public static long GetRefValue(CharacterSkill row, int level) => row.DefaultRefAbility + (long)row.AdditionalRefValuePerLevel * (level - 1);

    /// <summary>
    /// FirstSkipTick shows on all hits but the first, Tick on all of them, and any other type on
    /// the first only. An empty name stands for no particle.
    /// </summary>
    static string HitParticle(CharacterSkill row, bool isActiveTime)
    {
        var shows = isActiveTime
            ? row.EffectParticleSpawnType != SkillParticleSpawnType.FirstSkipTick
            : row.EffectParticleSpawnType is SkillParticleSpawnType.Tick or SkillParticleSpawnType.FirstSkipTick;
        return shows ? row.EffectParticleIndex : "";
    }

    static EffectValueType AsSkillEffect(EffectValueType effect) => effect switch
    {
        EffectValueType.FishDamage => EffectValueType.SkillFishDamage,
        EffectValueType.CriticalDamage => EffectValueType.SkillFishCriticalDamage,
        EffectValueType.TransCriticalDamage => EffectValueType.SkillFishTransCriticalDamage,
        EffectValueType.TransCriticalX2Damage => EffectValueType.SkillTransCriticalX2Damage,
        EffectValueType.TransCriticalX3Damage => EffectValueType.SkillTransCriticalX3Damage,
        _ => effect,
    };
}
