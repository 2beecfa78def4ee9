using System.Globalization;

namespace Quellor.Game.MasterData;

/// <summary>The boss of each stage of the kraken, leviathan and hydra events.</summary>
public sealed class KrakenBossInfo(Cells cells) : BaseTable
{
    public static KrakenBossInfoManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public ContentType Group { get; init; } = cells.Enum<ContentType>();
    public int Stage { get; init; } = cells.Int();
    public int ReqEntryTicketAmount { get; init; } = cells.Int();
    public double Health { get; init; } = cells.Double();
    public double AttackDamage { get; init; } = cells.Double();
    public int AttackSpeed { get; init; } = cells.Int();
}

public sealed class KrakenBossInfoManager() : BaseManager<KrakenBossInfo>(cells => new KrakenBossInfo(cells));

/// <summary>What each stage of a boss event pays. The three threshold lists are read side by side.</summary>
public sealed class KrakenReward(Cells cells) : BaseTable
{
    public static KrakenRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public ContentType Group { get; init; } = cells.Enum<ContentType>();
    public int Stage { get; init; } = cells.Int();
    public int ClearRewardGlobalIndex { get; init; } = cells.Int();
    public int ClearRewardAmount { get; init; } = cells.Int();
    public int DamageRewardGlobalIndex { get; init; } = cells.Int();
    public int DamageRewardAmount { get; init; } = cells.Int(); // for the whole health; a run is paid its share
    // Of the health dealt in total; each pays once.
    public IReadOnlyList<int> FirstRewardPercents { get; init; } = cells.Ints();
    public IReadOnlyList<int> FirstRewardGlobalIndexes { get; init; } = cells.Ints();
    public IReadOnlyList<double> FirstRewardAmounts { get; init; } = cells.Doubles();
}

public sealed class KrakenRewardManager() : BaseManager<KrakenReward>(cells => new KrakenReward(cells));

/// <summary>Tiles of the bingo board of each boss event.</summary>
public sealed class MorayBingo(Cells cells) : BaseTable
{
    public static MorayBingoManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public ContentType Group { get; init; } = cells.Enum<ContentType>();
    public int TileIndex { get; init; } = cells.Int();
    public int RewardGlobalIndex { get; init; } = cells.Int();
    public int RewardGlobalAmount { get; init; } = cells.Int();
}

public sealed class MorayBingoManager() : BaseManager<MorayBingo>(cells => new MorayBingo(cells));

/// <summary>Shells by chapter and map level.</summary>
public sealed class PearConch(Cells cells) : BaseTable
{
    public static PearlConchManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Chapter { get; init; } = cells.Int();
    public int Maplevel { get; init; } = cells.Int();
    public int Shell { get; init; } = cells.Int();
}

public sealed class PearlConchManager() : BaseManager<PearConch>(cells => new PearConch(cells), "Maptoobtainshells")
{
    /// <param name="level">Chapter and map level: "3-12".</param>
    public PearConch GetItemByLevel(string level)
    {
        var numbers = level.Split('-');
        var (chapter, map) = (int.Parse(numbers[0], CultureInfo.InvariantCulture), int.Parse(numbers[1], CultureInfo.InvariantCulture));
        return this.FirstOrDefault(row => row.Chapter == chapter && row.Maplevel == map)
            ?? throw new KeyNotFoundException($"{nameof(PearlConchManager)}에 {level}가 존재하지 않는다.");
    }
}
