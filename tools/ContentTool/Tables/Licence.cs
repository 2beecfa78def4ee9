using static Quellor.Game.MasterData.AbilityType;

namespace ContentTool.Tables;

/// <summary>The fishing licence: six grades, each with a slot for an ability drawn by lot.</summary>
static class Licence
{
    static readonly (LicenceGradeType Grade, int Medals, int ResetFactor, string English, string Chinese)[] Grades =
    [
        (LicenceGradeType.Beginner, 10, 1, "Puddle Permit", "水洼许可证"),
        (LicenceGradeType.Expert, 60, 2, "Pond Diploma", "池塘文凭"),
        (LicenceGradeType.Pro, 250, 3, "River Patent", "江河执照"),
        (LicenceGradeType.Master, 800, 5, "Coastal Charter", "海岸特许状"),
        (LicenceGradeType.Legend, 2500, 8, "Ocean Writ", "远洋敕令"),
        (LicenceGradeType.Mythic, 8000, 12, "Letter from the Sea", "大海的来信"),
    ];

    /// <summary>Abilities of the slots, and what one grade of strength is worth.</summary>
    static readonly (AbilityType Type, int Unit)[] Abilities =
    [
        (AttackDamage, 300), (Health, 300), (CriticalDamagePercent, 300), (BaitAttackDamagePercent, 300), (AddGoldPercent, 100),
        (AddExpPercent, 100), (FinallySkillDamagePercent, 200), (DamagePercentAgainstNormalFish, 200), (DamagePercentAgainstBossFish, 200), (FinallyBaseAttackDamagePercent, 200),
    ];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Grades.Length; i++)
        {
            var (grade, medals, factor, english, chinese) = Grades[i];
            book.Add(new LicenceGrade(Cells.None) { Index = i + 1, Grade = grade, Currency = CurrencyType.FishMedal, Amount = medals, NameIndex = book.Text($"NAME_LICENSE_GRADE_{i + 1:0000}", english, chinese), IconIndex = grade.ToString() });
            book.Add(new LicenceAbilityResetCorrect(Cells.None) { Index = i + 1, Grade = grade, Correction = factor });
        }
        for (var locked = 0; locked <= Grades.Length; locked++)
            book.Add(new LicenceAbilityReset(Cells.None) { Index = locked + 1, NumberOfLockedSlots = locked, Currency = CurrencyType.FishMedal, Amount = 5 * (1 << locked) });

        foreach (var (type, unit) in Abilities)
            foreach (var (grade, strength, _) in Balance.LicenceGrades)
                book.Add(new LicenceAbility(Cells.None) { Index = book.Next<LicenceAbility>(), Ability = type, RefType = AbilityRefType.Percent, Grade = grade, MinValue = unit * strength, MaxValue = unit * strength * 3 / 2 + 1 });

        book.Add(Balance.LicenceGrades.Select((g, i) => new LicenceAbilityGrade(Cells.None) { Index = i + 1, Grade = g.Grade, Rate = g.Rate }));
    }
}
