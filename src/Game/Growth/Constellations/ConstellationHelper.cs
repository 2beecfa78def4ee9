/*
 * Gathers the rules that star jewels share: how a saved number tells a single jewel from a kind,
 * where levels and grades end, what a jewel gives at its level, and how names and experience are
 * written. It keeps no state of its own. Both forms of a jewel's ability, the one with a
 * BigInteger and the one applied to the stats, draw on AmountAt, so a change to the formula
 * reaches both.
 */
using System.Globalization;
using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Constellations;

/// <summary>What holds for all stars and jewels, and how they are written.</summary>
public static class ConstellationHelper
{
    public const int TopMostGrade = 5, MaxEnhanceLevel = 10;

    /// <summary>In saves: from here on a number names one single jewel, below it a kind.</summary>
    public const int ConstellationJewelryUniqueIndexBase = 100000;

    /// <summary>A star without a jewel, in saves.</summary>
    public const int NoJewelry = -1;

    const string ExpFormat = "{0}({1}/{2})";

    public static bool IsUniqueJewelry(this ConstellationJewelryModelBase jewelry) => IsUniqueJewelry(jewelry.BundleIndex);

    /// <summary>
    /// The base itself already counts as a single jewel: 99999 is a kind, 100000 is not.
    /// </summary>
    public static bool IsUniqueJewelry(int bundleIndex) => bundleIndex >= ConstellationJewelryUniqueIndexBase;

    public static bool IsMaxLevel(int level) => level >= MaxEnhanceLevel;

    public static ConstellationJewelryEnhance GetEnhanceTableData(int level) => ConstellationJewelryEnhance.Manager.GetItemByLevel(level);

    public static ConstellationJewelrySynthetic GetSyntheticTableData(int grade) => ConstellationJewelrySynthetic.Manager.GetItemByGrade(grade);

    /// <summary>What a jewel gives in a star.</summary>
    public static AbilityData GetJewelryAbility(ConstellationJewelry row, int level) =>
        new(row.OnSlotAbilityType, new BigInteger(AmountAt(row, level)), row.OnSlotAbilityRefType);

    public static AbilityData GetJewelryAbility(ConstellationJewelryModelBase jewelry) => GetJewelryAbility(jewelry.TableData, jewelry.CurrentLevel);

    /// <summary>
    /// Passes the amount on as a double, while GetJewelryAbility cuts it to a whole number: 12.7
    /// becomes 12 there.
    /// </summary>
    public static ApplyAbilitySet GetJewerlyApplyAbilitySet(ConstellationJewelryModelBase jewelry) => new(
        AbilityAllocator.ConstellationJewelry, jewelry.TableData.OnSlotAbilityType, jewelry.TableData.OnSlotAbilityRefType, AmountAt(jewelry.TableData, jewelry.CurrentLevel));

    public static string GetLocalizedJewelryGroupName(int groupIndex) => LocalizeHelper.FromName($"NAME_GEMS_{1000 + groupIndex}");

    /// <summary>
    /// The grade is padded to four digits, so grade 5 looks up NAME_GEMS_GRADE_0005.
    /// </summary>
    public static string GetLocalizedGradeName(int grade) => LocalizeHelper.FromName($"NAME_GEMS_GRADE_{grade:0000}");

    public static string EnhanceLevelFormat(int level) => $"+{level}";

    /// <summary>"62%(15,500/25,000)"</summary>
    public static string ToExpString(double exp, int requireExp) => string.Format(
        CultureInfo.InvariantCulture, ExpFormat, AbilityExtension.ToPercentFullString(exp / requireExp * Constants.BASE_VALUE_FOR_PERCENT), exp.ToString("N0", CultureInfo.InvariantCulture), requireExp.ToString("N0", CultureInfo.InvariantCulture));

    public static string ToPercentString(int tenThousandths) => AbilityExtension.ToPercentFullString((double)tenThousandths);

    /// <summary>
    /// The list holds totals on top of the base, not steps to be summed: with a base of 100 and
    /// "0|20|50", level 2 gives 150. Level 0 reads the first entry, and a level past the end of the
    /// list throws.
    /// </summary>
    static double AmountAt(ConstellationJewelry row, int level) =>
        row.OnSlotAbilityAmount + double.Parse(row.OnSlotAbilityAmountsPerLevel.Split('|')[level], CultureInfo.InvariantCulture);
}
