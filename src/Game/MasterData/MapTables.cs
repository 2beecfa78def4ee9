namespace Quellor.Game.MasterData;

/// <summary>The normal route (1, 2, 3 ...), its hard twins (2001, 2002 ...) and the seas of the event modes.</summary>
public sealed class Map(Cells cells) : BaseTable
{
    /// <summary>The number of a hard map is that of its normal twin and this.</summary>
    public const int HardMaps = 2000;

    public static MapManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int DisplayIndex { get; init; } = cells.Int(); // number shown to the player
    public string ResourcesIndex { get; init; } = cells.Text();
    public string ThumbnailIndex { get; init; } = cells.Text();
    public int StageAmount { get; init; } = cells.Int();
    public int SpawnCycle { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public GameMode GameMode { get; init; } = cells.Enum<GameMode>();
    public int BasicAttackGlobalIndex { get; init; } = cells.Int(); // skill with which its fish attack
}

public sealed class MapManager() : BaseManager<Map>(cells => new Map(cells))
{
    protected override string MissingText => "{0}中不存在{1}";
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}

/// <summary>Growth of the fish, by band of total stages. A multiplier applies once for every stage of its band.</summary>
public sealed class Stage(Cells cells) : BaseTable
{
    public static StageManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int StageMin { get; init; } = cells.Int();
    public int StageMax { get; init; } = cells.Int();
    public float CommonAtkWeight { get; init; } = cells.Float();
    public float CommonHpWeight { get; init; } = cells.Float();
    public float CommonAtkSpdWeight { get; init; } = cells.Float();
    public float CommonUniqueAtkWeight { get; init; } = cells.Float();
    public float CommonUniqueHpWeight { get; init; } = cells.Float();
    public float CommonUniqueAtkSpdWeight { get; init; } = cells.Float();
    public float BossCommonAtkWeight { get; init; } = cells.Float();
    public float BossCommonHpWeight { get; init; } = cells.Float();
    public float BossCommonAtkSpdWeight { get; init; } = cells.Float();
    public float BossUniqueAtkWeight { get; init; } = cells.Float();
    public float BossUniqueHpWeight { get; init; } = cells.Float();
    public float BossUniqueAtkSpdWeight { get; init; } = cells.Float();
}

public sealed class StageManager() : BaseManager<Stage>(cells => new Stage(cells));

/// <summary>Growth of the rewards, by band of total stages.</summary>
public sealed class StageRewardWeight(Cells cells) : BaseTable
{
    public static StageRewardWeightManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public float GoldWeight { get; init; } = cells.Float();
    public float ExpWeight { get; init; } = cells.Float();
    public int TranscendenceStoneRate { get; init; } = cells.Int(); // of a catch, in hundred-thousandths
}

public sealed class StageRewardWeightManager() : BaseManager<StageRewardWeight>(cells => new StageRewardWeight(cells));

/// <summary>Growth of the experience needed, by band of account levels.</summary>
public sealed class AccountExpWeight(Cells cells) : BaseTable
{
    public static AccountExpWeightManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public double Weight { get; init; } = cells.Double();
}

public sealed class AccountExpWeightManager() : BaseManager<AccountExpWeight>(cells => new AccountExpWeight(cells));
