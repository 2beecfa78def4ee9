/*
 * Defines the rows for what is sold and what is paid out: shop goods, the piggy bank, season
 * passes, the wheel and the league prizes. As the initializers consume the cells from top to
 * bottom, a property's position decides its column. Callers reach a table through the static
 * Manager of its row type. The shop and the piggy bank add searches by something other than Index,
 * and these treat a miss differently: the shop throws, while the piggy bank logs it and returns
 * null. Other rows point into the shop, either by global index or by product id.
 */
using System.Numerics;
using Quellor.Engine;

namespace Quellor.Game.MasterData;

/// <summary>Everything on sale.</summary>
public sealed class Shop(Cells cells) : BaseTable
{
    public static ShopManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public StoreType StoreType { get; init; } = cells.Enum<StoreType>();
    public int GlobalIndex { get; init; } = cells.Int();
    public string IconName { get; init; } = cells.Text();
    public string NameIndex { get; init; } = cells.Text();
    public string DescIndex { get; init; } = cells.Text();
    public PurchaseType PurchaseType { get; init; } = cells.Enum<PurchaseType>();
    public ShopType ShopType { get; init; } = cells.Enum<ShopType>();
    /// <summary>
    /// In the chapter sections this number has two roles, so renumbering rows there to rearrange
    /// the screen also changes which map unlocks them.
    /// </summary>
    public int SortingOrder { get; init; } = cells.Int(); // in the chapter sections also the map that must be passed
    public int Recommended { get; init; } = cells.Int(); // above 0: also recommended, in this order
    public int ProductType { get; init; } = cells.Int(); // 0 consumable, 1 bought once, 2 subscription
    public string ProductId { get; init; } = cells.Text(); // unique where filled
    public int AdditionalPercent { get; init; } = cells.Int();
    public int LimitPurchaseCount { get; init; } = cells.Int(); // 0: no limit
    public RefreshDurationType ProductRefreshDurationType { get; init; } = cells.Enum<RefreshDurationType>();
    public bool UseLimitPurchaseDate { get; init; } = cells.Bool();
    /// <summary>
    /// Null when the row has no date. Compare it with UTC time: local time at UTC+9 would be nine
    /// hours off.
    /// </summary>
    public DateTime? LimitPurchaseDate { get; init; } = cells.Date(); // UTC
    public CurrencyType CurrencyTypeForPurchase { get; init; } = cells.Enum<CurrencyType>();
    public int Price { get; init; } = cells.Int();
    public GameSystem UnlockGameSystem { get; init; } = cells.Enum<GameSystem>();
    public string LogId { get; init; } = cells.Text();
    public double LogPrice { get; init; } = cells.Double();
    public int LogProductId { get; init; } = cells.Int();
    public IReadOnlyList<int> ProductIndexes { get; init; } = cells.Ints(); // -1 grants nothing
    /// <summary>
    /// BigInteger lets a pack grant more than 2,147,483,647, the most an int can hold.
    /// </summary>
    public IReadOnlyList<BigInteger> ProductAmounts { get; init; } = cells.BigIntegers();
}

public sealed class ShopManager() : BaseManager<Shop>(cells => new Shop(cells))
{
    /// <summary>
    /// These replace the base manager's message templates; keep the numbered placeholders when
    /// rewording, since they mark where the file, key and counts go.
    /// </summary>
    protected override string MissingText => "{0}中不存在索引为{1}的内容";
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";

    /// <summary>
    /// Scans the rows in table order, so the first match wins if two rows share a global index, and
    /// the cost grows with the table. GlobalIndex is a separate column from Index; passing a row's
    /// Index here finds another row or throws.
    /// </summary>
    public Shop GetItemByGlobalIndex(int globalIndex) =>
        this.FirstOrDefault(row => row.GlobalIndex == globalIndex) ?? throw Missing(globalIndex);

    /// <summary>
    /// The comparison is exact, including case: an id that differs only in capitals counts as
    /// missing and throws.
    /// </summary>
    public Shop GetItemByProductId(string productId) =>
        this.FirstOrDefault(row => row.ProductId == productId) ?? throw Missing(productId);

