namespace ContentTool.Tables;

/// <summary>What the draws cost, how they rise in level, and what comes out of them.</summary>
static class Draws
{
    public static void Write(ContentBook book)
    {
        foreach (var type in Enum.GetValues<GachaType>())
        {
            var price = Balance.DrawPrices[type];
            foreach (var (count, repeats) in Balance.DrawOptions)
                book.Add(new GachaInfo(Cells.None) { Index = book.Next<GachaInfo>(), GachaType = type, IterationCount = count, CurrencyType = price.Currency, Price = price.Amount * count, IsWhileGacha = repeats });
            // After the coins: a held ticket takes the place of the first two buttons.
            foreach (var (ticket, count) in Tickets(type)) book.Add(new GachaInfo(Cells.None) { Index = book.Next<GachaInfo>(), GachaType = type, IterationCount = count, CurrencyType = ticket, Price = 1 });
        }

        foreach (var type in (GachaType[])[GachaType.Artifact, GachaType.Rod, GachaType.Reel, GachaType.Lure])
            for (var level = 1; level <= Balance.DrawLevels; level++)
            {
                book.Add(new GachaLevel(Cells.None)
                {
                    Index = book.Next<GachaLevel>(), Level = level, GachaType = type, RequireExp = Balance.DrawsForLevel(type, level),
                    RewardItemGlobalIndex = type == GachaType.Artifact ? Relics.First + level : Gear.GlobalIndex(TypeOf(type), Balance.BestGrade(level) + 1),
                    AdditionalGachaCount = [.. Balance.DrawOptions.Select(option => option.Count * (level - 1) / 20), 0, 0],
                });
                if (type == GachaType.Artifact) book.Add(Even(book, level, type, Relics.First, Relics.Count));
                else
                    for (var step = 0; step < Balance.GradeOdds.Length; step++)
                        book.Add(Item(book, level, type, Gear.GlobalIndex(TypeOf(type), Balance.LowestGrade(level) + step), Balance.GradeOdds[step]));
            }

        // Jewel draws have no levels; the better the grade, the rarer.
        for (var i = 0; i < book.Rows<ConstellationJewelry>().Count(); i++)
            book.Add(Item(book, 1, GachaType.ConstellationJewelry, Stars.FirstJewel + i, Balance.JewelOdds[i % Stars.TopGrade]));
    }

    static (CurrencyType Ticket, int Draws)[] Tickets(GachaType type) => type switch
    {
        GachaType.Artifact => [(CurrencyType.ArtifactGacha1Ticket, 1), (CurrencyType.ArtifactGacha10Ticket, 10)],
        GachaType.ConstellationJewelry => [],
        _ => [(CurrencyType.EquipmentGacha10Ticket, 10), (CurrencyType.EquipmentGacha50Ticket, 50)],
    };

    static EquipmentType TypeOf(GachaType type) => (EquipmentType)(type - GachaType.Rod);

    static GachaItem[] Even(ContentBook book, int level, GachaType type, int first, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Item(book, level, type, first + i, Constants.FIXED_REWARD_PROB_VALUE, i))];

    static GachaItem Item(ContentBook book, int level, GachaType type, int item, int probability, int after = 0) => new(Cells.None)
    {
        Index = book.Next<GachaItem>() + after, Level = level, GroupIndex = (int)type, ItemGlobalIndex = item, Probability = probability, MinAmount = 1, MaxAmount = 1,
    };
}
