using Quellor.Art.Icons;
using static Quellor.Game.MasterData.AbilityType;
using static Quellor.Game.MasterData.CurrencyType;

namespace ContentTool.Tables;

/// <summary>Everything that is counted in the purse, and the cheers and clips that fill it.</summary>
static class Currencies
{
    const InventoryItemType Purse = InventoryItemType.Currency, Ticket = InventoryItemType.Ticket, Hidden = InventoryItemType.None;

    /// <summary>In the order of their numbers, which is also that of their pictures.</summary>
    static readonly (CurrencyType Type, InventoryItemType Tab, string English, string Chinese, string Said, string SaidChinese)[] All =
    [
        (VeskoCoin, Purse, "Star Coin", "星币", "Accepted in every port. Fell from the sky, probably.", "各港通用，多半是天上掉下来的。"),
        (Gold, Purse, "Gold", "金币", "Fish don't need it. That is why they have so much.", "鱼用不上，所以存了很多。"),
        (TranscendenceStone, Purse, "Rise Stone", "突破石", "Talks gear into more than it thought possible.", "能说服装备突破自己。"),
        (ArtifactBoxMaterial, Purse, "Relic Shard", "遗宝碎片", "Part of something old. Nobody kept the manual.", "古老物件的一角，说明书没留下。"),
        (FishMedal, Purse, "Fish Medal", "鱼形勋章", "Awarded for weight. The fish's, not yours.", "按体重颁发，鱼的，不是你的。"),
        (ShipMaterial, Purse, "Ship's Timber", "造船木料", "Floats. That is most of the job.", "能浮，这就成功了一大半。"),
        (EnergyOfSea, Purse, "Sea Energy", "海洋能量", "The feeling after a swim, bottled.", "游完泳的那种感觉，装瓶。"),
        (GoldenSeaAreaTicket, Ticket, "Golden Banks Ticket", "万金渔场票", "One trip to Goldenhush Banks, after goal 25. Whisper, please.", "前往万金渔场一次，完成旅程第25个目标后可用。请小声。"),
        (ShipwreckSeaAreaTicket, Hidden, "Wreck Ticket", "沉船海域票", "For the wreck sea. Nobody sails there until somebody finds it again.", "前往沉船海域。要等有人重新找到它才能出发。"),
        (WorldFishingContestTicket, Ticket, "Contest Ticket", "大赛入场券", "One round of the fishing contest, after goal 25. Admits one alibi.", "参加钓鱼大赛一次，完成旅程第25个目标后可用。可带一个借口。"),
        (ConquerorOfSeaTicket, Ticket, "Conqueror's Ticket", "征服者船票", "One pull at the ruler of Hollowmaw, after goal 25. No window seats.", "挑战噬船渊的海王一次，完成旅程第25个目标后可用。没有靠窗座。"),
        (EquipmentGacha10Ticket, Ticket, "10 Gear Bottles", "10个装备瓶", "Ten chances to say \"almost\".", "十次说“差一点”的机会。"),
        (ArtifactGacha1Ticket, Ticket, "Relic Bottle", "1个遗宝瓶", "One dive, one surprise.", "潜一次，惊喜一次。"),
        (CharacterSkillGacha1Ticket, Hidden, "Skill Bottle", "1个技能瓶", "Good for one bright idea.", "可兑换一个好主意。"),
        (EquipmentGacha50Ticket, Ticket, "50 Gear Bottles", "50个装备瓶", "Bring a bag.", "请自带袋子。"),
        (ArtifactGacha10Ticket, Ticket, "10 Relic Bottles", "10个遗宝瓶", "Ten dives. Dry your hair afterwards.", "潜十次，记得擦干头发。"),
        (CharacterSkillGacha10Ticket, Hidden, "10 Skill Bottles", "10个技能瓶", "Ten bright ideas, unsorted.", "十个好主意，未分类。"),
        (Mileage, Purse, "Paper Boat", "纸船", "Folded from old receipts. The shop collects them.", "用旧收据折的，集市在回收。"),
        (RouletteCoin, Purse, "Wheel Coin", "船舵币", "Both sides say \"again\".", "两面都写着“再来”。"),
        (KrakenTicket, Ticket, "Kraken Ticket", "海怪票", "One fight with the kraken, from level 38 on. Signed eight times.", "挑战海怪一次，38级后可用。上面有八个签名。"),
        (MorayPoint, Purse, "Moray Token", "海鳗代币", "Slippery money.", "滑溜溜的钱。"),
        (KrakoonTicket, Ticket, "Great Kraken Ticket", "巨海怪票", "One fight with the kraken among the Monsters of the Sea, after goal 25. Signed in capitals.", "在深海巨兽中挑战海怪一次，完成旅程第25个目标后可用。签名全是大写。"),
        (GuideOfNightSky, Purse, "Night Guide", "夜空指南", "Shows where the jewels among the stars hang loose.", "标出了星间哪些宝石快掉了。"),
        (EnergyOfLife, Purse, "Life Energy", "生命能量", "Every fish leaves a little with you.", "每条鱼都会留给你一点。"),
        (LeviathanTicket, Ticket, "Leviathan Ticket", "海龙票", "One fight with the leviathan, from level 110 on. Mind the gap between head and tail.", "挑战海龙一次，110级后可用。请注意头尾之间的距离。"),
        (VictorPoint, Purse, "Victor's Token", "胜者代币", "Proof that you were there and it wasn't pretty.", "证明你到过现场，场面不太好看。"),
        (SyntheticSaveTypeTicket, Ticket, "Same-Cut Ticket", "同款保留券", "The jeweller promises not to get creative.", "珠宝匠保证不自由发挥。"),
        (LeviakhanTicket, Ticket, "Great Leviathan Ticket", "巨海龙票", "One fight with the leviathan among the Monsters of the Sea, after goal 25. Valid for its whole length.", "在深海巨兽中挑战海龙一次，完成旅程第25个目标后可用。全长有效。"),
        (Conch, Hidden, "Conch", "海螺", "Hold it to your ear: it is for you.", "放到耳边，是找你的。"),
        (Pearl, Hidden, "Pearl", "珍珠", "An oyster's way of changing the subject.", "牡蛎转移话题的方式。"),
        (HydraTicket, Ticket, "Hydra Ticket", "九头蛇票", "One fight with the hydra, from level 400 on. You will be outnumbered.", "挑战九头蛇一次，400级后可用。对面人多。"),
        (NewCharacterPoint, Purse, "Newcomer's Token", "新人代币", "Welcome aboard. This one is on the house.", "欢迎登船，这个我们请客。"),
        (HydraArcReactorTicket, Ticket, "Great Hydra Ticket", "巨九头蛇票", "One fight with the hydra among the Monsters of the Sea, after goal 25. All heads have agreed.", "在深海巨兽中挑战九头蛇一次，完成旅程第25个目标后可用。所有脑袋都同意了。"),
    ];

