/*
 * Turns game messages into progress on the day's tasks, and tasks and points into gifts. Start
 * subscribes to the messages, the tracked behaviour and the refresh; progress from them is written
 * in Count. ClickDailyTask turns a finished task into points for day and week, and the two reward
 * methods share Receive to hand out gifts. The state lives in DailyTaskBundle, not here, and views
 * read it again whenever Changed is raised.
 */
using System.Globalization;
using Quellor.Engine;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Server;
using Quellor.Game.Social.Chat;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>Counts the day's tasks during one visit, and hands out what they and their points bring.</summary>
public sealed class DailyTaskController(
    TimeManager timeManager, BehaviourTrackingManager tracking, ViewContentManager contents,
    GetItemUseCase getItemUseCase, IAuthenticationRepository account, ChatViewModel chat) : IRefreshable, IDisposable
{
    readonly Subject<Unit> _changed = new();
    readonly CompositeDisposable _subscriptions = [];

    /// <summary>After every count, claim and new day.</summary>
    public Observable<Unit> Changed => _changed;

    public DailyTaskBundle Tasks => ManagedBundleSystem.Default.GetBundle<DailyTaskBundle>()!;

    /// <summary>Call once, when the day that may have begun meanwhile has emptied the record: coming aboard counts for the new one.</summary>
    public void Start()
    {
        Follow<DailyTaskGachaEquipMsg>(DailyTaskKind.DrawGear, message => message.AddCount);
        Follow<DailyTaskChatMsg>(DailyTaskKind.Chat, message => message.AddCount);
        Follow<DailyTaskGachaArtifactMsg>(DailyTaskKind.DrawRelics, message => message.AddCount);
        Follow<DailyTaskAttackSecretSeaMsg>(DailyTaskKind.EnterSecretSea, message => message.AddCount);
        Follow<DailyTaskEnhanceAttrMsg>(DailyTaskKind.EnhanceAbility, message => message.AddCount);
        Follow<DailyTaskOpenAdsMsg>(DailyTaskKind.WatchClip, message => message.AddCount);
        Follow<DailyTaskUseSkillMsg>(DailyTaskKind.Attack, message => message.AddCount);
        tracking.OnBehaviourValueAdded += CountPlay;
        timeManager.RegistRefreshable(this);
        // Counted only up to the aim, so starts beyond it add nothing on the same day.
        CountUpToAim(DailyTaskKind.LogIn);
    }

    public void Dispose()
    {
        // An event has to be left by hand; the message subscriptions end with _subscriptions.
        tracking.OnBehaviourValueAdded -= CountPlay;
        _subscriptions.Dispose();
    }

    /// <summary>The records are empty again by now. Whoever is still aboard has come aboard today, too.</summary>
    public void Refresh(RefreshDurationType durationType)
    {
        // Other durations count nothing, but still raise Changed so that views read the record
        // again.
        if (durationType == RefreshDurationType.Daily) CountUpToAim(DailyTaskKind.LogIn);
        NoteChange();
    }

    /// <summary>Guests can't talk on the radio, so that listening counts for them.</summary>
    public string DescriptionOf(DailyTask task) =>
        LocalizeHelper.FromDescription((DailyTaskKind)task.Index == DailyTaskKind.Chat && account.IsGuest() ? "DESC_DAILY_TASK_LISTEN" : task.Desc);

    /// <summary>Takes a task's points, or leads to where it can be done.</summary>
    public async Task ClickDailyTask(int index)
    {
        // A task already received matches neither case, so clicking it does nothing.
        switch (ClaimOf(Tasks.GetDailyTaskState(index)))
        {
            case RewardReceiveState.AvailReceive:
                var points = DailyTask.Manager.GetItemByIndex(index).Integral;
                // The mark comes before the points, and no await lies between them and the save,
                // so a second click can't slip in. A task worth 10 adds 10 to the day and 10 to
                // the week.
                Tasks.SetDailyTaskReceived(index);
                Tasks.DailyActivePoints += points;
                Tasks.WeeklyActivePoints += points;
                BundleHelper.SaveToLocal(true);
                NoteChange();
                break;
            case RewardReceiveState.None:
                await GoAsync((DailyTaskKind)index);
                break;
        }
    }

    /// <returns>What was handed out.</returns>
    public ItemBase[] ClickDailyActiveRewards(int index) =>
        Receive(Tasks.GetDailyActiveState(index), () => Tasks.SetDailyRewardReceived(index), DailyActiveReward.Manager.GetItemByIndex(index).Rewards);

    /// <returns>What was handed out.</returns>
    public ItemBase[] ClickWeeklyActiveRewards(int index) =>
        Receive(Tasks.GetWeeklyActiveState(index), () => Tasks.SetWeeklyRewardReceived(index), WeeklyActiveReward.Manager.GetItemByIndex(index).Rewards);

    /// <summary>Empties the day's tasks, points and gifts.</summary>
    public void CrossDayReset()
    {
        Tasks.CrossDayReset();
        NoteChange();
    }

    /// <summary>Empties the week's points and gifts.</summary>
    public void CrossWeekReset()
    {
        Tasks.CrossWeekReset();
        NoteChange();
    }

    /// <summary>The record's numbers in words.</summary>
    internal static RewardReceiveState ClaimOf(int state) => state switch
    {
        1 => RewardReceiveState.Received,
        2 => RewardReceiveState.AvailReceive,
        _ => RewardReceiveState.None,
    };

    /// <summary>"5000+80"; "5011|5012+2" is two of them, each drawn by lot.</summary>
    internal static ItemBase[] Read(string rewards)
    {
        // The part after '+' is required: without it the index 1 throws. A single item number gets
        // the whole count in one item; with several, each draw makes an item of count 1, and the
        // same number may come up twice.
        var (items, count) = (rewards.Split('+')[0].Split('|'), int.Parse(rewards.Split('+')[1], CultureInfo.InvariantCulture));
        return items is [var only]
            ? [new ItemBase(int.Parse(only, CultureInfo.InvariantCulture), count)]
            : [.. Enumerable.Range(0, count).Select(_ => new ItemBase(int.Parse(Util.Choice(items), CultureInfo.InvariantCulture), 1))];
    }

    /// <summary>
    /// Shared by the day's and the week's gifts: the caller passes the state it has read, and in
    /// note the way to mark the right record.
    /// </summary>
    ItemBase[] Receive(int state, Action note, string rewards)
    {
        if (ClaimOf(state) != RewardReceiveState.AvailReceive)
        {
            var reason = ClaimOf(state) == RewardReceiveState.Received ? "DESC_MISSIONS_TAKEN" : "DESC_MISSIONS_POINTS_LACK";
            NavigationHelper.PushToastMessageWithLocalized(reason);
            return [];
        }
        // Read once, before the mark: a malformed text throws while nothing is recorded yet, and a
        // gift drawn by lot is the same in the purse and in the note shown to the player.
        var items = Read(rewards);
        note();
        getItemUseCase.Execute(items);
        // Comes after both the mark and the items, so this save covers the two together.
        BundleHelper.SaveToLocal(true);
        NoteChange();
        return items;
    }

    async Task GoAsync(DailyTaskKind kind)
    {
        // Null is for kinds without a page of their own. Chat is dealt with separately further
        // down.
        ContentType? place = kind switch
        {
            DailyTaskKind.DrawGear or DailyTaskKind.DrawRelics => ContentType.Gacha,
            DailyTaskKind.EnterSecretSea => ContentType.SecretSea,
            DailyTaskKind.EnhanceAbility => ContentType.Character,
            DailyTaskKind.WatchClip => ContentType.Shop,
            _ => null,
        };
        // The list stays open when there is nowhere to go yet.
        if (place is { } closed && contents.HasView(closed) && !contents.AccessibleContentsPage(closed))
        {
            NavigationHelper.PushToastMessage(contents.GetLockMessage(closed));
            return;
        }
        // From here on the list is left, even when no page follows: LogIn, PlaySeconds and Attack
        // go back and do nothing more.
        NavigationHelper.BackKey();
        if (kind == DailyTaskKind.Chat)
        {
            if (chat.IsAboard.Value) chat.Called.OnNext(Unit.Default);
            else NavigationHelper.PushToastMessageWithLocalized("DESC_CHAT_LATER", duration: 4);
            return;
        }
        // A page without a view was let through by the lock check above and ends here.
        if (place is not { } content || !contents.HasView(content)) return;
        // Relics are on tab 1; the other kinds open on tab 0.
        var parameters = NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, kind == DailyTaskKind.DrawRelics ? 1 : 0);
        await contents.TryOpenContent(content, parameters);
    }

    /// <summary>
    /// T picks the message and count its amount. Every subscription made here joins _subscriptions
    /// and so ends with Dispose.
    /// </summary>
    void Follow<T>(DailyTaskKind kind, Func<T, int> count) => MessageBrokerHelper.Receive<T>().Subscribe(message =>
    {
        if (Log.Level <= LogLevel.Debug) Log.Debug(nameof(DailyTaskController), $"{typeof(T).Name} {count(message)}");
        Count(kind, count(message));
    }).AddTo(_subscriptions);

    void CountPlay(RequirementForAchievement counted)
    {
        // Each such event adds 1. TaskComp divides the result by 60 to tell minutes, which holds
        // as long as one event stands for one second.
        if (counted.TrackingType == TrackingType.PlaySeconds) CountUpToAim(DailyTaskKind.PlaySeconds);
    }

    void CountUpToAim(DailyTaskKind kind)
    {
        // A kind without a record is passed over. With an aim of 1, progress 0 is counted and
        // progress 1 is not, so further calls neither write nor raise Changed.
        if (Tasks.GetDailyTaskInfo((int)kind) is { } task && task.progress < DailyTask.Manager.GetItemByIndex(task.index).Aim) Count(kind, 1);
    }

    void Count(DailyTaskKind kind, int amount)
    {
        // The amount is an increment, not a new total: CountUpToAim passes 1 each time.
        Tasks.SetDailyTaskProgress((int)kind, amount);
        NoteChange();
    }

    internal void NoteChange() => _changed.OnNext(Unit.Default);
}
