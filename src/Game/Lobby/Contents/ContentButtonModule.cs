/*
 * Keeps a lobby button in step with one content: hidden, locked, marked as waiting or marked as
 * open. A subclass has to call Construct, which subscribes to the manager's streams; until then
 * clicks do nothing and the label is empty. Each value from those streams passes through Change,
 * which stores it and then renames and refreshes the button. A click either opens the content
 * through the manager or shows why it is locked.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using R3;

namespace Quellor.Game.Lobby.Contents;

/// <summary>
/// A door to one of the game's contents. It isn't there while the game has no such screen, tells what a closed content still needs,
/// and bears a red dot when something waits behind it.
/// </summary>
public abstract class ContentButtonModule : KitControl
{
    const float UnlockSeconds = 0.5f;

    readonly CompositeDisposable _subscriptions = [];
    ViewContentManager? _viewContentManager;
    /// <summary>
    /// Guards this button alone, from the click until the opening has ended; the manager has its
    /// own guard across all contents.
    /// </summary>
    bool _isOpening;

    /// <param name="radius">Of its corners.</param>
    protected ContentButtonModule(ContentType contentType, Icon icon, float radius)
    {
        (ContentType, Icon, Name, Sound) = (contentType, icon, $"{contentType}", null);
        Components =
        [
            new FollowsLanguage(Rename), new HasTip(ExplainLock), new CheckContentExpiredModule(contentType, ExpiredContentProcType.Disable),
            new AdvancedTutorialIndicatorListener(radius, LobbyDoors.IndicatorOf(contentType)),
        ];
        Clicked += Button_Click;
    }

    public ContentType ContentType { get; }
    public Icon Icon { get; }
    public bool IsLocked { get; private set; }
    public bool HasNotice { get; private set; }

    protected virtual DotRank DotRank => DotRank.Door;
    /// <summary>
    /// No dot while its own panel is open, though HasNotice keeps its value and the dot can return
    /// afterwards.
    /// </summary>
    protected sealed override DotRank? WantedDot => HasNotice && !IsChosen ? DotRank : null;

    /// <summary>Its panel stands beside the game now.</summary>
    public bool IsChosen { get; private set; }

    /// <summary>Its name, also while it is closed: its tip says what it still needs.</summary>
    protected string Label => _viewContentManager is { } contents ? LocalizeHelper.FromName(contents.GetContentNameTerm(ContentType)) : "";

    public static void PushLockMessage(ViewContentManager contents, ContentType contentType) => NavigationHelper.PushToastMessage(contentType switch
    {
        ContentType.Gacha or ContentType.Equipment => LocalizeHelper.FromDescription("DESC_TUTORIAL_INPROGRESS_0002"),
        ContentType.SecretSeaGoldenFishery => LocalizeHelper.FromDescription("DESC_SECRETZONE_LOCK_0000"),
        ContentType.SecretSeaFishingContest => LocalizeHelper.FromDescription("DESC_SECRETZONE_LOCK_0001"),
        ContentType.SecretSeaConquerorOfSea => LocalizeHelper.FromDescription("DESC_SECRETZONE_LOCK_0002"),
        ContentType.SecretSeaMonstersOfSea => LocalizeHelper.FromDescription("DESC_SECRETZONE_LOCK_0003"),
        _ => contents.GetLockMessage(contentType),
    });

    protected void Construct(ViewContentManager viewContentManager)
    {
        _viewContentManager = viewContentManager;
        // Without a screen the button goes inactive and subscribes to nothing.
        if (!(Active = viewContentManager.HasView(ContentType))) return;

        // Either stream can change the result: with waits true and open false there is no dot, and
        // once open turns true it appears without a new notification.
        viewContentManager.GetNotificationProperty(ContentType)
            .CombineLatest(viewContentManager.OnChangeOpenStateObservable(ContentType), (waits, open) => waits && open)
            .Subscribe(waits => Change(() => HasNotice = waits)).AddTo(_subscriptions);
        viewContentManager.OnChangeOpenStateObservable(ContentType).Subscribe(ShowOpenState).AddTo(_subscriptions);
        // The name is compared on each signal, since IsActivated also fires true when one panel
        // replaces another; that is how the former button loses its mark.
        viewContentManager.SidePopupState.IsActivated
            .Subscribe(active => Change(() => IsChosen = active && viewContentManager.IsSidePopupOf(ContentType))).AddTo(_subscriptions);
    }

    /// <summary>The label may be another one now.</summary>
    protected virtual void OnRenamed()
    {
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Otherwise the manager's streams would go on calling a destroyed button.
        _subscriptions.Dispose();
    }

    void ShowOpenState(bool open)
    {
        // Read before IsLocked is overwritten. IsLocked starts false, so a content that is open
        // from the first value isn't animated; only a change from closed to open is, and only
        // while the button is visible.
        var opens = open && IsLocked && ActiveInHierarchy;
        Change(() => IsLocked = !open);
        if (opens) Tweens.Punch(this, 0.25f, UnlockSeconds).Unscaled();
    }

    Tip? ExplainLock() => IsLocked && _viewContentManager is { } contents
        ? new Tip(LocalizeHelper.FromName(contents.GetContentNameTerm(ContentType)), contents.GetLockMessage(ContentType), SystemIcons.Lock)
        : null;

    void Button_Click()
    {
        if (_viewContentManager is not { } contents || _isOpening) return;
        AudioHelper.Play_Button();
        // The lock is checked here because the manager, given no callback, would turn down a
        // closed content without a word.
        if (contents.GetOpenState(ContentType)) OpenAsync(contents).Forget();
        else PushLockMessage(contents, ContentType);
    }

    async Task OpenAsync(ViewContentManager contents)
    {
        _isOpening = true;
        try
        {
            await contents.TryOpenContent(ContentType, willBeCloseAtSamePopupOpened: true);
            // Seen. What still waits is told anew when its feature next looks. Letters wait until they are opened.
            if (ContentType != ContentType.Mail) contents.SetNotificationState(ContentType, false);
        }
        finally
        {
            // Also after a failed opening, or the button would ignore later clicks.
            _isOpening = false;
        }
    }

    void Change(Action change)
    {
        // The new state has to be in place first, as OnRenamed and Refresh read it.
        change();
        Rename();
    }

    void Rename()
    {
        OnRenamed();
        Refresh();
    }
}