    /// <summary>
    /// The ship's cat cheers for half an hour after a clip. Attack and health rise by a fifth only, so that whoever likes no clips
    /// doesn't fall behind. Saves know each cheer by its place here.
    /// </summary>
    static readonly (string Icon, string English, string Chinese, AbilityType Type, int Amount, int Ad)[] Cheers =
    [
        ("Coin attack", "Hit It!", "打它！", CoinBuffAttackDamagePercent, 2000, 3001), ("Coin health", "Hang In There!", "撑住！", CoinBuffHealthPercent, 2000, 3002), ("More gold", "Make It Rain!", "发财啦！", AddGoldPercent, 10000, 3003),
        ("Final skill damage", "Show-off!", "露一手！", FinallySkillDamagePercent, 10000, 3004), ("Coin experience", "Take Notes!", "学着点！", CoinBuffExpPercent, 10000, 3013),
    ];

    static readonly string[] Clips =
    [
        "rv_reward_buff_atkX2", "rv_reward_buff_hpX2", "rv_reward_buff_goldX2", "rv_reward_buff_auraX2", "rv_reward_aquarium_goldX2", "rv_reward_shop_freeVC_1000", "rv_reward_shop_freeVC_2000",
        "rv_reward_roulette_freecoin", "rv_reward_offlinerewardX2", "rv_reward_gacha_rod", "rv_reward_gacha_reel", "rv_reward_gacha_lure", "rv_reward_buff_expX2",
    ];

    static readonly (CurrencyType Currency, int Amount, int Probability)[] Wheel =
    [
        (VeskoCoin, 10, 2500), (EnergyOfSea, 50, 2000), (FishMedal, 5, 1500), (TranscendenceStone, 15, 1500), (EnergyOfLife, 300, 1200), (VeskoCoin, 50, 800), (GuideOfNightSky, 30, 450), (VeskoCoin, 300, 50),
    ];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < All.Length; i++)
        {
            var (type, tab, english, chinese, said, saidChinese) = All[i];
            var desc = book.Text($"DESC_CURRENCY_{i:0000}", said, saidChinese);
            book.Add(new Currency(Cells.None)
            {
                Index = i + 1, GlobalIndex = (int)type, CurrencyType = type, IconIndex = PurseIcons.All[i].Name, NameIndex = book.Text($"NAME_CURRENCY_{i:0000}", english, chinese), DescIndex = desc, TooltipIndex = desc,
                InventoryItemType = tab, InventoryOrder = i + 1,
            });
        }
        book.Add(Cheers.Select((cheer, i) => new CoinBuff(Cells.None)
        {
            Index = i + 1, IconIndex = cheer.Icon, NameIndex = book.Text($"NAME_BUFF_{i + 1:0000}", cheer.English, cheer.Chinese), AbilityType = cheer.Type, AbilityRefType = AbilityRefType.Percent,
            AbilityAmount = cheer.Amount, DurationSeconds = 1800, AdsType = cheer.Ad,
        }));
        book.Add(Clips.Select((clip, i) => new Advertisement(Cells.None) { Index = i + 1, Name = clip, PageType = AdPageType.Rewarded, Aos = clip, Ios = clip }));
        book.Add(Wheel.Select((slot, i) => new RouletteReward(Cells.None) { Index = i + 1, RewardGlobalIndex = (int)slot.Currency, RewardAmount = slot.Amount, Probability = slot.Probability }));
    }
}
