/*
 * Turns levels, stages and percentages into the numbers that growth and combat run on. The
 * account, reward and fish curves go through Grow, which walks a table of level bands and
 * multiplies their weights; the callers pick the table, the columns and the base. Percentages
 * arrive as whole BigInteger values and are either divided out in integers or turned into a factor
 * first. CalculateHealthValue uses such factors to raise a fighter's health by its bonuses.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Combat;

/// <summary>The curves of the game: what levels cost, what stages pay and how strong their fish are. Percentages are ten-thousandths.</summary>
public static partial class FormulaHelper
{
    /// <summary>The fastest attack: one in two frames.</summary>
    public const float MinimunFrameSeconds = 1 / 30f;

    const string Category = "检查能力值";

    /// <summary>
    /// Gives a factor with no limit at either end: 2500 becomes 0.25, 15000 becomes 1.5 and a
    /// negative value stays negative.
    /// </summary>
    public static double PercentLerp01Unclamped(BigInteger value) => (double)value / Constants.BASE_VALUE_FOR_PERCENT;

    /// <summary>
    /// Multiplies before it divides, since dividing first would drop a percentage below the base to
    /// 0. The remainder is cut off: 7 with 5000 is 7 + 35000 / 10000 = 10.
    /// </summary>
    public static BigInteger AddNumberAndPercentValue(BigInteger number, BigInteger percent) =>
        number + number * percent / Constants.BASE_VALUE_FOR_PERCENT;

    public static double GetAccountRequireExp(int level) => Constants.BASE_ACCOUNT_EXP *
        Grow(AccountExpWeight.Manager, level, row => row.MinLevel, row => row.MaxLevel, row => row.Weight);

    public static double GetStageGoldReward(int stage) => Constants.BASE_CATCH_FISH_GOLD_REWARD_AMOUNT *
        Grow(StageRewardWeight.Manager, stage, row => row.MinLevel, row => row.MaxLevel, row => row.GoldWeight);

    public static double GetStageExpReward(int stage) => Constants.BASE_CATCH_FISH_EXP_REWARD_AMOUNT *
        Grow(StageRewardWeight.Manager, stage, row => row.MinLevel, row => row.MaxLevel, row => row.ExpWeight);

    /// <summary>How many times its base a fish's stat has at a stage counted over all maps.</summary>
    public static double GetCurrentStageFishAbilityBound(int stage, AbilityType abilityType, FishType fishType)
    {
        // The first matching arm wins, so the catch-all of each ability must stay below its three
        // special fish. An ability outside these groups gives null, which ends as a factor of 1:
        // no growth.
        Func<Stage, double>? weight = (abilityType, fishType) switch
        {
            (AbilityType.AttackDamage, FishType.CommonBoss) => row => row.BossCommonAtkWeight,
            (AbilityType.AttackDamage, FishType.UniqueBoss) => row => row.BossUniqueAtkWeight,
            (AbilityType.AttackDamage, FishType.UniqueNormal) => row => row.CommonUniqueAtkWeight,
            (AbilityType.AttackDamage, _) => row => row.CommonAtkWeight,
            (AbilityType.Health, FishType.CommonBoss) => row => row.BossCommonHpWeight,
            (AbilityType.Health, FishType.UniqueBoss) => row => row.BossUniqueHpWeight,
            (AbilityType.Health, FishType.UniqueNormal) => row => row.CommonUniqueHpWeight,
            (AbilityType.Health, _) => row => row.CommonHpWeight,
            (AbilityType.AttackSpeed, FishType.CommonBoss) => row => row.BossCommonAtkSpdWeight,
            (AbilityType.AttackSpeed, FishType.UniqueBoss) => row => row.BossUniqueAtkSpdWeight,
            (AbilityType.AttackSpeed, FishType.UniqueNormal) => row => row.CommonUniqueAtkSpdWeight,
            (AbilityType.AttackSpeed, _) => row => row.CommonAtkSpdWeight,
            _ => null,
        };
        return weight is null ? 1 : Grow(Stage.Manager, stage, row => row.StageMin, row => row.StageMax, weight);
    }

    /// <summary>Seconds between two basic attacks.</summary>
    public static double GetAttackSpeedToSeconds(BigInteger attackSpeed) => attackSpeed <= 0
        ? double.PositiveInfinity
        : Math.Max(Constants.BASE_VALUE_FOR_SPEED / (double)attackSpeed, MinimunFrameSeconds);

    public static BigInteger CalculateHealthValue(AbilityManager abilities)
    {
        var health = abilities[AbilityType.Health];
        health += health.MultiplyWithRealNumber(PercentLerp01Unclamped(abilities[AbilityType.CoinBuffHealthPercent]));
        // Works on the health already raised by the line before, so the two bonuses compound: 1000
        // with 5000 and then 2000 becomes 1500, then 1800, not 1700.
        health += health.MultiplyWithRealNumber(PercentLerp01Unclamped(abilities[AbilityType.FinallyHealthPercent]));
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(Category, $"{abilities.Owner}, Health: {health}");
        return health;
    }

    /// <summary>Multiplies the weight of each band once for every level of it up to the one asked for. The last band never ends.</summary>
    static double Grow<TBand>(
        IReadOnlyList<TBand> bands, int level, Func<TBand, int> min, Func<TBand, int> max, Func<TBand, double> weight)
    {
        // Bands must come in rising order. With bands 1 to 10 of weight 1.1 and 11 to 20 of weight
        // 1.2, level 13 takes ten levels of the first and three of the second: 1.1^10 * 1.2^3,
        // about 4.48. An empty table gives 1.
        var factor = 1.0;
        for (var i = 0; i < bands.Count; i++)
        {
            // The walk ends at the band that holds the level, or at the final one, which then
            // counts up to the level even past its own maximum.
            var isLast = i == bands.Count - 1 || max(bands[i]) >= level;
            var levels = (isLast ? level : max(bands[i])) - min(bands[i]) + 1;
            // A level below the band's minimum leaves zero or fewer levels; a negative power would
            // divide by the weight instead of leaving the factor alone.
            if (levels > 0) factor *= Math.Pow(weight(bands[i]), levels);
            if (isLast) break;
        }
        return factor;
    }
}
