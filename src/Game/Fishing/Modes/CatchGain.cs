using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Modes;

/// <summary>What the angler's stats make of a reward: for the catch that pays it, and for screens that promise it.</summary>
public static class CatchGain
{
    /// <summary>Of a trip to an event's sea.</summary>
    public static BigInteger Of(AbilityManager abilities, GameMode mode, CurrencyType currency, int amount) =>
        WithGold(abilities, currency, new BigInteger(FactorOf(abilities, mode) * amount));

    public static double FactorOf(AbilityManager abilities, GameMode mode) => 1 + Percent(abilities, mode.GetIncreaseRewardAbilityTypeFromGameMode());

    public static BigInteger WithGold(AbilityManager abilities, CurrencyType currency, BigInteger amount) =>
        currency == CurrencyType.Gold ? amount + amount.MultiplyWithRealNumber(Percent(abilities, AbilityType.AddGoldPercent)) : amount;

    /// <summary>One of the angler's percentages as a fraction.</summary>
    public static double Percent(AbilityManager abilities, AbilityType type) => FormulaHelper.PercentLerp01Unclamped(abilities[type]);
}
