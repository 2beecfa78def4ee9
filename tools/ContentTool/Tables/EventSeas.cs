namespace ContentTool.Tables;

/// <summary>Seas of their own: the golden banks, the contest, and the monsters.</summary>
static class EventSeas
{
    const int Stages = 20;

    /// <summary>How strong the fish of an event stage are, against those of the first home stage.</summary>
    static float Health(int stage) => (float)Math.Round(3 * Math.Pow(6, stage - 1), 2);
    static float Attack(int stage) => (float)Math.Round(1.5 * Math.Pow(4, stage - 1), 2);

    static readonly (ContentType Group, int Stages, CurrencyType Prize, double Health, double HealthGrowth, double Attack, double AttackGrowth)[] Invaders =
        [(ContentType.SaveUsKraken, 5, CurrencyType.MorayPoint, 3e5, 30, 60, 2.5), (ContentType.SaveUsLeviathan, 5, CurrencyType.VictorPoint, 1e7, 30, 600, 1.8), (ContentType.SaveUsHydra, 15, CurrencyType.NewCharacterPoint, 3e10, 6, 4000, 1.3)];

    static readonly (string Fish, CurrencyType Ticket, CurrencyType Prize, int Speed, float Bite, int[] Skills)[] Monsters =
    [
        ("Midnight Kraken", CurrencyType.KrakoonTicket, CurrencyType.GuideOfNightSky, 10000, 2, [Skills.FishAttack, 8032, 8033]), ("Storm Leviathan", CurrencyType.LeviakhanTicket, CurrencyType.EnergyOfSea, 5000, 3.5f, [Skills.FishAttack, 8038, 8039]),
        ("Temple Hydra", CurrencyType.HydraArcReactorTicket, CurrencyType.ArtifactBoxMaterial, 20000, 1.05f, [Skills.FishAttack, 8042, 8045]),
    ];

    static readonly (CurrencyType Currency, int Amount)[] Tiles =
    [
        (CurrencyType.VeskoCoin, 50), (CurrencyType.EnergyOfSea, 150), (CurrencyType.ShipMaterial, 5), (CurrencyType.SyntheticSaveTypeTicket, 2), (CurrencyType.VeskoCoin, 100),
        (CurrencyType.GoldenSeaAreaTicket, 1), (CurrencyType.ShipMaterial, 10), (CurrencyType.ArtifactGacha10Ticket, 1), (CurrencyType.EquipmentGacha10Ticket, 2),
    ];

    public static void Write(ContentBook book)
    {
        for (var stage = 1; stage <= Stages; stage++)
        {
            book.Add(new GoldenFisheryStage(Cells.None)
            {
                Index = stage, Stage = stage, ReqEntryTicketAmount = 1, NormalRewardCurrencyType = CurrencyType.EnergyOfSea, NormalRewardAmount = 10 + 2 * stage,
                BossRewardCurrencyType01 = CurrencyType.EnergyOfSea, BossRewardAmount01 = 30 + 7 * stage, BossRewardCurrencyType02 = CurrencyType.TranscendenceStone, BossRewardAmount02 = 5 + 3 * stage,
            });
            for (var cycle = 1; cycle <= Constants.SECRET_SEA_GOLDEN_FISHERY_MAX_CYCLE; cycle++)
                book.Add(new GoldenFisheryWave(Cells.None)
                {
                    Index = book.Next<GoldenFisheryWave>(), Stage = stage, Cycle = cycle, CommonAtk = Attack(stage), CommonHp = Health(stage) * cycle, CommonAtkSpd = 1, BossAtk = Attack(stage) * 1.5f, BossHp = Health(stage) * 3 * cycle, BossAtkSpd = 1,
                });

            book.Add(new FishingContestStage(Cells.None) { Index = stage, Stage = stage, ReqEntryTicketAmount = 1, AppearanceMap = 1 + (stage - 1) % Seas.Home.Length, RewardCurrencyType = CurrencyType.FishMedal, RewardAmount = 2 + stage });
            foreach (var (from, to, factor) in ((int, int, int)[])[(1, 3, 1), (4, 6, 2), (7, 9, 4)])
                book.Add(new FishingContestWave(Cells.None) { Index = book.Next<FishingContestWave>(), Stage = stage, WaveRange = new(from, to), Atk = Attack(stage), Hp = Health(stage) * factor, AtkSpd = 1 });
        }

        book.Add(Monsters.Select((monster, i) => new MonsterDesc(Cells.None)
        {
            Index = i + 1, FishGlobalIndex = book.Rows<Fish>().First(f => f.ResourcesIndex == monster.Fish).GlobalIndex, TicketType = monster.Ticket, TicketAmount = 1,
            RewardCurrencyType = monster.Prize, AttackSpeed = monster.Speed, AttackPercentage = monster.Bite, Skills = monster.Skills,
        }));

        foreach (var (group, stages, prize, health, healthGrowth, attack, attackGrowth) in Invaders)
        {
            for (var stage = 1; stage <= stages; stage++)
            {
                book.Add(new KrakenBossInfo(Cells.None) { Index = book.Next<KrakenBossInfo>(), Group = group, Stage = stage, ReqEntryTicketAmount = 1, Health = Math.Round(health * Math.Pow(healthGrowth, stage - 1)), AttackDamage = Math.Round(attack * Math.Pow(attackGrowth, stage - 1)), AttackSpeed = 10000 });
                book.Add(new KrakenReward(Cells.None)
                {
                    Index = book.Next<KrakenReward>(), Group = group, Stage = stage, ClearRewardGlobalIndex = (int)prize, ClearRewardAmount = 20 + 5 * stage, DamageRewardGlobalIndex = (int)prize, DamageRewardAmount = 40 + 5 * stage,
                    FirstRewardPercents = [20, 40, 60, 80, 100], FirstRewardGlobalIndexes = [.. Enumerable.Repeat((int)CurrencyType.VeskoCoin, 5)], FirstRewardAmounts = [.. Enumerable.Range(1, 5).Select(i => 5.0 * i * (stage + 1))],
                });
            }
            for (var tile = 1; tile <= 9; tile++)
                book.Add(new MorayBingo(Cells.None) { Index = book.Next<MorayBingo>(), Group = group, TileIndex = tile, RewardGlobalIndex = (int)Tiles[tile - 1].Currency, RewardGlobalAmount = Tiles[tile - 1].Amount });
        }
    }
}
