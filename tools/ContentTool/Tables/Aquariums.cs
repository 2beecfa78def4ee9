namespace ContentTool.Tables;

/// <summary>The tanks of the grand aquarium: each has one thing that produces, and four decorations that help.</summary>
static class Aquariums
{
    const int Levels = 20, TankCurve = 1, DecorationCurve = 2;

    static readonly (string Icon, string English, string Chinese, AquariumProductType Product, int Seconds, int Amount, int Coins)[] Tanks =
    [
        ("Life energy", "Breathing Coral", "呼吸珊瑚", AquariumProductType.EnergyOfLife, 600, 40, 0),
        ("Ship's timber", "Generous Wreck", "慷慨沉船", AquariumProductType.Equipment, 3600, 1, 1000),
        ("Sea energy", "Singing Shell", "唱歌贝壳", AquariumProductType.Equipment, 7200, 1, 3000),
    ];

    static readonly (string English, string Chinese, AquariumAbilityType Gives, int Amount, int PerLevel)[] Decorations =
    [
        ("Sunken Teapot", "沉没茶壶", AquariumAbilityType.IncreaseObtainAmount, 1, 1), ("Kelp Curtain", "海带窗帘", AquariumAbilityType.DecreaseProductDuration, 1, 1),
        ("Treasure Chest, Empty", "空宝箱", AquariumAbilityType.IncreaseLimitAmount, 20, 10), ("Tiny Castle", "迷你城堡", AquariumAbilityType.IncreaseLimitAmount, 10, 5),
    ];

    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Tanks.Length; i++)
        {
            var tank = Tanks[i];
            book.Add(new NewAquarium(Cells.None) { Index = i + 1, CurrencyTypeForUnlock = CurrencyType.VeskoCoin, CurrencyAmountForUnlock = tank.Coins });
            book.Add(new NewAquariumMainObject(Cells.None)
            {
                Index = i + 1, AquariumIndex = i + 1, ExpGroupIndex = TankCurve, ProbGroupIndex = tank.Product == AquariumProductType.Equipment ? i : 0,
                NameIndex = book.Text($"NAME_AQUARIUM_MAIN_{i + 1:0000}", tank.English, tank.Chinese), IconName = tank.Icon,
                AquariumProductType = tank.Product, ProductDurationSeconds = tank.Seconds, BaseProductAmount = tank.Amount, AdditionalProductAmountPerLevel = Math.Max(1, tank.Amount / 10), LimitProductAmount = tank.Amount * 50,
            });
            for (var spot = 0; spot < Decorations.Length; spot++)
            {
                var decoration = Decorations[spot];
                var name = $"NAME_AQUARIUM_SUB_{spot + 1:0000}";
                if (i == 0) book.Text(name, decoration.English, decoration.Chinese);
                book.Add(new NewAquariumSubObject(Cells.None)
                {
                    Index = book.Next<NewAquariumSubObject>(), AquariumIndex = i + 1, AquariumEnvironmentIndex = spot, ExpGroupIndex = DecorationCurve, NameIndex = name, IconName = tank.Icon,
                    CurrencyTypeForUnlock = CurrencyType.EnergyOfLife, CurrencyAmountForUnlock = 200 * (spot + 1) * (i + 1),
                    AquariumAbility1 = decoration.Gives, AquariumAbilityBaseAmount1 = decoration.Amount * Share(decoration.Gives, tank.Seconds), AquariumAbilityAddedAmount1 = decoration.PerLevel * Share(decoration.Gives, tank.Seconds),
                });
            }
        }

        foreach (var curve in (int[])[TankCurve, DecorationCurve])
        {
            var sum = 0;
            for (var level = 1; level <= Levels; level++)
            {
                var exp = 100 * curve * level * level;
                book.Add(new NewAquariumRequireExp(Cells.None) { Index = book.Next<NewAquariumRequireExp>(), GroupIndex = curve, Level = level, RequireExp = exp, StackedRequireExp = sum += exp });
            }
        }

        // A grade better every second level.
        foreach (var (odds, lowest) in ((int, int)[])[(1, 0), (2, 5)])
            for (var level = 1; level <= Levels; level++)
                for (var step = 0; step < 4; step++)
                    book.Add(new NewAquariumEquipmentProb(Cells.None) { Index = book.Next<NewAquariumEquipmentProb>(), GroupIndex = odds, Level = level, ItemGradeType = (ItemGradeType)(lowest + level / 2 + step), Probability = ((int[])[6000, 2800, 1000, 200])[step] });
    }

    /// <summary>A level of the kelp curtain saves a thirtieth of the time.</summary>
    static int Share(AquariumAbilityType gives, int seconds) => gives == AquariumAbilityType.DecreaseProductDuration ? seconds / 30 : 1;
}
