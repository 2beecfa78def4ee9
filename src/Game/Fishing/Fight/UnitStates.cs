using System.Numerics;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Fight;

/// <summary>Blocks attacks; some break through with a tenth of their force.</summary>
public sealed class InvulnerableState() : UnitState(UnitStateType.Invulnerable)
{
    public override void UnderAttack(AttackContext context)
    {
        if (!context.Message.IsAttack()) return;
        if (context.Message.SkillAttribute == SkillAttribute.InvulnerableBreaker10)
            context.ChangeAllDamage(context.FinalDamage.MultiplyWithRealNumber(0.1f), EffectValueType.InvulnerableBreaker);
        else Avert(context, "NAME_INVULNERABLE");
    }
}

/// <summary>Takes blows without losing health.</summary>
public sealed class ImmortalityState() : UnitState(UnitStateType.Immortality)
{
    public override BigInteger ApplyDamage(BigInteger damage) => 0;
}

/// <summary>Strikes harder and faster.</summary>
public sealed class BerserkerState() : UnitState(UnitStateType.Berserker)
{
    public override void Active(FightingDataBase unit)
    {
        unit.Abilities.AddStaticAbilityValue(
            AbilityType.AttackDamage, AbilityAllocator.BerserkerState, Constants.BERSERKER_ATTACK_DAMAGE, AbilityRefType.Percent);
        unit.Abilities.AddStaticAbilityValue(
            AbilityType.AttackSpeed, AbilityAllocator.BerserkerState, Constants.BERSERKER_ATTACK_SPEED, AbilityRefType.Percent);
        MessageBrokerHelper.Publish(new BerserkerMessage(unit.UnitType, true));
    }

    public override void Inactive(FightingDataBase unit)
    {
        unit.Abilities.RemoveStaticAbilityValues(AbilityAllocator.BerserkerState);
        MessageBrokerHelper.Publish(new BerserkerMessage(unit.UnitType, false));
    }
}

/// <summary>Sees no skill coming, and so none hits.</summary>
public sealed class BlindfoldedState() : UnitState(UnitStateType.BlindFolded)
{
    public override void UnderAttack(AttackContext context)
    {
        if (context.Message.SkillType == SkillType.Normal) Avert(context, "NAME_MISS");
    }
}

/// <summary>Uses no skills: stunned, or under electric shock.</summary>
public sealed class PausedState(UnitStateType stateType) : UnitState(stateType)
{
    public override void Active(FightingDataBase unit) => unit.SkillSystem.Holds++;

    public override void Inactive(FightingDataBase unit) => unit.SkillSystem.Holds--;
}

/// <summary>Steps out of the way of some basic attacks and softens the others.</summary>
/// <param name="probability">In ten-thousandths; also the part of the damage that is taken off.</param>
public sealed class EvadeState(int probability) : UnitState(UnitStateType.Evade)
{
    public override void UnderAttack(AttackContext context)
    {
        if (context.Message.SkillType != SkillType.BasicAttack) return;
        if (ProbabilityHelper.Chance(probability)) Avert(context, "NAME_EVADE");
        else
            context.ChangeAllDamage(
                context.FinalDamage - context.FinalDamage.MultiplyWithRealNumber(FormulaHelper.PercentLerp01Unclamped(probability)),
                EffectValueType.InvulnerableBreaker);
    }
}
