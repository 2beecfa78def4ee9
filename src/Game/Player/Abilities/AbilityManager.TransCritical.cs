/*
 * Rolls the twofold and threefold extra blows that can follow a transcendent critical. The
 * constructor in the class's other half builds the table once, and GetTransCriticalXnDamageValue
 * walks it from FormulaHelper.CalculateCritical, which multiplies the damage by the returned
 * factor. Gates and chances are read through the indexer at each roll, so changed stats count from
 * the next blow on.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Player.Abilities;

/// <summary>The multiplied blows: twofold once transcendent criticals are certain, threefold once twofold ones are.</summary>
public sealed partial class AbilityManager
{
    /// <summary>
    /// Unlocked and GetProbability are asked anew at each roll, whereas GetDamageValue is, despite
    /// its name, a fixed factor.
    /// </summary>
    readonly record struct TransAbilityFactory(
        AbilityType Type, EffectValueType EffectValueType, Func<bool> Unlocked, Func<BigInteger> GetProbability, double GetDamageValue);

    // The strongest first: that is the order of the rolls.
    readonly TransAbilityFactory[] _transAbilityFactories;

    /// <summary>Rolls for a multiplied blow after a transcendent critical.</summary>
    public (EffectValueType Type, double Factor) GetTransCriticalXnDamageValue()
    {
        foreach (var factory in _transAbilityFactories)
        {
            // A locked entry is passed over without a roll. A failed roll also falls through to
            // the next entry, so the twofold blow gets its chance only after the threefold one is
            // locked or has missed.
            if (!factory.Unlocked()) continue;
            var probability = factory.GetProbability();
            Trace($"시전자: {Owner}, 초월 치명타 Xn: {factory.Type} 확률: {probability}");
            if (!ProbabilityHelper.Chance((float)probability)) continue;
            Trace($"시전자: {Owner}, 초월 치명타 Xn 발동: {factory.Type}, 초월 치명타 Xn 피해량: {factory.GetDamageValue}");
            return (factory.EffectValueType, factory.GetDamageValue);
        }
        // Factor 1 leaves the caller's damage as it was.
        return (EffectValueType.TransCriticalDamage, 1);
    }

    TransAbilityFactory[] MakeTransAbilityFactories() =>
    [
        new(AbilityType.TransCriticalX3Prob, EffectValueType.TransCriticalX3Damage,
            () => this[AbilityType.TransCriticalX2Prob] >= Constants.BASE_VALUE_FOR_PROBABILITY, () => this[AbilityType.TransCriticalX3Prob], 3),
        new(AbilityType.TransCriticalX2Prob, EffectValueType.TransCriticalX2Damage,
            () => this[AbilityType.TransCriticalProb] >= Constants.BASE_VALUE_FOR_PROBABILITY, () => this[AbilityType.TransCriticalX2Prob], 2),
    ];

    /// <summary>
    /// The FormattableString parameter puts off building the text until the level check has passed;
    /// an ordinary string would be formatted on each blow.
    /// </summary>
    static void Trace(FormattableString message)
    {
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", message.ToString());
    }
}
