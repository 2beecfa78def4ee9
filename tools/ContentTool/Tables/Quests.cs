using static Quellor.Game.MasterData.TrackingType;

namespace ContentTool.Tables;

/// <summary>
/// The main quest, and the goals that run beside it. The game's lessons are tied to the main quest's numbers 1, 2, 4, 9, 13,
/// 16, 20, 21, 26, 27, 29, 30, 34, 37, 38, 39, 42, 43 and 48: those goals must stay where they are. It pays most of the coins, so it
/// never asks for what only coins can buy, but for draws, which count from the beginning: nobody may run out before a goal.
/// </summary>
static class Quests
{
    public const int FirstGoal = 11200;

    /// <summary>What it counts, of which kind, how much of it, and the coins it pays. <paramref name="FromBefore"/>: what was done earlier counts too.</summary>
    sealed record Goal(TrackingType Counts, string Of, double Amount, int Coins, string English, string Chinese, bool FromBefore = false)
    {
        /// <summary>What a goal that never ends asks for on top, each time round.</summary>
        public double More { get; init; } = Amount;
    }

    static readonly Goal[] Main =
    [
        new(CatchFishCount, "All", 1, 50, "Catch your first fish", "钓上第一条鱼", true),
        new(TrackingType.NormalAbilityUpgrade, "1", 2, 50, "Raise Attack twice", "提升攻击力2次", true),
        new(CatchFishCount, "All", 3, 50, "Catch 3 fish", "钓到3条鱼"),
        new(ReachStage, "None", 2, 100, "Land the first boss", "拿下第一条鱼王", true),
        new(TrackingType.NormalAbilityUpgrade, "2", 2, 50, "Raise Health twice", "提升体力2次", true),
        new(TrackingType.NormalAbilityUpgrade, "1", 3, 60, "Raise Attack 3 times", "提升攻击力3次", true),
        new(ReachStage, "None", 3, 100, "Reach stage 3", "到达第3关", true),
        new(TrackingType.NormalAbilityUpgrade, "3", 1, 60, "Raise Critical chance", "提升暴击率", true),
        new(Gacha, "Equipment", 40, 100, "Open 40 gear bottles", "开启40个装备瓶", true),
        new(EquipEquipment, "All", 4, 60, "Put on something better", "换上更好的装备", true),
        new(EnhanceEquipment, "All", 3, 60, "Enhance gear 3 times", "强化装备3次", true),
        new(ReachStage, "None", 5, 100, "Reach stage 5", "到达第5关", true),
        new(GetCharacterSkill, "All", 1, 100, "Learn a skill", "学会一个技能", true),
        new(UseCharacterSkill, "All", 3, 60, "Use skills 3 times", "使用技能3次"),
        new(CatchFishCount, "Boss", 1, 80, "Land another boss", "再拿下一条鱼王"),
        new(Gacha, "Equipment", 90, 100, "Open 90 gear bottles", "开启90个装备瓶", true),
        new(SyntheticEquipment, "All", 1, 80, "Fuse 5 pieces of gear", "把五件装备合成一件更好的", true),
        new(TrackingType.NormalAbilityUpgrade, "4", 2, 80, "Raise Critical damage twice", "提升暴击伤害2次", true),
        new(ReachStage, "None", 8, 120, "Reach stage 8", "到达第8关", true),
        new(UseBaitBuff, "None", 1, 80, "Call the ship's cat", "呼唤船猫"),
        new(UseBuff, "All", 1, 100, "Catch a tailwind", "借一次顺风", true),
        new(TrackingType.NormalAbilityUpgrade, "5", 2, 80, "Raise Cheered attack twice", "提升船猫助攻2次", true),
        new(ReachStage, "None", 10, 150, "Reach stage 10", "到达第10关", true),
        new(TrackingType.NormalAbilityUpgrade, "6", 2, 80, "Raise Cheered speed twice", "提升船猫助速2次", true),
        new(ReachMap, "None", 2, 200, "Sail to Turtlenap Lagoon", "驶向龟眠礁湖", true),
        new(DisplayOnAquarium, "None", 1, 150, "Give a fish a home in the aquarium", "给水族馆添一位住户", true),
        new(CatchFishCount, "Boss", 3, 100, "Land 3 bosses", "拿下3条鱼王"),
        new(UseBaitBuff, "None", 5, 100, "Call the ship's cat 5 times", "呼唤船猫5次"),
        new(OpenUi, "16", 1, 50, "Read your mail", "看看信箱", true),
        new(TryEntryTypeContent, "GoldenSeaArea", 1, 150, "Visit Goldenhush Banks", "造访万金渔场", true),
        new(TrackingType.NormalAbilityUpgrade, "1", 15, 120, "Raise Attack 15 times", "提升攻击力15次", true),
        new(ReachMap, "None", 3, 350, "Sail to Petalfall Strait", "驶向落樱海峡", true),
        new(SyntheticEquipment, "All", 10, 120, "Fuse gear 10 times", "合成装备10次", true),
        new(OpenUi, "15", 1, 50, "Look at your list of goals", "看看目标清单", true),
        new(Gacha, "Equipment", 150, 200, "Open 150 gear bottles", "开启150个装备瓶", true),
        new(CatchFishCount, "Boss", 10, 200, "Land 10 bosses", "拿下10条鱼王"),
        new(TryEntryTypeContent, "WorldFishingContest", 1, 150, "Enter the contest at Thousand-Pennant Harbour", "参加千旗大港的钓鱼大赛", true),
        new(NewLicense, "All", 1, 300, "Earn the Puddle Permit", "考取水洼许可证", true),
        new(ObtainAquariumReward, "None", 1, 100, "Collect what the aquarium earned", "领取水族馆的收入", true),
        new(ReachMap, "None", 4, 300, "Sail to Rainbow's End", "驶向虹尾海岸", true),
        new(EnhanceEquipment, "All", 20, 150, "Enhance gear 20 times", "强化装备20次"),
        new(TryEntryTypeContent, "ConquerorOfSea", 1, 200, "Face the grudge of Hollowmaw", "直面噬船渊的怨念", true),
        new(ProskillUpgrade, "All", 1, 150, "Spend sea energy on a mastery", "用海洋能量提升一项专精", true),
        new(RefreshLicense, "None", 1, 100, "Redraw your licence", "重抽一次执照能力"),
        new(TranscendenceEquipment, "All", 1, 150, "Raise the limit of a piece of gear", "突破一件装备的上限", true),
        new(CatchFishCount, "All", 60, 200, "Catch 60 fish", "钓到60条鱼"),
        new(UseCharacterSkill, "All", 150, 200, "Use skills 150 times", "使用技能150次"),
        new(Gacha, "Artifact", 1, 200, "Open a relic bottle", "开启一个遗宝瓶"),
        new(TryEnhanceArtifact, "All", 3, 150, "Wake up relics 3 times", "唤醒遗宝3次"),
        new(ReachMap, "None", 5, 350, "Sail to Jademist Pillars", "驶向翠雾千峰", true),
        new(TrackingType.NormalAbilityUpgrade, "All", 200, 200, "Raise abilities 200 times", "提升能力200次"),
        new(CatchFishCount, "Boss", 25, 200, "Land 25 bosses", "拿下25条鱼王"),
        new(EnhanceEquipment, "All", 50, 200, "Enhance gear 50 times", "强化装备50次"),
        new(ProskillUpgrade, "All", 8, 200, "Raise masteries 8 times", "提升专精8次", true),
        new(ReachMap, "None", 6, 400, "Sail to Saffron Gulf", "驶向番红沙湾", true),
        new(SyntheticEquipment, "All", 40, 200, "Fuse gear 40 times", "合成装备40次", true),
        new(Gacha, "Equipment", 300, 200, "Open 300 gear bottles", "开启300个装备瓶", true),
        new(RefreshLicense, "None", 3, 300, "Redraw your licence 3 times", "重抽执照能力3次"),
        new(CatchFishCount, "All", 400, 200, "Catch 400 fish", "钓到400条鱼"),
        new(ReachMap, "None", 7, 300, "Sail to Lanternwake Bay", "驶向千灯湾", true),
        new(EnhanceEquipment, "All", 100, 200, "Enhance gear 100 times", "强化装备100次"),
        new(ClearEntryTypeContent, "GoldenSeaArea", 3, 200, "Clear stage 3 of Goldenhush Banks", "通过万金渔场第3关", true),
        new(TranscendenceEquipment, "All", 3, 200, "Raise the limits of gear 3 times", "突破装备上限3次", true),
        new(Gacha, "Artifact", 20, 200, "Open 20 relic bottles", "开启20个遗宝瓶"),
        new(ReachMap, "None", 8, 300, "Sail to Whalesong Floes", "驶向鲸歌浮冰", true),
        new(ClearEntryTypeContent, "WorldFishingContest", 3, 200, "Win stage 3 of the contest", "赢下钓鱼大赛第3关", true),
        new(TrackingType.NormalAbilityUpgrade, "All", 1000, 300, "Raise abilities 1,000 times", "提升能力1000次"),
        new(CatchFishCount, "Boss", 150, 300, "Land 150 bosses", "拿下150条鱼王"),
        new(ReachMap, "None", 9, 300, "Sail to Grumblecone Isles", "驶向闷雷火山岛", true),
        new(UseBaitBuff, "None", 80, 300, "Call the ship's cat 80 times", "呼唤船猫80次"),
        new(UseCharacterSkill, "All", 2000, 300, "Use skills 2,000 times", "使用技能2000次"),
        new(Gacha, "ConstellationJewelry", 100, 300, "Find 100 star jewels", "寻找100颗宝石"),
        new(CatchFishCount, "All", 1500, 300, "Catch 1,500 fish", "钓到1500条鱼"),
        new(ReachMap, "None", 10, 300, "Sail to Northglow Fjord", "驶向极光峡湾", true),
        new(Gacha, "Equipment", 800, 300, "Open 800 gear bottles", "开启800个装备瓶", true),
        new(TryEnhanceArtifact, "All", 100, 300, "Wake up relics 100 times", "唤醒遗宝100次"),
        new(CatchFishCount, "Boss", 200, 300, "Land 200 bosses", "拿下200条鱼王"),
        new(ReachMap, "None", 11, 300, "Sail to Starfall Deep", "驶向星落之渊", true),
        new(ReachStage, "None", 40, 600, "Reach stage 40 of Starfall Deep", "到达星落之渊第40关", true),
        new(CatchFishCount, "All", 1000, 200, "Look for the one that got away", "去找跑掉的那条鱼"),
    ];

