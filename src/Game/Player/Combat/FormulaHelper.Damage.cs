/*
 * Works out a blow by changing one value in place, step by step. CalculateDamageEffectValue
 * applies the attack bonuses, then the optional random range, the critical and the bonus against
 * the kind of fish; CalculateCritical handles the critical stage and asks the AbilityManager for a
 * twofold or threefold blow. The kind returned tells the floating number's look.
 * TryApplyDeepBreath stands apart and decides on health drained by the attacker.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Player.Combat;

/// <summary>What a blow does.</summary>
public static partial class FormulaHelper
{
    const string Check = "능력치 검수";

    /// <summary>Turns a skill's strength into the damage of one blow and tells of what kind that blow is.</summary>
    public static EffectValueType CalculateDamageEffectValue(
        ref double value, AbilityManager abilities, bool isBossFish, bool useDamageRange, bool useCriticalDamage, bool useOwnerAbility)
    {
        // Other owners start from PlayerDamage and skip the bonus against fish.
        var isPlayer = abilities.Owner == AbilityOwner.MainCharacter1;
        // Each bonus acts on the result of the one before, so they multiply: parts of 0.5 and 0.2
        // turn 100 into 150 and then 180, not 170.
        value += Part(abilities, AbilityType.CoinBuffAttackDamagePercent) * value;
        value += Part(abilities, AbilityType.FinallyAttackDamagePercent) * value;
        if (useDamageRange)
        {
            var range = Util.RandomRange((float)abilities[AbilityType.MinDamagePercent], (float)abilities[AbilityType.MaxDamagePercent]);
            // The roll is a percentage of the damage so far; one equal to the base leaves it
            // unchanged.
            value *= range / Constants.BASE_VALUE_FOR_PERCENT;
        }

        var kind = isPlayer ? EffectValueType.FishDamage : EffectValueType.PlayerDamage;
        if (useCriticalDamage)
        {
            var criticalProb = abilities[AbilityType.CriticalProb];
            // The chance is read once, so the roll and the test for certainty rest on the same
            // number.
            if (ProbabilityHelper.Chance(criticalProb))
                kind = CalculateCritical(ref value, abilities, criticalProb >= Constants.BASE_VALUE_FOR_PROBABILITY);
        }

        if (useOwnerAbility && isPlayer)
            value += Part(abilities, isBossFish ? AbilityType.DamagePercentAgainstBossFish : AbilityType.DamagePercentAgainstNormalFish) * value;
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(Category, $"{abilities.Owner}, {kind}: {value}");
        return kind;
    }

    /// <param name="maxCritical">Every blow is critical: only then can one be transcendent.</param>
    public static EffectValueType CalculateCritical(ref double value, AbilityManager abilities, bool maxCritical)
    {
        value += value * Part(abilities, AbilityType.CriticalDamagePercent);
        value += value * Part(abilities, AbilityType.FinallyCriticalDamagePercent);
        // Without a certain critical the blow ends here, even if the transcendent roll succeeded,
        // and keeps the two critical bonuses above.
        if (!ProbabilityHelper.Chance(abilities[AbilityType.TransCriticalProb]) || !maxCritical) return EffectValueType.CriticalDamage;

        value += value * Part(abilities, AbilityType.TransCriticalDamagePercent);
        var (kind, factor) = abilities.GetTransCriticalXnDamageValue();
        value *= factor;
        // Acts on the already multiplied blow: 100 with factor 3 and a part of 0.5 becomes 450.
        value += value * Part(abilities, AbilityType.FinallyTransCriticalDamagePercent);
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(Check, $"{abilities.Owner}, {kind} x{factor}: {value}");
        return kind;
    }

    /// <summary>Whether an attacker draws health out of a blow, and how much.</summary>
    public static bool TryApplyDeepBreath(AbilityManager abilities, out BigInteger amount)
    {
        amount = 0;
        var chance = abilities[AbilityType.HealthDrainProb];
        var success = ProbabilityHelper.Chance(chance);
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(Check, $"{abilities.Owner}, HealthDrainProb: {chance}, {success}");
        if (!success) return false;
        // Based on the attacker's flat Health, not on the damage dealt.
        amount = abilities.GetAbilityValueNumberOnly(AbilityType.Health).MultiplyWithRealNumber(Part(abilities, AbilityType.HealthDrain));
        // A successful roll still reports false when nothing would be drained, as with a
        // HealthDrain of zero.
        return amount > 0;
    }

    static double Part(AbilityManager abilities, AbilityType percentAbility) => PercentLerp01Unclamped(abilities[percentAbility]);
}
