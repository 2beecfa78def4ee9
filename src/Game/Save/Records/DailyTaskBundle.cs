/*
 * Tracks the day's tasks and the rewards for activity points, with a list and a lookup for each of
 * the three kinds. Initialize binds the lookups and adds entries for table rows that lack one.
 * States aren't stored: StateOf works them out on demand from the received mark, the count reached
 * and the aim in the table. Marking a task as received doesn't add its points; DailyActivePoints
 * and WeeklyActivePoints are raised by the caller and set back to 0 by the two resets.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The tasks of the day, and the rewards for the activity points they give in a day and in a week.</summary>
public sealed class DailyTaskBundle : VersionedBundle
{
    // What the screens switch their buttons on.
    const int Received = 1;
    /// <summary>
    /// Has to stay below InProgress, as GetDailyTaskInfoList sorts by these values.
    /// </summary>
    const int Waiting = 2;
    const int InProgress = 3;

    public List<WeeklyActiveInfoSet> WeeklyActiveInfos = [];
    public List<DailyActiveInfoSet> DailyActiveInfos = [];
    public List<DailyTaskInfoSet> DailyTaskInfos = [];
    public int WeeklyActivePoints;
    public int DailyActivePoints;

    readonly KeyedList<int, WeeklyActiveInfoSet> _weekly = new(set => set.index, index => new WeeklyActiveInfoSet { index = index });
    readonly KeyedList<int, DailyActiveInfoSet> _daily = new(set => set.index, index => new DailyActiveInfoSet { index = index });
    readonly KeyedList<int, DailyTaskInfoSet> _tasks = new(set => set.index, index => new DailyTaskInfoSet { index = index });

    public override void Initialize()
    {
        _weekly.Bind(WeeklyActiveInfos);
        _daily.Bind(DailyActiveInfos);
        _tasks.Bind(DailyTaskInfos);
        _weekly.AddMissing(WeeklyActiveReward.Manager.Select(row => row.Index));
        _daily.AddMissing(DailyActiveReward.Manager.Select(row => row.Index));
        _tasks.AddMissing(DailyTask.Manager.Select(row => row.Index));
    }

    public WeeklyActiveInfoSet? GetWeeklyActiveInfo(int index) => _weekly.Find(index);

    public DailyActiveInfoSet? GetDailyActiveInfo(int index) => _daily.Find(index);

    public DailyTaskInfoSet? GetDailyTaskInfo(int index) => _tasks.Find(index);

    /// <summary>
    /// Adds to the progress, whatever the name says, and sets no upper limit: 4 plus 3 with an aim
    /// of 5 gives 7, which counts as reached. An index without an entry is ignored.
    /// </summary>
    public void SetDailyTaskProgress(int index, int increase)
    {
        if (_tasks.TryFind(index, out var task)) task.progress += increase;
    }

    public void SetDailyTaskReceived(int index)
    {
        // The aim isn't checked here, so the caller has to ask GetDailyTaskState first.
        if (_tasks.TryFind(index, out var task)) task.received = true;
    }

    public void SetDailyRewardReceived(int index)
    {
        if (_daily.TryFind(index, out var reward)) reward.received = true;
    }

    public void SetWeeklyRewardReceived(int index)
    {
        if (_weekly.TryFind(index, out var reward)) reward.received = true;
    }

    public void ResetDailyTaskInfo(int index)
    {
        if (_tasks.TryFind(index, out var task)) (task.progress, task.received) = (0, false);
    }

    /// <summary>
    /// Weekly points and rewards stay as they are; a day that also begins a week needs
    /// CrossWeekReset as well.
    /// </summary>
    public void CrossDayReset()
    {
        foreach (var task in DailyTaskInfos) (task.progress, task.received) = (0, false);
        foreach (var reward in DailyActiveInfos) reward.received = false;
        DailyActivePoints = 0;
    }

    public void CrossWeekReset()
    {
        foreach (var reward in WeeklyActiveInfos) reward.received = false;
        WeeklyActivePoints = 0;
    }

    /// <summary>Something can be collected.</summary>
    public bool HasReward => DailyTaskInfos.Exists(task => GetDailyTaskState(task.index) == Waiting)
        || DailyActiveInfos.Exists(reward => GetDailyActiveState(reward.index) == Waiting)
        || WeeklyActiveInfos.Exists(reward => GetWeeklyActiveState(reward.index) == Waiting);

    /// <summary>
    /// An index without an entry counts as InProgress, and the table isn't asked for its aim.
    /// </summary>
    public int GetDailyTaskState(int index) =>
        _tasks.TryFind(index, out var task) ? StateOf(task.received, task.progress, DailyTask.Manager.GetItemByIndex(index).Aim) : InProgress;

    public int GetDailyActiveState(int index) =>
        _daily.TryFind(index, out var reward) ? StateOf(reward.received, DailyActivePoints, DailyActiveReward.Manager.GetItemByIndex(index).Aim) : InProgress;

    public int GetWeeklyActiveState(int index) =>
        _weekly.TryFind(index, out var reward) ? StateOf(reward.received, WeeklyActivePoints, WeeklyActiveReward.Manager.GetItemByIndex(index).Aim) : InProgress;

    /// <summary>Tasks whose reward waits come first, those already paid last.</summary>
    public List<DailyTaskInfoSet> GetDailyTaskInfoList()
    {
        // Sorts the stored list itself and returns it, not a copy. The index decides between equal
        // ranks, because List.Sort doesn't keep the order of equals.
        DailyTaskInfos.Sort((a, b) => (Rank(a), a.index).CompareTo((Rank(b), b.index)));
        return DailyTaskInfos;

        // Received is 1 and would come first, so it ranks as 4, after Waiting with 2 and
        // InProgress with 3.
        int Rank(DailyTaskInfoSet task) => GetDailyTaskState(task.index) is var state && state == Received ? InProgress + 1 : state;
    }

    /// <summary>
    /// Received is tested first, since a reward that was paid still has its aim reached. With an
    /// aim of 5, a count of 5 is Waiting and 4 is InProgress, but both are Received once marked.
    /// </summary>
    static int StateOf(bool received, int reached, int aim) => received ? Received : reached >= aim ? Waiting : InProgress;
}

public sealed class WeeklyActiveInfoSet
{
    public int index;
    public bool received;
}

public sealed class DailyActiveInfoSet
{
    public int index;
    public bool received;
}

public sealed class DailyTaskInfoSet
{
    public int index;
    public int progress;
    public bool received;
}
