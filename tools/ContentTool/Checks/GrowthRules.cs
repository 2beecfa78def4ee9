/*
 * Checks the tables that abilities, skills, gear, licences and constellations are built from.
 * Check runs the five groups one after another; they share only the Rules object, which supplies
 * the rows and takes the findings, and none uses another's result. In the calls to Each, the
 * predicate says what a good row looks like and the text completes the complaint about a bad one.
 * Two helpers at the end read numbers out of text columns.
 */
namespace ContentTool.Checks;

/// <summary>Everything that makes the angler stronger.</summary>
static class GrowthRules
{
    public static void Check(Rules rules)
    {
        Abilities(rules);
        Skills(rules);
        Gear(rules);
        Licence(rules);
        Stars(rules);
    }

    static void Abilities(Rules rules)
    {
        rules.Each((Ability a) => a.Index, a => a.Index == (int)a.AbilityType && a.Index > 0, "is not its ability's number");
        rules.Covers((Ability a) => a.AbilityType, Enum.GetValues<AbilityType>().Where(a => a != AbilityType.None));
        rules.Each((Ability a) => a.NameIndex, a => EndsInNumber(a.NameIndex), "must end in four digits");
        AbilityType[] needed = [AbilityType.AttackDamage, AbilityType.Health, AbilityType.AttackSpeed, AbilityType.MinDamagePercent, AbilityType.MaxDamagePercent];
        // Abilities outside the list pass with any value; the five in it need a base above zero.
        rules.Each((Ability a) => a.BaseAbilityForEnemy, a => !needed.Contains(a.AbilityType) || a.BaseAbilityForEnemy > 0, "would make fish harmless");
        rules.Each((Ability a) => a.BaseAbilityForPlayer, a => !needed.Contains(a.AbilityType) || a.BaseAbilityForPlayer > 0, "would make the angler harmless");
        // For the cost discount 9999 still passes and 10000 is reported; other abilities aren't
        // limited here.
        rules.Each((Ability a) => a.LimitAbilityValue, a => a.AbilityType != AbilityType.DecreaseEnhanceCostPercent || a.LimitAbilityValue is > 0 and < 10000, "would make upgrades free");

        rules.CountsUp((NormalAbilityUpgrade u) => u.Index, 1);
        rules.Unique((NormalAbilityUpgrade u) => u.AbilityType);
        rules.Refers((NormalAbilityUpgradeWeight w) => w.GroupIndex, rules.All<NormalAbilityUpgrade>().Select(u => u.Index), "upgrade");
        rules.Covers((NormalAbilityUpgradeWeight w) => w.GroupIndex, rules.All<NormalAbilityUpgrade>().Select(u => u.Index));
        // The last level differs by group and is looked up in the upgrade that the group belongs
        // to. A group with no upgrade gets 0 instead of an exception; the Refers call above covers
        // that case.
        rules.Bands((NormalAbilityUpgradeWeight w) => w.MinLevel, w => w.MaxLevel, 1, w => rules.All<NormalAbilityUpgrade>().FirstOrDefault(u => u.Index == w.GroupIndex)?.MaxLevel ?? 0, w => w.GroupIndex);
        // The cast must come before the multiplication. 100000 levels of 30000 make 3000000000,
        // which is over the limit; as an int it would wrap to a negative number and pass.
        rules.Each((NormalAbilityUpgrade u) => u.MaxLevel, u => (long)u.MaxLevel * u.AmountPerLevel <= int.MaxValue, "levels are more than the game can add up");

        rules.CountsUp((ProSkillUpgrade u) => u.Index, 1);
        rules.Unique((ProSkillUpgrade u) => u.AbilityType);
        rules.Refers((ProSkillUpgradeWeight w) => w.GroupIndex, rules.All<ProSkillUpgrade>().Select(u => u.Index), "upgrade");
        rules.Covers((ProSkillUpgradeWeight w) => w.GroupIndex, rules.All<ProSkillUpgrade>().Select(u => u.Index));
        // Unlike the normal upgrades, these bands start at level 0.
        rules.Bands((ProSkillUpgradeWeight w) => w.MinLevel, w => w.MaxLevel, 0, w => rules.All<ProSkillUpgrade>().FirstOrDefault(u => u.Index == w.GroupIndex)?.MaxLevel ?? 0, w => w.GroupIndex);
    }

