/*
 * Defines the rows for the golden fishery, the fishing contest and the sea monsters: fees, pay and
 * strength. A row fills itself while it is constructed: its property initializers run from top to
 * bottom, and each takes its value from the Cells passed in. The order of the properties is
 * therefore the order of the columns, and moving one changes what it and its neighbours read. Each
 * row type owns a static manager, which is given a lambda that builds one row and is the program's
 * single access point to that table.
 */
namespace Quellor.Game.MasterData;

/// <summary>Entry fee and pay of the golden fishery.</summary>
public sealed class GoldenFisheryStage(Cells cells) : BaseTable
{
    /// <summary>
    /// Being static, it is set up once for the type and takes no part in reading cells, so its
    /// place among the columns doesn't matter.
    /// </summary>
    public static GoldenFisheryStageManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Stage { get; init; } = cells.Int();
    public int ReqEntryTicketAmount { get; init; } = cells.Int();
    public CurrencyType NormalRewardCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int NormalRewardAmount { get; init; } = cells.Int();
    public CurrencyType BossRewardCurrencyType01 { get; init; } = cells.Enum<CurrencyType>();
    public int BossRewardAmount01 { get; init; } = cells.Int();
    public CurrencyType BossRewardCurrencyType02 { get; init; } = cells.Enum<CurrencyType>();
    public int BossRewardAmount02 { get; init; } = cells.Int();
}

/// <summary>
/// The row's constructor is passed as a lambda because a generic new() constraint covers only
/// constructors without parameters, and a row needs its Cells.
/// </summary>
public sealed class GoldenFisheryStageManager() : BaseManager<GoldenFisheryStage>(cells => new GoldenFisheryStage(cells));

/// <summary>Strength of the golden fishery's fish, as multipliers of their base stats.</summary>
public sealed class GoldenFisheryWave(Cells cells) : BaseTable
{
    public static GoldenFisheryWaveManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Stage { get; init; } = cells.Int();
    public int Cycle { get; init; } = cells.Int();
    /// <summary>
    /// Swapping two neighbours of one type, such as CommonAtk and CommonHp, still compiles and
    /// loads, but exchanges attack and health without an error.
    /// </summary>
    public float CommonAtk { get; init; } = cells.Float();
    public float CommonHp { get; init; } = cells.Float();
    public float CommonAtkSpd { get; init; } = cells.Float();
    public float BossAtk { get; init; } = cells.Float();
    public float BossHp { get; init; } = cells.Float();
    public float BossAtkSpd { get; init; } = cells.Float();
}

public sealed class GoldenFisheryWaveManager() : BaseManager<GoldenFisheryWave>(cells => new GoldenFisheryWave(cells));

/// <summary>Entry fee and pay of the fishing contest.</summary>
public sealed class FishingContestStage(Cells cells) : BaseTable
{
    public static FishingContestStageManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Stage { get; init; } = cells.Int();
    public int ReqEntryTicketAmount { get; init; } = cells.Int();
    public int AppearanceMap { get; init; } = cells.Int();
    public CurrencyType RewardCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int RewardAmount { get; init; } = cells.Int();
}

public sealed class FishingContestStageManager() : BaseManager<FishingContestStage>(cells => new FishingContestStage(cells));

/// <summary>Strength of the contest's fish, as multipliers of their base stats.</summary>
public sealed class FishingContestWave(Cells cells) : BaseTable
{
    public static FishingContestWaveManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Stage { get; init; } = cells.Int();
    /// <summary>
    /// As the last wave belongs to the band, a row for 1 to 10 must be followed by one that begins
    /// at 11; beginning at 10 would give wave 10 two rows.
    /// </summary>
    public Range WaveRange { get; init; } = cells.Range(); // both ends included
    public float Atk { get; init; } = cells.Float();
    public float Hp { get; init; } = cells.Float();
    public float AtkSpd { get; init; } = cells.Float();
}

public sealed class FishingContestWaveManager() : BaseManager<FishingContestWave>(cells => new FishingContestWave(cells));

/// <summary>The sea monsters that can be challenged.</summary>
public sealed class MonsterDesc(Cells cells) : BaseTable
{
    public static MonsterDescManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int FishGlobalIndex { get; init; } = cells.Int();
    public CurrencyType TicketType { get; init; } = cells.Enum<CurrencyType>();
    public int TicketAmount { get; init; } = cells.Int();
    public CurrencyType RewardCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int AttackSpeed { get; init; } = cells.Int();
    /// <summary>
    /// Divide by 100 before multiplying: 5 stands for 50 points of damage against an angler with
    /// 1000 health.
    /// </summary>
    public float AttackPercentage { get; init; } = cells.Float(); // percent of the angler's health
    public UnitStateType State { get; init; } = cells.Enum<UnitStateType>();
    public float StateDuraton { get; init; } = cells.Float();
    public IReadOnlyList<int> Skills { get; init; } = cells.Ints(); // global indices
}

public sealed class MonsterDescManager() : BaseManager<MonsterDesc>(cells => new MonsterDesc(cells));
