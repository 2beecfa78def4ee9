using Quellor.Art.Ui;

namespace ContentTool.Tables;

/// <summary>Rods, reels and lures: 29 grades of each. Five pieces of a grade make one of the next.</summary>
static class Gear
{
    static readonly ItemGradeType[] Grades = [.. Enum.GetValues<ItemGradeType>().Where(g => g != ItemGradeType.None).Order()];

    /// <summary>The game works this number out by itself too: a thousand for each type, then the grade.</summary>
    public static int GlobalIndex(EquipmentType type, ItemGradeType grade) => 1000 * ((int)type + 1) + (int)grade;

    public static void Write(ContentBook book)
    {
        foreach (var type in Enum.GetValues<EquipmentType>())
            foreach (var grade in Grades) book.Add(Piece(type, grade));

        book.Add(Grades.Select(grade => new ItemGradeColor(Cells.None)
        {
            Index = (int)grade + 1, ItemGrade = grade, ColorCode = Hex(Grade.Of((int)grade).Color), GroupIndex = Grade.Of((int)grade).Band,
        }));
    }

    static Equipment Piece(EquipmentType type, ItemGradeType grade)
    {
        var index = (int)type * Grades.Length + (int)grade + 1;
        var gifts = Balance.GearGifts[type];
        var eats = EatsGear(grade);
        var price = eats ? 1 : Balance.GearPrice(grade);
        return new Equipment(Cells.None)
        {
            Index = index, GlobalIndex = GlobalIndex(type, grade), EquipmentType = type, IconName = $"{type}_{grade}", ItemGrade = grade,
            DefaultEnhanceLevel = 1, MaxEnhanceLevel = Balance.GearLevels, SyntheticEquipmentIndex = grade == Grades[^1] ? index : index + 1, TranscendenceIncreaseLevel = Balance.GearLevelsPerRise,
            RequireItemGlobalIndexForEnhance = eats ? GlobalIndex(type, grade == Grades[^1] ? grade : grade - 2) : (int)CurrencyType.Gold, DefaultEnhanceCost = price, AddedEnhanceCost = price / 4,
            TranscendenceCost1 = string.Join('|', Balance.RiseStones(grade)), TranscendenceCost2 = string.Join('|', Balance.RiseCoins(grade)), MaxTranscendenceLevel = Balance.GearRises,
            OwnAbilityType1 = gifts.Own.Type, OwnAbilityRefType1 = AbilityRefType.Percent, OwnAbilityBase1 = gifts.Own.At(grade), OwnAbilityIncrease1 = Step(gifts.Own, grade),
            OwnAbilityType2 = gifts.Own2.Type, OwnAbilityRefType2 = AbilityRefType.Percent, OwnAbilityBase2 = gifts.Own2.At(grade), OwnAbilityIncrease2 = Step(gifts.Own2, grade),
            EquipAbilityType1 = gifts.Use.Type, EquipAbilityRefType1 = AbilityRefType.Percent, EquipAbilityBase1 = gifts.Use.At(grade), EquipAbilityIncrease1 = Step(gifts.Use, grade),
            EquipAbilityType2 = gifts.Use2.Type, EquipAbilityRefType2 = AbilityRefType.Percent, EquipAbilityBase2 = gifts.Use2.At(grade), EquipAbilityIncrease2 = Step(gifts.Use2, grade),
        };
    }

    /// <summary>Sss eats spare S; the very last grade, which can't be fused, eats its own spares.</summary>
    static bool EatsGear(ItemGradeType grade) => grade == ItemGradeType.Sss || grade == Grades[^1];

    static int Step(Balance.GearGift gift, ItemGradeType grade) => (int)Math.Ceiling(gift.At(grade) * Balance.GearLevelShare);

    static string Hex(SkiaSharp.SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}
