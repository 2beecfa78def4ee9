using static Quellor.Game.MasterData.AbilityType;

namespace ContentTool.Tables;

/// <summary>Relics from the sea floor. Each is named after its picture and gives one ability while it is owned.</summary>
static class Relics
{
    public const int First = 4000;

    static readonly (string Art, string Chinese, AbilityType Type, int PerLevel, string English, string Said)[] All =
    [
        ("Patient Compass", "耐心罗盘", FinallyAttackDamagePercent, 60, "It has time. So has your attack.", "它不急，你的攻击也不急。"),
        ("Ship in a Bottle", "瓶中船", FinallyHealthPercent, 60, "The crew inside is in better health than you.", "瓶里的船员比你健康。"),
        ("Admiral's Wheel", "将军的舵轮", FinallyCriticalDamagePercent, 80, "It still steers, mostly into things.", "还能转舵，大多是撞上去。"),
        ("Keeper's Lantern", "守塔人的灯", DamagePercentAgainstNormalFish, 80, "Fish come to look. That is their mistake.", "鱼凑过来看，这就是它们的失误。"),
        ("Drowned Crown", "沉没王冠", DamagePercentAgainstBossFish, 80, "Great fish don't like who wears it now.", "鱼王不喜欢它的新主人。"),
        ("Tide Trident", "潮汐三叉戟", FinallySkillDamagePercent, 80, "Three points in favour of your skills.", "三个尖，三个支持你技能的理由。"),
        ("Sleepy Idol", "瞌睡神像", DecreaseNormalFishDamagePercent, 20, "It yawns, and the fish bite softer.", "它一打哈欠，鱼咬得就轻了。"),
        ("Endless Hourglass", "无尽沙漏", IncreaseBossFightSeconds, 40, "One more grain. Always one more.", "再来一粒，永远再来一粒。"),
        ("Whale-song Horn", "鲸歌号角", AddExpPercent, 50, "Whales tell long stories. One learns.", "鲸鱼的故事很长，听着长见识。"),
        ("Moonstone Eye", "月石之眼", CriticalDamagePercent, 100, "It blinks before you strike.", "你出手前，它会眨一下。"),
        ("Mermaid's Mirror", "人鱼之镜", DecreaseBossFishDamagePercent, 20, "Great fish stop to fix their scales.", "鱼王会停下来整理鳞片。"),
        ("Sealed Map", "封印海图", AddGoldPercent, 50, "X marks the receipt.", "叉号标的是收据。"),
        ("Captain's Pipe", "船长的烟斗", HealthDrain, 3, "No smoke, just deep breaths.", "没有烟，只有深呼吸。"),
        ("Barnacle Anchor", "藤壶船锚", Health, 150, "Heavy, and full of company.", "很沉，而且住户很多。"),
        ("Singing Music Box", "唱歌八音盒", ReduceSkillCooltimePercent, 10, "Skills hurry to skip the second verse.", "技能赶着跳过第二段。"),
        ("Jade Minnow", "翡翠小鱼", AddEnergyOfLifePercent, 60, "It was alive this morning, it says.", "它说早上自己还活着。"),
        ("Seven-league Boot", "七里靴", AttackSpeed, 20, "Only one. You will hop.", "只有一只，你得跳着走。"),
        ("Star of the Reef", "礁石之星", FinallyTransCriticalDamagePercent, 80, "Signs autographs with all five arms.", "用五只手臂签名。"),
        ("Leviathan Tooth", "海龙之牙", AttackDamage, 150, "The fairy paid a lot for this one.", "牙仙为它花了大价钱。"),
        ("Brass Sextant", "黄铜六分仪", GoldenFisheryRewardPercent, 50, "Knows exactly where the money is.", "准确知道钱在哪里。"),
        ("Raven Quill", "渡鸦之羽", DecreaseEnhanceCostPercent, 20, "Writes discounts. Nobody checks.", "会写折扣，没人核对。"),
        ("Coral Comb", "珊瑚梳", WorldFishingContestRewardPercent, 50, "Judges love a tidy angler.", "评委喜欢整洁的钓手。"),
        ("Nine-knot Rope", "九结绳", BaitAttackDamagePercent, 100, "Eight knots for the fish, one for luck.", "八个结给鱼，一个结求好运。"),
        ("Fortune Goblet", "幸运杯", AddGoldOnAquarium, 80, "Half full. Then full. Then gold.", "半满，全满，满是金。"),
        ("Weather Cockerel", "风信鸡", ConquerorOfSeaRewardPercent, 50, "Points at trouble and crows.", "指着麻烦打鸣。"),
        ("Amber with a Secret", "藏秘琥珀", TransCriticalDamagePercent, 100, "Whatever it is, it has just turned round.", "不管里面是什么，它刚刚转过身来。"),
        ("Turtle-shell Shield", "龟甲盾", DecreaseBossFishHealthPercent, 10, "The turtle is fine. It has a spare.", "乌龟没事，它有备用的。"),
        ("Wishing Bell", "许愿铃", DecreaseNormalFishHealthPercent, 10, "Ring once for supper.", "摇一下，开饭。"),
    ];

    public static int Count => All.Length;

    public static void Write(ContentBook book) => book.Add(All.Select((relic, i) => new Artifact(Cells.None)
    {
        Index = i + 1, GlobalIndex = First + i, NameIndex = book.Text($"NAME_ARTIFACT_{i + 1:0000}", relic.Art, relic.Chinese), IconIndex = relic.Art,
        AbilityDescIndex = book.Text($"DESC_ARTIFACT_{i + 1:0000}", relic.English, relic.Said),
        OwnAbilityType1 = relic.Type, OwnAbilityRefType1 = AbilityRefType.Percent, OwnAbilityBase1 = 0, OwnAbilityIncrease1 = relic.PerLevel,
        InventoryItemType = InventoryItemType.Currency, SellCurrencyType = CurrencyType.ArtifactBoxMaterial, SellPrice = 1,
    }));
}
