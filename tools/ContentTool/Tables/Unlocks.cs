using static Quellor.Game.MasterData.ContentPageType;
using static Quellor.Game.MasterData.ContentType;

namespace ContentTool.Tables;

/// <summary>
/// The doors of the game, and what opens them: a goal of the main quest, counted from 1, or a level. Whatever makes the first hour
/// is open from the start.
/// </summary>
static class Unlocks
{
    static readonly (ContentType Type, ContentPageType Opens, string English, string Chinese, int AfterGoal, int Level)[] All =
    [
        (Lobby, Page, "Deck", "甲板", 0, 0),
        (ContentType.Gacha, Page, "Bottles", "漂流瓶", 3, 0),
        (Character, SidePopup, "Growth", "成长", 1, 0),
        (ContentType.Equipment, SidePopup, "Gear", "装备", 3, 0),
        (ContentType.Artifact, SidePopup, "Relics", "遗宝", 25, 0),
        (ContentType.CharacterSkill, SidePopup, "Skills", "技能", 12, 0),
        (SecretSea, SidePopup, "Special Seas", "特殊海域", 25, 0),
        (ContentType.Shop, Page, "Shop", "集市", 25, 0),
        (ContentType.FishCollection, Page, "Fish Book", "鱼类图鉴", 7, 0),
        (SecretSeaFishwreckSeaArea, Page, "Wreck Sea", "沉船海域", 0, 9999), // nobody has found it yet
        (SecretSeaFishingContest, Page, "Fishing Contest", "钓鱼大赛", 25, 0),
        (SecretSeaGoldenFishery, Page, "Goldenhush Banks", "万金渔场", 25, 0),
        (SecretSeaConquerorOfSea, Page, "Conqueror of the Sea", "征服之海", 25, 0),
        (Event, Popup, "Events", "活动", 0, 0),
        (SeasonPass, Popup, "Season Pass", "赛季通行证", 25, 0),
        (ContentType.Achievement, Popup, "Goals", "目标", 17, 0),
        (Mail, Popup, "Mail", "信箱", 15, 0),
        (Notice, Popup, "Notices", "公告", 0, 0),
        (Attendance, Popup, "Attendance", "签到", 26, 0),
        (Setting, Popup, "Settings", "设置", 0, 0),
        (Ranking, Popup, "Rankings", "排行榜", 24, 0),
        (Roulette, Popup, "Helm of Fortune", "幸运船舵", 22, 0),
        (Inventory, SidePopup, "Ship's hold", "船舱", 10, 0),
        (Aquarium, Page, "Aquarium", "水族馆", 25, 0),
        (SaveUsKraken, Page, "The Kraken", "海怪来袭", 0, 38),
        (SecretSeaMonstersOfSea, Page, "Monsters of the Sea", "深海巨兽", 25, 0),
        (ContentType.Constellation, Page, "Stars", "星座", 0, 34),
        (ContentType.NewAquarium, Page, "Great Tanks", "大水族馆", 25, 0),
        (SaveUsLeviathan, Page, "The Leviathan", "海龙来袭", 0, 110),
        (ContentType.NormalAbilityUpgrade, SidePopup, "Abilities", "基础能力", 1, 0),
        (License, SidePopup, "Licence", "钓鱼执照", 25, 0),
        (ProskillUpgrade, SidePopup, "Masteries", "专精", 25, 0),
        (ContentType.Gear, SidePopup, "Tackle", "渔具", 0, 0),
        (Avatar, SidePopup, "Outfits", "服装", 25, 0),
        (BaitBuff, Popup, "The ship's cat", "船猫", 3, 0), // something to do in the first great fight
        (ContentType.CoinBuff, Popup, "Tailwind", "顺风加成", 20, 0),
        (SaveUsHydra, Page, "The Hydra", "九头蛇来袭", 0, 400),
    ];

    public static void Write(ContentBook book) => book.Add(All.Select(content => new Content(Cells.None)
    {
        Index = (int)content.Type + 1, ContentType = content.Type, ContentPageType = content.Opens, AccountLevelForUnlock = content.Level,
        AchievementGlobalIndexForUnlock = content.AfterGoal == 0 ? 0 : Quests.FirstGoal + content.AfterGoal - 1, NameIndex = book.Text($"NAME_CONTENT_{(int)content.Type:0000}", content.English, content.Chinese),
    }));
}
