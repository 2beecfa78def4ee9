using static Quellor.Game.MasterData.CurrencyType;

namespace ContentTool.Tables;

/// <summary>What the shop sells. Other parts of the game ask for some products by their id, or by the number of a sea.</summary>
static class ShopShelves
{
    const int FirstProduct = 10001, FirstSeaChest = 10701, SeaChests = 13, FirstHardChest = 10801;

    sealed record Product(ShopType Shelf, string Id, string English, string Chinese, string Said, string SaidChinese, int Price, params (int Item, long Amount)[] Grants)
    {
        public PurchaseType Pays { get; init; } = PurchaseType.InAppPurchase;
        public CurrencyType PaidWith { get; init; }
        public int Limit { get; init; }
        public RefreshDurationType Renews { get; init; }
        public int Recommended { get; init; }
        public int Kind { get; init; }
        public int Bonus { get; init; }
        public GameSystem Unlocks { get; init; }
        public int GlobalIndex { get; init; }
        public int Order { get; init; }
        public string Icon { get; init; } = "Star coin";
        /// <summary>Given elsewhere. It keeps its place, by which saves know the products.</summary>
        public bool IsGone { get; init; }
    }

    const int Once = 1;

    static readonly Product[] Products =
    [
        new(ShopType.Package, "115_package_starter", "First Tackle Box", "第一个渔具箱", "Everything a beginner forgets at home.", "新手忘在家里的东西，全在这。", 6, (Of(VeskoCoin), 500), (Of(EnergyOfSea), 200), (Gear.GlobalIndex(EquipmentType.Rod, ItemGradeType.B), 1)) { Limit = 1, Recommended = 1, Icon = "Tackle box" },
        new(ShopType.Package, "package_no_clips", "Quiet Sea", "清静之海", "The cat cheers without a break, and no clip interrupts it.", "船猫不停加油，再没有短片打扰。", 68, (Of(VeskoCoin), 500)) { Kind = Once, Unlocks = GameSystem.RemoveAds, Recommended = 4, Icon = "Quiet sea" },
        new(ShopType.Package, "package_auto_bait", "Cabin Boy", "船舱小弟", "Wakes the ship's cat for you, all day. Is paid in biscuits.", "整天替你叫醒船猫，工资是饼干。", 30, (Of(VeskoCoin), 200)) { Kind = Once, Unlocks = GameSystem.UseBaitBuffAutomatically, Recommended = 5, Icon = "Cabin boy" },
        new(ShopType.Daily, "", "Gull's Gift", "海鸥的礼物", "It dropped something. You may keep it.", "它掉了东西，归你了。", 0, (Of(VeskoCoin), 165), (Of(Mileage), 10)) { Pays = PurchaseType.Free, Limit = 1, Renews = RefreshDurationType.Daily, Recommended = 2, Icon = "Gull's gift" },
        new(ShopType.Daily, "", "Small Change", "零钱", "Fell through the planks. Nobody asked.", "从甲板缝里掉下来的，没人认领。", 0, (Of(VeskoCoin), 10)) { Pays = PurchaseType.Ads, Limit = 3, Renews = RefreshDurationType.Daily, Icon = "Small change" },
        new(ShopType.Daily, "", "Sofa Cushions", "沙发缝", "There is always more between them.", "缝里总还有。", 0, (Of(VeskoCoin), 15)) { Pays = PurchaseType.Ads, Limit = 2, Renews = RefreshDurationType.Daily, Icon = "Sofa cushions" },
        new(ShopType.Daily, "", "Bottled Tide", "瓶装潮水", "Shake before use.", "使用前摇匀。", 50, (Of(EnergyOfSea), 200), (Of(Mileage), 5)) { Pays = PurchaseType.Currency, PaidWith = VeskoCoin, Limit = 5, Renews = RefreshDurationType.Daily, Icon = "Bottled tide" },
        new(ShopType.VeskoCoin, "coins_0060", "Pocket of Stars", "一兜星星", "Jingles when you run.", "跑起来叮当响。", 6, (Of(VeskoCoin), 600)) { Icon = "Pocket of stars" },
        new(ShopType.VeskoCoin, "coins_0300", "Bucket of Stars", "一桶星星", "Spills a little.", "会洒一点。", 30, (Of(VeskoCoin), 3300)) { Bonus = 1000, Icon = "Bucket of stars" },
        new(ShopType.VeskoCoin, "coins_0980", "Net of Stars", "一网星星", "The net will never be the same.", "这张网回不去了。", 98, (Of(VeskoCoin), 11800)) { Bonus = 2000, Icon = "Net of stars" },
        new(ShopType.VeskoCoin, "coins_3280", "Sky, Emptied", "搬空的天", "Astronomers are upset.", "天文学家很不高兴。", 328, (Of(VeskoCoin), 42600)) { Bonus = 3000, Icon = "Sky, emptied" },
        new(ShopType.Mileage, "", "Origami Gear", "折纸换装备", "Ten gear bottles for a fleet of paper.", "一支纸船队换十个装备瓶。", 50, (Of(EquipmentGacha10Ticket), 1)) { Pays = PurchaseType.Currency, PaidWith = Mileage, Icon = "Origami gear" },
        new(ShopType.SavingPot, "piggyBank_01", "Clay Pig", "陶土小猪", "It has been eating well.", "最近伙食不错。", 6, (Of(VeskoCoin), 800)) { Limit = 1 }, new(ShopType.SavingPot, "piggyBank_02", "Tin Pig", "铁皮小猪", "Full of coins, and of itself.", "装满了钱，也装满了自信。", 12, (Of(VeskoCoin), 1800)) { Limit = 1 },
        new(ShopType.SavingPot, "piggyBank_03", "Copper Pig", "铜皮小猪", "Green with envy soon, but still copper.", "迟早会长绿锈，现在还是铜的。", 30, (Of(VeskoCoin), 5000)) { Limit = 1 }, new(ShopType.SavingPot, "piggyBank_04", "Silver Pig", "银皮小猪", "Polishes itself when nobody is looking.", "没人看时会偷偷擦自己。", 68, (Of(VeskoCoin), 12000)) { Limit = 1 },
        new(ShopType.SavingPot, "piggyBank_05", "Golden Pig", "金皮小猪", "Snores in a higher currency.", "打呼噜都很贵气。", 128, (Of(VeskoCoin), 25000)) { Limit = 1 },
        new(ShopType.VIPCard, "vipCard_01", "Captain's Card", "船长卡", "Thirty days of being saluted.", "被敬礼三十天。", 30, (Of(VeskoCoin), 300)) { Icon = "Captain's card" }, new(ShopType.VIPCard, "vipCard_02", "Admiral's Card", "将军卡", "For life. You salute back, slowly.", "终身有效，慢悠悠回个礼。", 68, (Of(VeskoCoin), 800)) { Kind = Once, Icon = "Admiral's card" },
        .. Enumerable.Range(1, 3).Select(pass => new Product(ShopType.SeasonPass, $"seasonpass_{pass:00}", $"Season Pass {pass}", $"赛季通行证{pass}", ShopWords.Passes[pass - 1].English, ShopWords.Passes[pass - 1].Chinese, 68, (Of(VeskoCoin), 100)) { Kind = Once, Unlocks = GameSystem.SeasonPass1 + pass - 1, Icon = $"Season pass {pass}" }),
        .. Enumerable.Range(1, 11).Select(avatar => new Product(ShopType.Avatar, "", Avatars.Name(avatar).English, Avatars.Name(avatar).Chinese, ShopWords.Outfits[avatar - 1].English, ShopWords.Outfits[avatar - 1].Chinese, 500 + 250 * avatar, (Avatars.First + avatar, 1)) { Pays = PurchaseType.Currency, PaidWith = VeskoCoin, Limit = 1, Recommended = avatar == 1 ? 3 : 0, Icon = Quellor.Art.Outfits.Outfit.All[avatar].Name, IsGone = Avatars.SourceOf(avatar) != ContentType.Shop }),
        .. Enumerable.Range(1, SeaChests).Select(sea => Chest(ShopType.Chapter, $"chapter_{sea:00}", FirstSeaChest, sea, 12)),
        .. Enumerable.Range(1, Seas.Home.Length).Select(sea => Chest(ShopType.HardChapter, $"hardchapter_{sea:00}", FirstHardChest, sea, 30)),
        // New products go to the end: saves know them by place.
        new(ShopType.Daily, "", "Sunday Basket", "周日果篮", "Fruit, mostly. Some of it shines.", "多半是水果，有几个会发光。", 0, (Of(VeskoCoin), 100), (Of(Mileage), 50)) { Pays = PurchaseType.Free, Limit = 1, Renews = RefreshDurationType.Weekly },
        Trade(ShopType.Daily, GoldenSeaAreaTicket, 1, VeskoCoin, 60, 2, RefreshDurationType.Daily, "Whisper Pass", "轻声通行证", "The banks are still asleep. Shh.", "渔场还在睡，别吵醒它。", "Golden sea ticket"),
        Trade(ShopType.Daily, WorldFishingContestTicket, 1, VeskoCoin, 80, 1, RefreshDurationType.Daily, "Late Entry", "补报名", "The judges looked the other way.", "评委刚好看向别处。", "Contest ticket"),
        Trade(ShopType.Daily, ConquerorOfSeaTicket, 1, VeskoCoin, 100, 1, RefreshDurationType.Daily, "Second Thoughts", "再想想", "So has the ruler of Hollowmaw.", "噬船渊的海王也在再想想。", "Conqueror's ticket"),
        Trade(ShopType.Daily, EquipmentGacha50Ticket, 2, VeskoCoin, 800, 1, RefreshDurationType.Monthly, "Month's Crate", "月度货箱", "Takes two to carry, and a month to come back.", "两个人才抬得动，一个月才来一回。", "50 gear draws"),
        Trade(ShopType.Mileage, EquipmentGacha50Ticket, 1, Mileage, 220, 0, RefreshDurationType.None, "Origami Crate", "折纸换货箱", "A bigger fleet for a bigger box.", "船队更大，箱子也更大。", "50 gear draws"),
        Trade(ShopType.Mileage, ArtifactGacha10Ticket, 1, ArtifactBoxMaterial, 150, 0, RefreshDurationType.None, "Glue and Patience", "胶水和耐心", "The glue is included. Bring the patience.", "胶水附送，耐心自备。", "10 relic draws"),
        Trade(ShopType.Mileage, ArtifactGacha1Ticket, 1, ArtifactBoxMaterial, 18, 0, RefreshDurationType.None, "Glue", "胶水", "For just one, you won't need the patience.", "只粘一件，用不着耐心。", "1 relic draw"),
        Trade(ShopType.Mileage, EquipmentGacha50Ticket, 1, ShipMaterial, 40, 0, RefreshDurationType.None, "Carpenter's Thanks", "木匠的谢礼", "He needed timber. You need bottles.", "他缺木料，你缺瓶子。", "50 gear draws"),
        Trade(ShopType.Mileage, SyntheticSaveTypeTicket, 5, ShipMaterial, 10, 3, RefreshDurationType.Weekly, "Jeweller's Bench", "珠宝匠的长凳", "Built from your timber. It steadies his hand.", "用你的木料做的，坐着手更稳。", "Same cut ticket"),
        new(ShopType.Package, "package_outfits", "Costume Trunk", "戏服箱", "Four outfits from a theatre that sank. Rave reviews.", "四套服装，来自一家沉了的剧院，好评如潮。", 30, (Avatars.First + 3, 1), (Avatars.First + 4, 1), (Avatars.First + 5, 1), (Avatars.First + 9, 1)) { Limit = 1, Recommended = 6, Icon = "Costume trunk" },
    ];