    static void Skills(Rules rules)
    {
        // Index 1 goes with 8000 and index 22 with 8021. Skills that aren't shown pass unchecked.
        rules.Each((CharacterSkill s) => s.GlobalIndex, s => !s.ShowUi || s.GlobalIndex == 7999 + s.Index, "doesn't go with its number, which effects and descriptions are tied to");
        // EndsInNumber has to come first: it makes sure there are four characters for the slice to
        // take.
        rules.Each((CharacterSkill s) => s.DescIndex, s => !s.ShowUi || (EndsInNumber(s.DescIndex) && s.NameIndex.EndsWith(s.DescIndex[^4..])), "must end in the same four digits as the name");
        rules.Covers((CharacterSkill s) => (s.SkillType, s.User), [(SkillType.BasicAttack, UnitType.Player), (SkillType.BasicAttack, UnitType.Fish)], nameof(CharacterSkill.SkillType));
        // The range adds twelve numbers, 8041 to 8052.
        int[] usedByMonsters = [8021, 8031, 8032, 8033, 8034, 8038, 8039, 8040, .. Enumerable.Range(8041, 12)];
        rules.Covers((CharacterSkill s) => s.GlobalIndex, usedByMonsters);

        var learnt = rules.All<CharacterSkill>().Where(s => s.ShowUi).ToArray();
        foreach (var skill in learnt)
            if (!rules.All<Equipment>().Any(e => e.GlobalIndex == skill.EquipmentIndexForGetSkill)) rules.Fault(skill, nameof(skill.EquipmentIndexForGetSkill), $"{skill.EquipmentIndexForGetSkill} is no piece of gear");
        // With no learnable skill the list pattern fails and nothing is reported. Otherwise the
        // first one must ask for gear 1000, and for five pieces at most.
        if (learnt is [var first, ..] && first is not { EquipmentIndexForGetSkill: 1000, EquipmentAmountForGetSkill: <= 5 }) rules.Fault(first, nameof(first.EquipmentAmountForGetSkill), "a new angler must be able to learn this one, with five rods to spare");
        rules.Covers((CharacterSkillEnhanceWeight w) => w.Group, learnt.Select(s => s.GlobalIndex));
        rules.Bands((CharacterSkillEnhanceWeight w) => w.MinLevel, w => w.MaxLevel, 1, _ => Constants.CHARACTER_SKILL_MAX_LEVEL, w => w.Group);
    }

    static void Gear(Rules rules)
    {
        var grades = Enum.GetValues<ItemGradeType>().Where(g => g != ItemGradeType.None).ToArray();
        // Asks for the full grid: each type needs a row in each grade, so a new enum value in
        // either calls for new rows.
        rules.Covers((Equipment e) => (e.EquipmentType, e.ItemGrade), Enum.GetValues<EquipmentType>().SelectMany(type => grades.Select(grade => (type, grade))), nameof(Equipment.ItemGrade));
        rules.Covers((ItemGradeColor c) => c.ItemGrade, grades);
        rules.Unique((ItemGradeColor c) => c.ItemGrade);
        // Needs a distinct Index in each row, since ToDictionary throws on a repeated one.
        var byIndex = rules.All<Equipment>().ToDictionary(e => e.Index);
        // Grade Z ends the chain and may point anywhere. Below it the target must exist, share the
        // type and be one grade up, which relies on the grades being consecutive enum values.
        rules.Each((Equipment e) => e.SyntheticEquipmentIndex, e => e.ItemGrade == ItemGradeType.Z || (byIndex.TryGetValue(e.SyntheticEquipmentIndex, out var better) && better.EquipmentType == e.EquipmentType && better.ItemGrade == e.ItemGrade + 1), "is not the next grade of the same type");
        // The first level costs nothing, so a maximum of 5 needs at least four prices, as in
        // "10|20|30|40". Extra prices are accepted.
        rules.Each((Equipment e) => e.TranscendenceCost1, e => Count(e.TranscendenceCost1) >= e.MaxTranscendenceLevel - 1, "lacks prices");
        rules.Each((Equipment e) => e.TranscendenceCost2, e => Count(e.TranscendenceCost2) >= e.MaxTranscendenceLevel - 1, "lacks prices");
        // Takes the smallest of the four base values, so one negative value is enough for a fault,
        // which is reported under EquipAbilityBase1 whichever it was.
        rules.Each((Equipment e) => e.EquipAbilityBase1, e => Math.Min(Math.Min(e.OwnAbilityBase1, e.EquipAbilityBase1), Math.Min(e.OwnAbilityBase2, e.EquipAbilityBase2)) >= 0, "has grown over its limit");
    }

