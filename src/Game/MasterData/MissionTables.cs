using Quellor.Engine;

namespace Quellor.Game.MasterData;

/// <summary>Goals. Rows of one group form a chain in file order, and saves point into it: only append.</summary>
public sealed class Achievement(Cells cells) : BaseTable
{
    public static AchievementManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public AchievementType AchievementType { get; init; } = cells.Enum<AchievementType>();
    public TrackingType TrackingType { get; init; } = cells.Enum<TrackingType>();
    // Narrows the tracking: "All", a name or a row number; empty: no sub-key.
    public string CustomIdentifierType { get; init; } = cells.Text();
    public string BaseRequireCount { get; init; } = cells.Text(); // a decimal number
    public int NextAchievementIndex { get; init; } = cells.Int(); // -1: last of its chain
    // Last of a chain: 0 ends it, else it repeats with this much more each time.
    public int AddedNextCount { get; init; } = cells.Int();
    public int RewardAmount { get; init; } = cells.Int(); // in VeskoCoin
    public bool RetroactiveApplication { get; init; } = cells.Bool(); // what was done before it came up counts too
    public bool ProgressSubtract { get; init; } = cells.Bool(); // completing takes the requirement off the progress
}

public sealed class AchievementManager() : BaseManager<Achievement>(cells => new Achievement(cells))
{
    protected override void CompletedTableLoad() => Log.Info("Achievement", $"Achievement Manager.Count:{Count}");
}

/// <summary>What each day of attendance gives; the position is the day.</summary>
public sealed class AttendanceReward(Cells cells) : BaseTable
{
    public static AttendanceRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int RewardGlobalIndex { get; init; } = cells.Int();
    public int RewardAmount { get; init; } = cells.Int();
}

public sealed class AttendanceRewardManager() : BaseManager<AttendanceReward>(cells => new AttendanceReward(cells));

/// <summary>The daily tasks; the key is also the task that the code counts for.</summary>
public sealed class DailyTask(Cells cells) : BaseTable
{
    public static DailyTaskManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Condition { get; init; } = cells.Int();
    public int Aim { get; init; } = cells.Int(); // count that completes it
    public int Integral { get; init; } = cells.Int(); // activity points gained
    public int Sort { get; init; } = cells.Int();
    public string Desc { get; init; } = cells.Text();
}

public sealed class DailyTaskManager() : BaseManager<DailyTask>(cells => new DailyTask(cells))
{
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}

/// <summary>Rewards for a day's activity points.</summary>
public sealed class DailyActiveReward(Cells cells) : BaseTable
{
    public static DailyActiveRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Aim { get; init; } = cells.Int(); // points needed
    public string Icon { get; init; } = cells.Text();
    public string Rewards { get; init; } = cells.Text(); // "5000+100": a currency and an amount
}

public sealed class DailyActiveRewardManager() : BaseManager<DailyActiveReward>(cells => new DailyActiveReward(cells))
{
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}

/// <summary>Rewards for a week's activity points.</summary>
public sealed class WeeklyActiveReward(Cells cells) : BaseTable
{
    public static WeeklyActiveRewardManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Aim { get; init; } = cells.Int(); // points needed
    public string Icon { get; init; } = cells.Text();
    public string Rewards { get; init; } = cells.Text(); // as above, or "1000|2000+3": three pieces drawn from a list
}

public sealed class WeeklyActiveRewardManager() : BaseManager<WeeklyActiveReward>(cells => new WeeklyActiveReward(cells))
{
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";
}

/// <summary>Presents for the first seven days. The calendar took its place: nothing loads it.</summary>
public sealed class SevenDaySignIn(Cells cells) : BaseTable
{
    public static SevenDaySignInManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Day { get; init; } = cells.Int();
    public string Icon { get; init; } = cells.Text();
    public string Tip { get; init; } = cells.Text();
    public string Items { get; init; } = cells.Text();
}

public sealed class SevenDaySignInManager() : BaseManager<SevenDaySignIn>(cells => new SevenDaySignIn(cells))
{
    public SevenDaySignIn GetItemByDay(int day) => this.FirstOrDefault(row => row.Day == day) ?? throw Missing(day);
}