    static readonly int[] PotSavings = [800, 1800, 5000, 12000, 25000];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Products.Length; i++)
        {
            var p = Products[i];
            book.Add(new Shop(Cells.None)
            {
                Index = i + 1, StoreType = p.IsGone ? StoreType.None : StoreType.Google, GlobalIndex = p.GlobalIndex > 0 ? p.GlobalIndex : FirstProduct + i, IconName = p.Icon,
                NameIndex = book.Text($"NAME_SHOP_{i + 1:0000}", p.English, p.Chinese), DescIndex = book.Text($"DESC_SHOP_{i + 1:0000}", p.Said, p.SaidChinese),
                PurchaseType = p.Pays, ShopType = p.Shelf, SortingOrder = p.Order > 0 ? p.Order : i + 1, Recommended = p.Recommended, ProductType = p.Kind, ProductId = p.Id, AdditionalPercent = p.Bonus,
                LimitPurchaseCount = p.Limit, ProductRefreshDurationType = p.Renews, CurrencyTypeForPurchase = p.PaidWith, Price = p.Price, UnlockGameSystem = p.Unlocks,
                LogId = p.Id, LogPrice = p.Pays == PurchaseType.InAppPurchase ? p.Price : 0, LogProductId = i + 1, ProductIndexes = [.. p.Grants.Select(g => g.Item)], ProductAmounts = [.. p.Grants.Select(g => new System.Numerics.BigInteger(g.Amount))],
            });
        }
        var byId = book.Rows<Shop>().Where(s => s.ProductId != "").ToDictionary(s => s.ProductId);

        var buy = book.Text("DESC_SAVING_POT", "Open the pig", "打开小猪");
        book.Add(PotSavings.Select((savings, i) => new SavingPot(Cells.None) { Index = i + 1, Level = i + 1, Price = byId[$"piggyBank_{i + 1:00}"].Price, Reward = savings, LanId = buy, ShopId = $"piggyBank_{i + 1:00}", TotalReward = savings }));

        for (var pass = 1; pass <= 3; pass++)
        {
            book.Add(new SeasonPassInfo(Cells.None) { Index = pass, GroupIndex = pass, NameIndex = byId[$"seasonpass_{pass:00}"].NameIndex, ShopGlobalIndex = byId[$"seasonpass_{pass:00}"].GlobalIndex });
            for (var step = 1; step <= 30; step++)
                book.Add(new SeasonPassReward(Cells.None)
                {
                    Index = book.Next<SeasonPassReward>(), GroupIndex = pass, ReceivableLevel = (pass - 1) * 300 + step * 10,
                    CommonPassRewardGlobalIndex = Of(step % 3 == 0 ? EnergyOfSea : VeskoCoin), CommonRewardAmount = (10 + step) * (step % 3 == 0 ? 10 : 1), PremiumPassRewardGlobalIndex = Of(step % 3 == 0 ? TranscendenceStone : VeskoCoin), PremiumRewardAmount = 50 + 5 * step,
                });
        }
    }

    /// <summary>Offered once its sea is passed.</summary>
    static Product Chest(ShopType shelf, string id, int first, int sea, int price)
    {
        var wild = shelf == ShopType.HardChapter;
        var (name, chinese) = ShopWords.Chests[sea - 1];
        var (said, saidChinese) = (wild ? ShopWords.OnWildChests : ShopWords.OnChests)[sea - 1];
        return new(shelf, id, wild ? $"Wild {name}" : name, wild ? $"风暴·{chinese}" : chinese, said, saidChinese, price, (Of(VeskoCoin), 500 + 100 * sea), (Of(EnergyOfSea), 100 * sea), (Of(TranscendenceStone), 20 * sea))
        { Limit = 1, GlobalIndex = first + sea - 1, Order = sea };
    }

    static Product Trade(ShopType shelf, CurrencyType item, int count, CurrencyType paidWith, int price, int limit, RefreshDurationType renews, string english, string chinese, string said, string saidChinese, string icon) =>
        new(shelf, "", english, chinese, said, saidChinese, price, (Of(item), count)) { Pays = PurchaseType.Currency, PaidWith = paidWith, Limit = limit, Renews = renews, Icon = icon };

    static int Of(CurrencyType currency) => (int)currency;
}