    static void Licence(Rules rules)
    {
        var grades = Enum.GetValues<LicenceGradeType>().Where(g => g != LicenceGradeType.None).ToArray();
        rules.Covers((LicenceGrade g) => g.Grade, grades);
        rules.Each((LicenceGrade g) => g.Grade, g => g.Grade != LicenceGradeType.None, "would be a slot of its own");
        rules.Covers((LicenceAbilityResetCorrect c) => c.Grade, grades);
        // One more than the number of grades, because zero locked slots needs a row too: three
        // grades ask for 0, 1, 2 and 3.
        rules.Covers((LicenceAbilityReset r) => r.NumberOfLockedSlots, Enumerable.Range(0, grades.Length + 1));
        rules.Chances((LicenceAbilityGrade g) => g.Rate, _ => 0);
        // The abilities come from the table itself, so this finds gaps in the grid: two abilities
        // and four grades need eight rows.
        rules.Covers((LicenceAbility a) => (a.Ability, a.Grade), rules.All<LicenceAbility>().Select(a => a.Ability).Distinct().SelectMany(a => rules.All<LicenceAbilityGrade>().Select(g => (a, g.Grade))), nameof(LicenceAbility.Grade));
        rules.Each((LicenceAbility a) => a.MaxValue, a => a.MaxValue > a.MinValue, "is never reached and must lie above the smallest value");
    }

    static void Stars(Rules rules)
    {
        rules.Refers((Constellation c) => c.AvatarIndex, rules.All<CharacterAvatar>().Select(a => a.GlobalIndex), "avatar");
        rules.Unique((Constellation c) => c.SlotGroup);
        rules.Covers((ConstellationSlot s) => s.ConstellationGroupIndex, rules.All<Constellation>().Select(c => c.SlotGroup));
        rules.CountsUp((ConstellationSlot s) => s.SlotOrder, 0, s => s.ConstellationGroupIndex);
        // Ten groups of five grades, so fifty combinations.
        rules.Covers((ConstellationJewelry j) => (j.GroupIndex, j.Grade), Enumerable.Range(1, 10).SelectMany(group => Enumerable.Range(1, 5).Select(grade => (group, grade))), nameof(ConstellationJewelry.Grade));
        // Grade 5 needs eleven amounts, one for each of the levels 0 to 10 that the enhancement
        // table must cover below; the other grades need one.
        rules.Each((ConstellationJewelry j) => j.OnSlotAbilityAmountsPerLevel, j => Count(j.OnSlotAbilityAmountsPerLevel) >= (j.Grade == 5 ? 11 : 1), "lacks levels");
        rules.Covers((GachaItem i) => i.ItemGlobalIndex, rules.All<ConstellationJewelry>().Select(j => j.GlobalIndex));
        rules.Covers((ConstellationJewelryEnhance e) => e.Level, Enumerable.Range(0, 11));
        rules.Covers((ConstellationJewelrySynthetic e) => e.Grade, Enumerable.Range(1, 5));
    }

    /// <summary>
    /// The length test guards the slice, which would throw on a shorter text such as "12".
    /// </summary>
    static bool EndsInNumber(string term) => term.Length >= 4 && term[^4..].All(char.IsAsciiDigit);
    /// <summary>
    /// Counts only pieces that parse as numbers: "10||x|20" gives 2.
    /// </summary>
    static int Count(string list) => list.Split('|').Count(piece => double.TryParse(piece, out _));
}
