namespace Quellor.Game.MasterData;

/// <summary>Star boards. Each belongs to an avatar and is open once that avatar is.</summary>
public sealed class Constellation(Cells cells) : BaseTable
{
    public static ConstellationManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public bool Activate { get; init; } = cells.Bool(); // 0: announced for later
    public string NameIndex { get; init; } = cells.Text();
    public string IconName { get; init; } = cells.Text();
    public int AvatarIndex { get; init; } = cells.Int(); // global index
    public int SlotGroup { get; init; } = cells.Int(); // its slots, and its key in saves
    // Granted while every slot holds a jewel.
    public AbilityType CompleteAbility { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType CompleteAbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int CompleteAbilityValue { get; init; } = cells.Int();
}

public sealed class ConstellationManager() : BaseManager<Constellation>(cells => new Constellation(cells));

/// <summary>Places for jewels; a board's slots are saved by their order in the file.</summary>
public sealed class ConstellationSlot(Cells cells) : BaseTable
{
    public static ConstellationSlotManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int ConstellationGroupIndex { get; init; } = cells.Int();
    public int SlotOrder { get; init; } = cells.Int(); // 0: open from the start
    public CurrencyType OpenCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int OpenCurrencyAmount { get; init; } = cells.Int();
}

public sealed class ConstellationSlotManager() : BaseManager<ConstellationSlot>(cells => new ConstellationSlot(cells));

/// <summary>Star jewels, ten groups in five grades. Grade 5 is owned one by one, lower grades as counts.</summary>
public sealed class ConstellationJewelry(Cells cells) : BaseTable
{
    public static ConstellationJewelryManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public string IconName { get; init; } = cells.Text();
    public int GroupIndex { get; init; } = cells.Int();
    public int Grade { get; init; } = cells.Int();
    public AbilityType OnSlotAbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType OnSlotAbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int OnSlotAbilityAmount { get; init; } = cells.Int();
    public string OnSlotAbilityAmountsPerLevel { get; init; } = cells.Text(); // "0|5|10": added at each level
    public CurrencyType SellCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int SellPrice { get; init; } = cells.Int();
}

public sealed class ConstellationJewelryManager() : BaseManager<ConstellationJewelry>(cells => new ConstellationJewelry(cells));

/// <summary>Odds of enhancing a top-grade jewel, by its level.</summary>
public sealed class ConstellationJewelryEnhance(Cells cells) : BaseTable
{
    public static ConstellationJewelryEnhanceManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    public int RequireExp { get; init; } = cells.Int();
    public int BaseEnhanceProbability { get; init; } = cells.Int();
    public int ObtainDesirePoint { get; init; } = cells.Int(); // gained by a failure; 10000 points make sure
}

public sealed class ConstellationJewelryEnhanceManager() : BaseManager<ConstellationJewelryEnhance>(cells => new ConstellationJewelryEnhance(cells));

/// <summary>Cost of combining jewels of a grade into one of the next.</summary>
public sealed class ConstellationJewelrySynthetic(Cells cells) : BaseTable
{
    public static ConstellationJewelrySyntheticManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Grade { get; init; } = cells.Int();
    public int RequireAmount { get; init; } = cells.Int();
    public CurrencyType RequireCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int RequireCurrencyAmount { get; init; } = cells.Int();
    public int RequireSaveTypeTicketAmount { get; init; } = cells.Int(); // keeps the group without paying the currency
}

public sealed class ConstellationJewelrySyntheticManager() : BaseManager<ConstellationJewelrySynthetic>(cells => new ConstellationJewelrySynthetic(cells));
