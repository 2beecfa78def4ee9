namespace Quellor.Game.MasterData;

/// <summary>Draw options; the position among those of a type is the option number.</summary>
public sealed class GachaInfo(Cells cells) : BaseTable
{
    public static GachaInfoManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public GachaType GachaType { get; init; } = cells.Enum<GachaType>();
    public int IterationCount { get; init; } = cells.Int();
    public CurrencyType CurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int Price { get; init; } = cells.Int();
    public bool IsWhileGacha { get; init; } = cells.Bool(); // the option that repeated drawing uses
}

public sealed class GachaInfoManager() : BaseManager<GachaInfo>(cells => new GachaInfo(cells));

/// <summary>Levels of each draw.</summary>
public sealed class GachaLevel(Cells cells) : BaseTable
{
    public static GachaLevelManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    public GachaType GachaType { get; init; } = cells.Enum<GachaType>();
    public int RequireExp { get; init; } = cells.Int();
    public int RewardItemGlobalIndex { get; init; } = cells.Int(); // -1: none
    public IReadOnlyList<int> AdditionalGachaCount { get; init; } = cells.Ints(); // by option number
}

public sealed class GachaLevelManager() : BaseManager<GachaLevel>(cells => new GachaLevel(cells));

/// <summary>What can be drawn at each level of each draw.</summary>
public sealed class GachaItem(Cells cells) : BaseTable
{
    public static GachaItemManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int(); // value of the GachaType
    public int ItemGlobalIndex { get; init; } = cells.Int();
    public int Probability { get; init; } = cells.Int(); // -1 in the whole pool: all alike
    public int MinAmount { get; init; } = cells.Int();
    public int MaxAmount { get; init; } = cells.Int(); // included
}

public sealed class GachaItemManager() : BaseManager<GachaItem>(cells => new GachaItem(cells));
