namespace ContentTool.Tables;

/// <summary>
/// A family of fish: one body in five colours, from the everyday one to the one that is told about at home.
/// <paramref name="Body"/> is the name of the painter's design; <paramref name="Hue"/> turns the whole family's colours.
/// </summary>
sealed record FishFamily(string Body, int Sea, FishType Type, float Hue, params (string English, string Chinese)[] Kinds)
{
    /// <summary>How far the colours of the family stand apart.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>Against others of its type.</summary>
    public float Size { get; init; } = 1;
}

/// <summary>Fish, the fish book's families, and what a catch of each type is worth.</summary>
static class FishBook
{
    public const int FirstFish = 6000;

    /// <summary>The tabs of the fish book. Small fry swim in all seas and share the first four; each sea has its own.</summary>
    static readonly (string English, string Chinese)[] OpenWaterTabs = [("Small Fry", "小鱼小虾"), ("Tavern Regulars", "酒馆常客"), ("Far Travellers", "远行客"), ("Reef Street", "礁石街坊")];

    /// <summary>How often each colour of a family bites, in ten-thousandths; the rarer, the heavier.</summary>
    static readonly (int Rate, float Hue, float Size)[] Colours = [(4000, 0, 1), (2500, 42, 1.06f), (1800, 130, 1.12f), (1100, 205, 1.2f), (600, 285, 1.35f)];

    public static void Write(ContentBook book)
    {
        for (var tab = 0; tab < OpenWaterTabs.Length; tab++) book.Text($"NAME_FISH_COLLECTION_TAB_{tab:0000}", OpenWaterTabs[tab].English, OpenWaterTabs[tab].Chinese);
        for (var sea = 0; sea < Seas.Home.Length; sea++) book.Text($"NAME_FISH_COLLECTION_TAB_{OpenWaterTabs.Length + sea:0000}", Seas.Home[sea].Art.Name, Seas.Home[sea].Art.ChineseName);

        var group = 0;
        foreach (var family in FishFamilies.All)
        {
            group++;
            var worth = Balance.Fish(family.Type, family.Sea);
            var collected = family.Sea < Seas.FirstEvent;
            for (var i = 0; i < family.Kinds.Length; i++)
            {
                var index = book.Next<Fish>();
                var colour = Colours[i];
                book.Add(new Fish(Cells.None)
                {
                    Index = index,
                    GlobalIndex = FirstFish + index,
                    ResourcesIndex = family.Body,
                    IconIndex = family.Body,
                    NameIndex = book.Text($"NAME_FISH_{index:0000}", family.Kinds[i].English, family.Kinds[i].Chinese),
                    GroupIndex = group,
                    AppearanceProbRate = family.Kinds.Length == 1 ? 10000 : colour.Rate,
                    HueValue = MathF.Round((family.Hue + colour.Hue * family.Spread) % 360),
                    SizeType = SizeOf(family),
                    DefaultWeight = MathF.Round(worth.Kilograms * colour.Size * colour.Size, 2),
                    DefaultScale = MathF.Round(worth.Scale * colour.Size * family.Size, 2),
                    RenderTextureScale = 1,
                    AppearanceMap = family.Sea,
                    FishType = family.Type,
                    AppearInCollection = collected,
                    TabIndex = collected ? TabOf(family, group) : 1,
                    AdditionalGoldPercentCatch = collected ? worth.AquariumGold : 0,
                    CollectionRewardCurrencyType = CurrencyType.VeskoCoin,
                    CollectionRewardCurrencyAmount = worth.FirstCatchCoins,
                    WeightUpdateCurrencyType = CurrencyType.FishMedal,
                    WeightUpdateCurrencyAmount = worth.RecordMedals,
                    OverrideBasicAttackGlobalIndex = Constants.INVAILD_INDEX,
                });
            }
            if (collected) book.Add(new FishCollection(Cells.None) { Index = group, GroupIndex = group, CurrencyType = CurrencyType.VeskoCoin, CurrencyAmount = worth.FamilyCoins });
        }

        book.Add(Balance.Catches);
    }

    /// <summary>One to three are fish by size; each great monster brings a body of its own.</summary>
    static int SizeOf(FishFamily family) =>
        family.Body.EndsWith("Kraken") ? 4
        : family.Body.EndsWith("Leviathan") ? 5
        : family.Body.EndsWith("Hydra") ? 6
        : family.Type switch { FishType.Common => 1, FishType.UniqueNormal => 2, _ => 3 };

    static int TabOf(FishFamily family, int group) =>
        family.Type == FishType.Common ? 1 + (group - 1) * OpenWaterTabs.Length / FishFamilies.OpenWater.Length : OpenWaterTabs.Length + family.Sea;
}
