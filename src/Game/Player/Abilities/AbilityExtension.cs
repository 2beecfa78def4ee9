/*
 * Turns stat values into display text and passes changes of a stat on to a character's abilities.
 * The text methods choose between number, percentage and speed, either by the contribution's own
 * reference type or by the stat's row in the ability table. All percentages end in one formatter,
 * so they look alike. Numbers formatted here use the invariant culture, whatever the player's
 * language.
 */
using System.Globalization;
using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Abilities;

/// <summary>How stats are written, and short ways to change them.</summary>
public static class AbilityExtension
{
    const int FirstMapWithoutAbility = 12;

    /// <summary>
    /// Both directions go through the same helper, with the type, allocator and reference type
    /// taken from the set.
    /// </summary>
    public static void IncreaseAbility(this ICharacterAbilityManager character, ApplyAbilitySet set) => Add(character, set, new BigInteger(set.AbilityAmount));

    /// <summary>
    /// The set holds the amount to take away as it would be added; the sign is turned here.
    /// </summary>
    public static void DecreaseAbility(this ICharacterAbilityManager character, ApplyAbilitySet set) => Add(character, set, -new BigInteger(set.AbilityAmount));

    /// <summary>
    /// The enum's number serves as the index into the ability table, so the two have to stay in
    /// step.
    /// </summary>
    public static string GetAbilityNameString(this AbilityType type) => LocalizeHelper.FromName(Ability.Manager.GetItemByIndex((int)type).NameIndex);

    /// <summary>
    /// Here the contribution decides, not the table: 12500 reads "12,500" as a Number and "125%"
    /// otherwise.
    /// </summary>
    public static string ToAbilityString(this AbilityData data) => data.AbilityRefType == AbilityRefType.Number
        ? data.AbilityValue.ToString("N0", CultureInfo.InvariantCulture)
        : ToPercentFullString(data.AbilityValue);

    /// <summary>A stat's value as lists show it: percentages as such, speeds as blows a second, large amounts short.</summary>
    public static string ToAbilityString(this BigInteger value, AbilityType type) => type switch
    {
        _ when TableExtension.GetAbility(type).AbilityProcType is AbilityProcType.PercentOnly or AbilityProcType.ProbabilityOnly => ToPercentFullString(value),
        AbilityType.AttackSpeed => ToSpeedPerSecondsString(value),
        // A number in the table, yet the cat adds it to the speed as a percentage.
        AbilityType.BaitAttackSpeed => ToPercentFullString(value),
        _ => value.ToStatString(),
    };

    public static string ToAbilityString(this Ability row, AbilityData data) => $"{LocalizeHelper.FromName(row.NameIndex)} +{data.ToAbilityString()}";

    /// <summary>
    /// The caller picks the sign and the gap; neither is derived from the value.
    /// </summary>
    public static string ToFullAbilityString(this AbilityData data, char sign, char space) =>
        $"{data.AbilityType.GetAbilityNameString()}{space}{sign}{data.ToAbilityString()}";

    /// <summary>
    /// Going through double rounds values beyond 2^53.
    /// </summary>
    public static string ToPercentFullString(BigInteger value) => ToPercentFullString((double)value);

    public static string ToPercentFullString(double value) => ToPercentValueString(value) + "%";

    /// <summary>
    /// Dividing ten-thousandths by 100 gives percent: 1250 becomes "12.5", 5 becomes "0.05" and
    /// 1000000 becomes "10,000".
    /// </summary>
    public static string ToPercentValueString(double value) => (value / 100).ToString("#,0.##", CultureInfo.InvariantCulture);

    public static string ToSpeedPerSecondsString(BigInteger value) => LocalizeHelper.FromDescription(
        "DESC_ATS_COUNT", ((double)value / Constants.BASE_VALUE_FOR_SPEED).ToString("0.##", CultureInfo.InvariantCulture));

    /// <summary>The factor named in a multiplied blow's name.</summary>
    public static int ToTransCriticalXn(this AbilityType type) => type switch
    {
        AbilityType.TransCriticalX2Prob => 2,
        AbilityType.TransCriticalX3Prob => 3,
        _ => 0,
    };

    /// <summary>
    /// Counts on from the first map's member, so the members for maps 1 to 11 must be consecutive
    /// and in map order. Map 3 gives the first member plus 2; from map 12 on the result is None.
    /// Indexes start at 1.
    /// </summary>
    public static AbilityType ToUniqueBossProbAbilityTypeByMapIndex(int mapIndex) => mapIndex < FirstMapWithoutAbility
        ? AbilityType.IncreaseUniqueBossProbabilityOfMap1 + mapIndex - 1
        : AbilityType.None;

    public static AbilityData GetAbilityDataFromConstellationJewelry(ConstellationJewelry row) =>
        new(row.OnSlotAbilityType, row.OnSlotAbilityAmount, row.OnSlotAbilityRefType);

    static void Add(ICharacterAbilityManager character, ApplyAbilitySet set, BigInteger value) =>
        character.GetAbilities().AddStaticAbilityValue(set.AbilityType, set.AbilityAllocator, value, set.AbilityRefType);
}
