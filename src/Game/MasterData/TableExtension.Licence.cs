/*
 * Finds licence rows by grade, ability or number of locked slots, and draws the random ability of
 * a slot. GenerateRandomAbility picks the ability first, then the grade, and last asks
 * GetRandomValue for a number from the range that the ability has at that grade. Of the lookups,
 * those with FirstOrDefault answer null for a missing row and those with First throw.
 */
using Quellor.Engine;
using Quellor.Game.Foundation;

namespace Quellor.Game.MasterData;

/// <summary>The fishing licence: its grades and the abilities drawn for its slots.</summary>
public static partial class TableExtension
{
    public static LicenceGrade? GetItemByGrade(this LicenceGradeManager manager, LicenceGradeType grade) =>
        manager.FirstOrDefault(row => row.Grade == grade);

    public static IEnumerable<LicenceGradeType> GetGradeTypes(this LicenceGradeManager manager) => manager.Select(row => row.Grade);

    public static LicenceAbility GetItemByAbility(this LicenceAbilityManager manager, AbilityType ability) =>
        manager.First(row => row.Ability == ability);

    public static LicenceAbilityReset GetItemByNumberOfLockedSlots(this LicenceAbilityResetManager manager, int lockedSlots) =>
        manager.First(row => row.NumberOfLockedSlots == lockedSlots);

    public static LicenceAbilityResetCorrect? GetItemByGrade(this LicenceAbilityResetCorrectManager manager, LicenceGradeType grade) =>
        manager.FirstOrDefault(row => row.Grade == grade);

    /// <summary>An ability with a grade and a value. A slot that has just been opened gets the default grade, the lowest.</summary>
    public static (LicenceAbilityGradeType Grade, AbilityType Ability, int Value) GenerateRandomAbility(
        this LicenceAbilityManager manager, bool isDefaultGrade)
    {
        // An ability can have a row for each grade. Without Distinct, one with four rows would be
        // drawn four times as often as one with a single row.
        var ability = manager.Select(row => row.Ability).Distinct().Choice();
        var grade = isDefaultGrade ? LicenceAbilityGradeType.D : LicenceAbilityGrade.Manager.GetRandomGrade();
        return (grade, ability, manager.GetRandomValue(ability, grade));
    }

    /// <summary>
    /// The number drawn goes straight into the manager's indexer, so the rates must be neither
    /// filtered nor sorted beforehand, or it would meet the wrong row.
    /// </summary>
    public static LicenceAbilityGradeType GetRandomGrade(this LicenceAbilityGradeManager manager) =>
        manager[Util.RandomPerTenThousandSignList(manager.Select(row => row.Rate))].Grade;

    public static int GetRandomValue(this LicenceAbilityManager manager, AbilityType ability, LicenceAbilityGradeType grade)
    {
        var range = manager.FirstOrDefault(row => row.Ability == ability && row.Grade == grade);
        if (range is not null) return Util.RandomRange(range.MinValue, range.MaxValue);

        // A pair without a row is logged and worth 0; the caller still gets its ability and grade.
        Log.Error("LicenceAbilityManager", $"{ability}.{grade}에 연관된 데이터가 테이블에 존재하지 않는다.");
        return 0;
    }
}