    /// <summary>They never end. Those that anybody can reach on any day rise slowly, so that no day goes by without one.</summary>
    static readonly Goal[] Endless =
    [
        new(CatchFishCount, "All", 100, 30, "Catch fish", "钓鱼"),
        new(CatchFishCount, "Boss", 20, 40, "Land bosses", "拿下鱼王"),
        new(TrackingType.NormalAbilityUpgrade, "All", 50, 20, "Raise abilities", "提升能力"),
        new(EnhanceEquipment, "All", 20, 20, "Enhance gear", "强化装备"),
        new(SyntheticEquipment, "All", 10, 20, "Fuse gear", "合成装备"),
        new(TranscendenceEquipment, "All", 3, 40, "Raise limits of gear", "突破装备上限"),
        new(Gacha, "Equipment", 100, 35, "Open bottles with gear", "开启装备瓶"),
        new(Gacha, "Artifact", 10, 35, "Open bottles with relics", "开启遗宝瓶"),
        new(Gacha, "ConstellationJewelry", 10, 35, "Find star jewels", "寻找宝石"),
        new(UseCharacterSkill, "All", 300, 20, "Use skills", "使用技能"),
        new(EnhanceCharacterSkill, "All", 5, 35, "Improve skills", "升级技能"),
        new(TryEnhanceArtifact, "All", 10, 30, "Wake up relics", "唤醒遗宝"),
        new(ProskillUpgrade, "All", 20, 30, "Raise masteries", "提升专精"),
        new(UseBaitBuff, "None", 20, 20, "Call the ship's cat", "呼唤船猫"),
        new(UseBuff, "All", 5, 30, "Catch a tailwind", "借顺风"),
        new(AccountLevelUp, "None", 5, 30, "Gain levels", "提升等级") { More = 1 },
        new(PlaySeconds, "None", 1200, 10, "Be at sea", "出海") { More = 60 },
        new(TryEntryTypeContent, "All", 5, 35, "Visit special seas", "造访特殊海域"),
        new(RefreshLicense, "None", 5, 30, "Redraw the licence", "重抽执照能力"),
        new(ClearDailyAchievement, "None", 5, 20, "Finish daily goals", "完成每日目标") { More = 1 },
    ];