    protected override void CompletedTableLoad()
    {
        // Writes one entry per row, so a table of 300 products adds 300 lines to the log on each
        // load.
        foreach (var row in this) Log.Info("Shop", $"ReadRow {row.Index}");
    }
}

/// <summary>Levels of the piggy bank.</summary>
public sealed class SavingPot(Cells cells) : BaseTable
{
    public static SavingPotManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    public int Price { get; init; } = cells.Int();
    public int Reward { get; init; } = cells.Int(); // savings that fill it
    public string LanId { get; init; } = cells.Text();
    /// <summary>
    /// Refers to a Shop row by its ProductId text, so GetItemByProductId is the matching search,
    /// not the one by global index.
    /// </summary>
    public string ShopId { get; init; } = cells.Text(); // product id
    public int TotalReward { get; init; } = cells.Int();
}

public sealed class SavingPotManager() : BaseManager<SavingPot>(cells => new SavingPot(cells))
{
    /// <summary>Nothing when the last level is past: then no pot is on offer.</summary>
    public SavingPot? GetItemByLevel(int level)
    {
        // With levels 1 to 10 in the table, level 11 matches no row and gives null, which callers
        // must check before using the pot.
        var pot = this.FirstOrDefault(row => row.Level == level);
        // Missing builds the exception that the shop searches throw; here only its text is used,
        // and at information level, because running past the last pot is an expected state.
        if (pot is null) Log.Sink(LogLevel.Information, Missing(level).Message);
        return pot;
    }
}

/// <summary>The season passes; the key is also the number of the game system that opens the premium track.</summary>
public sealed class SeasonPassInfo(Cells cells) : BaseTable
{
    public static SeasonPassInfoManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    /// <summary>
    /// Names a Shop row by GlobalIndex, so that row has to exist: GetItemByGlobalIndex throws
    /// otherwise.
    /// </summary>
    public int ShopGlobalIndex { get; init; } = cells.Int();
}

public sealed class SeasonPassInfoManager() : BaseManager<SeasonPassInfo>(cells => new SeasonPassInfo(cells));

/// <summary>Rewards of the season passes. Saves know them by key: only append.</summary>
public sealed class SeasonPassReward(Cells cells) : BaseTable
{
    public static SeasonPassRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int();
    public int ReceivableLevel { get; init; } = cells.Int(); // account level
    /// <summary>
    /// Each level carries two tracks, common and premium, and each track is an item index followed
    /// by its amount; keep the pairs together when changing columns.
    /// </summary>
    public int CommonPassRewardGlobalIndex { get; init; } = cells.Int();
    public int CommonRewardAmount { get; init; } = cells.Int();
    public int PremiumPassRewardGlobalIndex { get; init; } = cells.Int();
    public int PremiumRewardAmount { get; init; } = cells.Int();
}

public sealed class SeasonPassRewardManager() : BaseManager<SeasonPassReward>(cells => new SeasonPassReward(cells));

/// <summary>The slots of the wheel.</summary>
public sealed class RouletteReward(Cells cells) : BaseTable
{
    public static RouletteRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int RewardGlobalIndex { get; init; } = cells.Int();
    public int RewardAmount { get; init; } = cells.Int();
    public int Probability { get; init; } = cells.Int(); // -1 in every row: all alike
}

public sealed class RouletteRewardManager() : BaseManager<RouletteReward>(cells => new RouletteReward(cells));

/// <summary>Prizes of the league boards.</summary>
public sealed class LeagueReward(Cells cells) : BaseTable
{
    public static LeagueRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int LeaderboardType { get; init; } = cells.Int();
    /// <summary>
    /// A row of 1 to 3 covers ranks 1, 2 and 3, and one of 101 to 0 covers rank 101 and everything
    /// below it on the board. Test for the 0 first: a plain check that the rank is at most the
    /// maximum would leave the open row without winners.
    /// </summary>
    public Range Rank { get; init; } = cells.Range(); // both ends included; max 0: open
    public int RewardGlobalIndex { get; init; } = cells.Int();
    public int RewardAmount { get; init; } = cells.Int();
}

public sealed class LeagueRewardManager() : BaseManager<LeagueReward>(cells => new LeagueReward(cells));
