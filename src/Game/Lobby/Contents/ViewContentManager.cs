/*
 * Holds two reactive flags per content type, open and notified, which screens can read or watch.
 * Initialize ties the open flags to the account level and to completed main goals: either signal
 * runs UpdateOpenState, which asks IsReached about the rows that are still closed. The tutorial
 * can open a content ahead of that. News of an opening travels separately over OpenContentMsg, so
 * UpdateOpenState changes flags without a message, and TryUnlockContentFromClearMainAchievement
 * sends messages without touching a flag.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Templates;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using R3;

namespace Quellor.Game.Lobby.Contents;

/// <summary>
/// Knows of each of the game's contents whether it is open and whether something waits in it. This file holds their states; how
/// their screens open stands beside it.
/// </summary>
public sealed partial class ViewContentManager : IContentAccess, IDisposable
{
    /// <summary>
    /// Stands in for a missing ExpiredDate, so that HasExpired can compare without a case for null.
    /// </summary>
    static readonly DateTime Never = new(2999, 12, 31, 0, 0, 0, DateTimeKind.Utc);

    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;

    /// <summary>
    /// Takes one row per type; a second row of the same type makes ToDictionary throw.
    /// </summary>
    readonly Dictionary<ContentType, Content> _contentDict = Content.Manager.ToDictionary(row => row.ContentType);
    readonly Dictionary<ContentType, ReactiveProperty<bool>> _contentsNotification = MakeFlags();
    /// <summary>
    /// Filled from the enum and not from the table: a type without a row still has its flags, while
    /// GetContent throws for it.
    /// </summary>
    readonly Dictionary<ContentType, ReactiveProperty<bool>> _contentOpenDict = MakeFlags();
    readonly CompositeDisposable _subscriptions = [];

    /// <summary>Tells each <see cref="ContentType"/> that a goal or the tutorial has opened.</summary>
    public MessageBroker OpenContentMsg { get; } = new();

    /// <summary>Opened contents are still being introduced.</summary>
    public ReactiveProperty<bool> HasNews { get; } = new();

    Observable<ContentType> IContentAccess.OpenedContents => OpenContentMsg.Receive<ContentType>();

    /// <summary>After the view models.</summary>
    public void Initialize()
    {
        // A reactive property hands a new subscriber its current value, so this line also makes
        // the first pass over the rows. IsReached reads both view models, which is why they come
        // first.
        _accountViewModel.Level.Subscribe(_ => UpdateOpenState()).AddTo(_subscriptions);
        _achievementViewModel.OnCompleteMainObservable().Subscribe(_ => UpdateOpenState()).AddTo(_subscriptions);
    }

    public void Dispose() => _subscriptions.Dispose();

    public Content GetContent(ContentType contentType) => _contentDict[contentType];

    public string GetContentNameTerm(ContentType contentType) => GetContent(contentType).NameIndex;

    public bool AccessibleContentsPage(ContentType contentType) => GetOpenState(contentType);

    public bool GetOpenState(ContentType contentType) => _contentOpenDict[contentType].Value;

    /// <summary>
    /// The property passes on changes only; writing the same value again reaches no subscriber.
    /// </summary>
    public void SetOpenState(ContentType contentType, bool open) => _contentOpenDict[contentType].Value = open;

    public ReadOnlyReactiveProperty<bool> OnChangeOpenStateObservable(ContentType contentType) => _contentOpenDict[contentType];

    /// <summary>The red dot.</summary>
    public ReactiveProperty<bool> GetNotificationProperty(ContentType contentType) => _contentsNotification[contentType];

    public bool GetNotificationState(ContentType contentType) => _contentsNotification[contentType].Value;

    public void SetNotificationState(ContentType contentType, bool active) => _contentsNotification[contentType].Value = active;

    public DateTime GetExpiredDateTime(ContentType contentType) => GetContent(contentType).ExpiredDate ?? Never;

    public bool HasExpired(ContentType contentType)
    {
        // Read once, so that the log and the answer agree. The end itself no longer belongs to the
        // content: at exactly that moment it has expired.
        var (now, end) = (TimeHelper.UtcNow, GetExpiredDateTime(contentType));
        Log.Debug(nameof(ViewContentManager), $"当前时间：{now}, 到期时间：{end}, 已过期？ {now >= end}");
        return now >= end;
    }

    /// <summary>Whether the game has a screen for it at all. A content without one keeps its door hidden.</summary>
    public bool HasView(ContentType contentType) => _contentDict.ContainsKey(contentType) && Resources.Find("View/" + ViewNameOf(contentType)) is not null;

    /// <summary>Call before the main quest moves on.</summary>
    public void TryUnlockContentFromClearMainAchievement(AchievementProgressModel main)
    {
        // Compares with the goal that is still in progress. Once the quest has moved on, the index
        // would be that of the next goal and the wrong rows would match.
        foreach (var row in _contentDict.Values)
            if (row.AchievementGlobalIndexForUnlock == main.InProgressAchievementGlobalIndex) OpenContentMsg.Publish(row.ContentType);
    }

    /// <summary>What a closed content still needs, in a sentence.</summary>
    public string GetLockMessage(ContentType contentType)
    {
        var row = GetContent(contentType);
        // With the goal done only the level can be missing, so the sentence names the level. With
        // the goal open it names the goal's order, even if the level is missing too.
        return _achievementViewModel.GetMainAchievementCompleteState(row.AchievementGlobalIndexForUnlock)
            ? LocalizeHelper.FromDescription("DESC_LOCK_CONTENT_BY_LEVEL", row.AccountLevelForUnlock, LocalizeHelper.FromName(row.NameIndex))
            : LocalizeHelper.FromDescription("DESC_TUTORIAL_INPROGRESS", _achievementViewModel.GetMainAchievementOrder(row.AchievementGlobalIndexForUnlock));
    }

    public void OpenContentFromTutorial(ContentType contentType)
    {
        // A second call for the same content ends here, so its opening is announced once.
        if (GetOpenState(contentType)) return;
        // The flag goes first: a receiver of the message that asks GetOpenState already gets true.
        SetOpenState(contentType, true);
        OpenContentMsg.Publish(contentType);
    }

    static Dictionary<ContentType, ReactiveProperty<bool>> MakeFlags() =>
        Enum.GetValues<ContentType>().ToDictionary(type => type, _ => new ReactiveProperty<bool>());

    /// <summary>What is open stays open.</summary>
    void UpdateOpenState()
    {
        // Open rows are skipped because IsReached may still say no to a content that the tutorial
        // opened early, and would close it again.
        foreach (var row in _contentDict.Values)
            if (!GetOpenState(row.ContentType)) SetOpenState(row.ContentType, IsReached(row));
    }

    /// <summary>
    /// Both conditions must hold, and the level counts from its own value on: a row asking for
    /// level 10 opens at 10, not at 11, provided its goal is complete.
    /// </summary>
    bool IsReached(Content row) => _accountViewModel.Level.CurrentValue >= row.AccountLevelForUnlock
        && _achievementViewModel.GetMainAchievementCompleteState(row.AchievementGlobalIndexForUnlock);
}