    static readonly Goal[] Daily =
    [
        new(CatchFishCount, "All", 50, 20, "Catch 50 fish today", "今日钓到50条鱼"),
        new(CatchFishCount, "Boss", 8, 20, "Land 8 bosses today", "今日拿下8条鱼王"),
        new(TrackingType.NormalAbilityUpgrade, "All", 20, 20, "Raise abilities 20 times today", "今日提升能力20次"),
        new(EnhanceEquipment, "All", 5, 20, "Enhance gear 5 times today", "今日强化装备5次"),
        new(Gacha, "Equipment", 10, 20, "Open 10 gear bottles today", "今日开启10个装备瓶"),
        new(UseCharacterSkill, "All", 50, 20, "Use skills 50 times today", "今日使用技能50次"),
        new(UseBaitBuff, "None", 5, 20, "Call the ship's cat 5 times today", "今日呼唤船猫5次"),
        new(PlaySeconds, "None", 1800, 30, "Be at sea for half an hour today", "今日出海半小时"),
    ];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Main.Length; i++) Add(book, Main[i], AchievementType.Main, FirstGoal + i, 1, i == Main.Length - 1 ? -1 : i + 2, again: i == Main.Length - 1);
        for (var i = 0; i < Endless.Length; i++) Add(book, Endless[i], AchievementType.Common, 12000 + i, 101 + i, -1, again: true);
        for (var i = 0; i < Daily.Length; i++) Add(book, Daily[i], AchievementType.Daily, 13000 + i, 201 + i, -1);
    }

    static void Add(ContentBook book, Goal goal, AchievementType type, int globalIndex, int group, int next, bool again = false) => book.Add(new Achievement(Cells.None)
    {
        Index = book.Next<Achievement>(), GlobalIndex = globalIndex, GroupIndex = group, NameIndex = book.Text($"NAME_ACHIEVEMENT_{globalIndex}", goal.English, goal.Chinese), AchievementType = type,
        TrackingType = goal.Counts, CustomIdentifierType = goal.Of, BaseRequireCount = goal.Amount.ToString(System.Globalization.CultureInfo.InvariantCulture), NextAchievementIndex = next,
        AddedNextCount = again ? (int)goal.More : 0, RewardAmount = goal.Coins, RetroactiveApplication = goal.FromBefore, ProgressSubtract = again,
    });
}
