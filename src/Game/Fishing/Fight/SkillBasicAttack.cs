/*
 * Turns the striker's attack stats into one blow and sends it off as an AttackMessage. It touches
 * no health itself: FightingLogic receives the message, lets the target's states alter it and
 * applies what is left. The cooldown comes from attack speed alone.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Fishing.Fight;

/// <summary>The blow that every fighter strikes again and again, as fast as it can.</summary>
public sealed class SkillBasicAttack(bool isGet, int level, CharacterSkill row) : CharacterSkillModel(isGet, level, row)
{
    /// <summary>
    /// The row's own cooldown and firstTime play no part, so the first blow waits as long as the
    /// later ones.
    /// </summary>
    public override float GetCooldown(AbilityManager abilities, bool firstTime)
    {
        var speed = abilities[AbilityType.AttackSpeed];
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", $"시전자: {abilities.Owner}, 공격 속도(AttackSpeed): {speed}");
        return (float)FormulaHelper.GetAttackSpeedToSeconds(speed);
    }

    public override void Use(UnitType owner, UnitType target, bool isActiveTime, CharacterSkillModel skillModel, AbilityManager abilities, bool isBossFish)
    {
        var attack = abilities[AbilityType.AttackDamage];
        var percent = abilities[AbilityType.FinallyBaseAttackDamagePercent];
        var value = (double)FormulaHelper.AddNumberAndPercentValue(attack, percent);
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose("능력치 검수", $"시전자: {owner}, 공격력:{attack}, 일반 공격 증가량%:{percent}, 최종 일반 공격량: {value:F2}, 추가된 공격력: {value - (double)attack}");
        // Passes the value by reference: the call can change the damage as well as name its kind,
        // so the number must be made after it.
        var kind = FormulaHelper.CalculateDamageEffectValue(ref value, abilities, isBossFish, true, true, true);
        var template = kind switch
        {
            EffectValueType.CriticalDamage => SkillEffects.CriticalHit,
            EffectValueType.TransCriticalDamage or EffectValueType.TransCriticalX2Damage or EffectValueType.TransCriticalX3Damage => SkillEffects.TransCriticalHit,
            _ => "",
        };

        // Cuts the fraction off, so 12.9 becomes 12. A value that is infinite or not a number
        // would throw here.
        var damage = new BigInteger(value);
        var row = CharacterSkillTableData;
        var hit = new SkillVfxMessage(owner, target, template, TargetType.Other, "", true, row.GlobalIndex, 0, 0, UnitStateType.None, false);
        // The skill type does more than label the blow: for a basic attack FightingLogic restarts
        // the stack of numbers, leaves the camera still and lets the striker drain health.
        MessageBrokerHelper.Publish(new AttackMessage(
            owner, target, SkillType.BasicAttack, damage, row.Attribute, new FightingEffectData(damage.ToShortString(), kind, false), hit, default));
        // Today's task counts the angler's blows, not those of the fish.
        if (owner == UnitType.Player) MessageBrokerHelper.Publish(new DailyTaskUseSkillMsg(1));
    }
}
