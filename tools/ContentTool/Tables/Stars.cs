using Quellor.Art.Icons;
using static Quellor.Game.MasterData.AbilityType;
using StarFigure = Quellor.Art.Icons.Constellation;

namespace ContentTool.Tables;

/// <summary>Constellations, one for each of the first avatars, and the jewels that are set into their stars.</summary>
static class Stars
{
    public const int FirstBoard = 22000, FirstJewel = 21000, TopGrade = JewelIcons.Grades;

    /// <summary>In the order of the painted figures.</summary>
    static readonly (string Chinese, AbilityType Complete, int Amount)[] Figures =
    [
        ("灯塔座", FinallyAttackDamagePercent, 2000), ("大帆船座", FinallyHealthPercent, 3000), ("鲸鱼座", AddExpPercent, 3000), ("苍鹭座", FinallyCriticalDamagePercent, 4000), ("大熊座", Health, 10000),
        ("章鱼座", FinallySkillDamagePercent, 4000), ("船猫座", AddGoldPercent, 3000), ("海鸥座", AttackSpeed, 1500), ("鲨鱼座", DamagePercentAgainstBossFish, 5000), ("海马座", FinallyAttackDamagePercent, 5000),
    ];

    /// <summary>In the order of the painted cuts. The amount is that of the lowest grade.</summary>
    static readonly (string English, string Chinese, AbilityType Type, int Amount)[] Cuts =
    [
        ("Ember Jewel", "余烬之石", AttackDamage, 300), ("Dewdrop Jewel", "露滴之石", Health, 300), ("Leaf Jewel", "绿叶之石", AddEnergyOfLifePercent, 80), ("Sun Jewel", "烈日之石", AddGoldPercent, 100), ("Dusk Jewel", "黄昏之石", CriticalDamagePercent, 300),
        ("Heart Jewel", "心之石", FinallyHealthPercent, 100), ("Wave Jewel", "波浪之石", FinallySkillDamagePercent, 150), ("Star Jewel", "星之石", AddExpPercent, 100), ("Kite Jewel", "风筝之石", BaitAttackDamagePercent, 250), ("Night Jewel", "夜之石", DamagePercentAgainstBossFish, 150),
    ];

    static readonly (string English, string Chinese)[] GradeNames = [("Raw", "粗糙"), ("Polished", "磨光"), ("Cut", "精切"), ("Set", "镶金"), ("Shining", "闪耀")];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < StarFigure.All.Length; i++)
        {
            var figure = StarFigure.All[i];
            book.Add(new Quellor.Game.MasterData.Constellation(Cells.None)
            {
                Index = i + 1, GlobalIndex = FirstBoard + i, Activate = true, NameIndex = book.Text($"NAME_CONSTELLATION_{i + 1:0000}", figure.Name, Figures[i].Chinese), IconName = figure.Name,
                AvatarIndex = Avatars.First + i, SlotGroup = i + 1, CompleteAbility = Figures[i].Complete, CompleteAbilityRefType = AbilityRefType.Percent, CompleteAbilityValue = Figures[i].Amount,
            });
            for (var star = 0; star < figure.Stars.Length; star++)
                book.Add(new ConstellationSlot(Cells.None) { Index = book.Next<ConstellationSlot>(), ConstellationGroupIndex = i + 1, SlotOrder = star, OpenCurrencyType = CurrencyType.VeskoCoin, OpenCurrencyAmount = star * 100 });
        }

        for (var cut = 0; cut < Cuts.Length; cut++)
        {
            book.Text($"NAME_GEMS_{1001 + cut}", Cuts[cut].English, Cuts[cut].Chinese);
            for (var grade = 1; grade <= TopGrade; grade++) book.Add(Jewel(book.Next<ConstellationJewelry>(), cut, grade));
        }
        for (var grade = 1; grade <= TopGrade; grade++)
        {
            book.Text($"NAME_GEMS_GRADE_{grade:0000}", GradeNames[grade - 1].English, GradeNames[grade - 1].Chinese);
            book.Add(new ConstellationJewelrySynthetic(Cells.None) { Index = grade, Grade = grade, RequireAmount = 3, RequireCurrencyType = CurrencyType.VeskoCoin, RequireCurrencyAmount = 50 * grade, RequireSaveTypeTicketAmount = grade });
        }

        // The row of the highest level is read once more after the last success.
        for (var level = 0; level <= 10; level++)
            book.Add(new ConstellationJewelryEnhance(Cells.None) { Index = level + 1, Level = level, RequireExp = 1000 * (level + 1) * (level + 1), BaseEnhanceProbability = 10000 - 850 * level, ObtainDesirePoint = 1000 + 100 * (10 - level) });
    }

    static ConstellationJewelry Jewel(int index, int cut, int grade)
    {
        var amount = Cuts[cut].Amount * grade * grade;
        var levels = grade == TopGrade ? 11 : 1;
        return new ConstellationJewelry(Cells.None)
        {
            Index = index, GlobalIndex = FirstJewel + index - 1, IconName = $"{JewelIcons.Names[cut]}_{grade}", GroupIndex = cut + 1, Grade = grade,
            OnSlotAbilityType = Cuts[cut].Type, OnSlotAbilityRefType = AbilityRefType.Percent, OnSlotAbilityAmount = amount,
            OnSlotAbilityAmountsPerLevel = string.Join('|', Enumerable.Range(0, levels).Select(level => amount * level / 5)),
            SellCurrencyType = CurrencyType.Gold, SellPrice = 100 * grade,
        };
    }
}
