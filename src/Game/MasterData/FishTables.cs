namespace Quellor.Game.MasterData;

/// <summary>Every kind of fish. Rows of one group share a body and are walked in file order by the draw.</summary>
public sealed class Fish(Cells cells) : BaseTable
{
    public static FishManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public string ResourcesIndex { get; init; } = cells.Text(); // its body
    public string IconIndex { get; init; } = cells.Text();
    public string NameIndex { get; init; } = cells.Text();
    public int GroupIndex { get; init; } = cells.Int();
    public int AppearanceProbRate { get; init; } = cells.Int(); // odds inside its group
    public float HueValue { get; init; } = cells.Float();
    public int SizeType { get; init; } = cells.Int();
    public float DefaultWeight { get; init; } = cells.Float();
    public float DefaultScale { get; init; } = cells.Float();
    public float RenderTextureScale { get; init; } = cells.Float();
    public int AppearanceMap { get; init; } = cells.Int(); // a hard map shows the fish of its normal twin
    public FishType FishType { get; init; } = cells.Enum<FishType>();
    public bool AppearInCollection { get; init; } = cells.Bool();
    public int TabIndex { get; init; } = cells.Int(); // tab of the fish book, from 1
    public int AdditionalGoldPercentCatch { get; init; } = cells.Int(); // raises the aquarium's gold once caught
    public CurrencyType CollectionRewardCurrencyType { get; init; } = cells.Enum<CurrencyType>(); // for the first catch
    public int CollectionRewardCurrencyAmount { get; init; } = cells.Int();
    // For each new weight record.
    public CurrencyType WeightUpdateCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int WeightUpdateCurrencyAmount { get; init; } = cells.Int();
    public int OverrideBasicAttackGlobalIndex { get; init; } = cells.Int(); // -1: the map's attack
}

public sealed class FishManager() : BaseManager<Fish>(cells => new Fish(cells));

/// <summary>Reward for completing a group of the fish book; the key is the group.</summary>
public sealed class FishCollection(Cells cells) : BaseTable
{
    public static FishCollectionManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int();
    public CurrencyType CurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int CurrencyAmount { get; init; } = cells.Int();
}

public sealed class FishCollectionManager() : BaseManager<FishCollection>(cells => new FishCollection(cells));

/// <summary>What a catch of each fish kind is worth.</summary>
public sealed class FishGradeType(Cells cells) : BaseTable
{
    public static FishGradeTypeManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public FishType FishType { get; init; } = cells.Enum<FishType>();
    public float AdditionalGoldWeight { get; init; } = cells.Float();
    public float AdditionalExpWeight { get; init; } = cells.Float();
    public int MinTransStoneAmount { get; init; } = cells.Int();
    public int MaxTransStoneAmount { get; init; } = cells.Int(); // excluded
    public int EnergyOfLifeAmount { get; init; } = cells.Int();
}

public sealed class FishGradeTypeManager() : BaseManager<FishGradeType>(cells => new FishGradeType(cells))
{
    protected override string MissingText => "{0}中不存在{1}";
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}
