/*
 * Puts the parts of the lobby on the page and orders what happens around them. Input is locked
 * from OnCreated until the transition is complete; then the reward for being away, the shop's
 * orders, three requests and the event banner follow one after another. OnPush makes the
 * subscriptions that last until the page is popped. When another view comes or goes, OnBackground
 * and OnForegroundingAsync hide or show the deck and switch the idle count, and OnForeground
 * starts the short rest of the back key.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.App.Tutorial;
using Quellor.Game.EventSeas;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Social.Chat;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.Deck;

/// <summary>The root page of the game: the sea with the doors to everything else. Once it is shown the ship sets sail.</summary>
public sealed class LobbyPageController : ControlStatusBarBasePageController
{
    /// <summary>Seconds in which the back key doesn't ask to leave.</summary>
    const double RestAfterClosing = 1;

    [Inject] readonly AsyncMessageBroker _asyncMessageBroker = null!;
    [Inject] readonly EventRunViewModel _eventRun = null!;
    [Inject] readonly ShopViewModel _shopViewModel = null!;
    [Inject] readonly SavingPotAndVIPController _savings = null!;
    [Inject] readonly ActivityController _activities = null!;
    [Inject] readonly ActivityNoticeController _notices = null!;
    [Inject] readonly MailViewModel _mailViewModel = null!;
    [Inject] readonly AchievementViewModel _achievementViewModel = null!;
    [Inject] readonly ChatViewModel _chatViewModel = null!;
    [Inject(Optional = true)] readonly TipBoard? _tips = null;
    [Inject(Optional = true)] readonly AdditionalMenu? _menu = null;
    [Inject] readonly ViewContentManager _viewContentManager = null!;
    [Inject(Optional = true)] readonly GameFollowCameraController? _camera = null;

    readonly RecommendedEquipmentController _recommendedEquipment = new()
    {
        Anchor = Anchor.TopLeft, AnchoredPosition = new(24, -520), SizeDelta = new(548, 204), // below notes and the news of a catch, above the fish on the hook
    };
    /// <summary>
    /// Kept in a field because OnPush and OnBackKey fold it long after Build has placed it.
    /// </summary>
    readonly ChatController _chat = new();
    readonly IdleCover _idleCover = new();
    readonly AwayWatch _awayWatch = new();
    /// <summary>
    /// In unscaled time. It starts at zero, so the back key may ask before anything has been
    /// closed.
    /// </summary>
    double _asksToLeaveFrom;

    /// <summary>The picture of what newcomers and regulars are invited to; empty when there is nothing.</summary>
    public string EventBannerKey { get; set; } = "";

    public LobbyPageController()
    {
        // Needed even without a motion of its own: OnForegroundingAsync and HideBehindAsync show
        // and hide the deck through it and don't check for null.
        Effector = new ViewControllerEffector { Motion = ViewControllerEffector.Style.None };
        Components = [Effector, _idleCover, _awayWatch, new GrowthNotice()];
    }

    protected override StatusBarOption StatusBarOption => new();

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new MainAchievementController(),
        new UpgradeSkillController(_recommendedEquipment),
        _recommendedEquipment,
        new SkillStrip(),
        new Dock(),
        new LandingFishInfoController(),
        _chat,
        .. UIPanelGM.IsCheatMode ? [new UIPanelGM()] : Array.Empty<UiObject>(),
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        // OnTransitionCompleteAsync gives input back. Until then no press can open a view over a
        // half-shown lobby.
        GameLoop.Current.Screen.IsInputEnabled = false;
    }

    protected override void OnStart() => _mailViewModel.RequestMailDatas().Forget();

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The prepended value makes the check run at once and not only at the next change. The |=
        // can switch IsAboard on but not off: once true, it stays true here.
        _achievementViewModel.StateChangedAsObservable().Prepend(default(bool)).TakeUntilPopped(this).Subscribe(_ => _chatViewModel.IsAboard.Value |= _achievementViewModel.IsPastFirstSteps);
        // True while either of the two takes the right side. If the panel opens and the chat folds
        // for it, the result stays true, so toasts and camera don't move back and forth.
        var isRightTaken = _viewContentManager.SidePopupState.IsActivated.CombineLatest(_chat.IsUnfolded, static (panel, radio) => panel || radio).DistinctUntilChanged();
        isRightTaken.TakeUntilPopped(this).Subscribe(static isOpen =>
        {
            if (ToastMessagePopupController.Instance is { } toasts) toasts.TakenOnRight = isOpen ? SidePanel.Area.Width + Layout.Wide : 0;
        });
        if (_camera is { } camera) isRightTaken.TakeUntilPopped(this).Subscribe(isOpen => camera.MakesRoom = isOpen);
        // One panel replaces the other.
        _viewContentManager.SidePopupState.IsActivated.Where(static isOpen => isOpen).TakeUntilPopped(this).Subscribe(_ => _chat.TryFold());
    }

    protected override async Task OnShowAsync()
    {
        // Awaited, so the message is dealt with before the base class shows the page.
        await _asyncMessageBroker.PublishAsync(new ChangeProgressMessage(false));
        await base.OnShowAsync();
    }

    protected override async Task OnTransitionCompleteAsync()
    {
        await Frame.Next(Token);
        GameLoop.Current.Screen.IsInputEnabled = true;
        // Not awaited: it waits for seconds and for the lobby to be on top, which would hold up
        // the reward and all that follows.
        TellOfInterruptedTripAsync().Forget();
        await _awayWatch.TryShowRewardAsync();
        await _shopViewModel.CheckOrdersAsync();
        // The player may have left meanwhile, and with them the account.
        foreach (var ask in new[] { _savings.GetSavingPotAndVIPInfoAsync, _activities.UpdateActivityInfoAsync, _notices.GetJumpPicAsync })
            if (IsAlive) await ask();
        // The loop asks before each request, but the page may also have gone during the last one.
        if (!IsAlive) return;
        // In the tutorial the banner waits for its end. Take(1) shows it once, and a page popped
        // earlier drops the wait.
        if (TutorialState.InTutorial) TutorialState.EndTutorialMsg.Take(1).TakeUntilPopped(this).Subscribe(_ => ShowEventBannerAsync().Forget());
        else await ShowEventBannerAsync();
    }

    async Task ShowEventBannerAsync()
    {
        if (EventBannerKey.Length == 0) return;
        // The popup gets the way to the shop as a callback, so FollowBannerAsync decides here
        // where a press leads.
        await NavigationHelper.PushPopupAsync(Popup.EventBannerPopup, NavigationHelper.SpawnParam(
            EventBannerPopupController.ParameterKey, new EventBannerPopupController.PopupParameter(EventBannerKey, () => FollowBannerAsync().Forget())));
    }

    async Task FollowBannerAsync()
    {
        // Awaited so that the banner is off the stack before the shop is opened.
        await NavigationHelper.Pop();
        await _viewContentManager.TryOpenContent(
            ContentType.Shop, NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, (int)ShopTab.VeskoCoin), willBeCloseAtSamePopupOpened: true);
    }

    async Task TellOfInterruptedTripAsync()
    {
        if (_eventRun.Interrupted is not { } trip) return;
        // Cleared before the waiting starts, so a second run in the meantime finds nothing and the
        // trip is told of once.
        _eventRun.Interrupted = null;
        // The sea's name comes first.
        await Frame.Delay(3.5, Token);
        // The player may have opened something during the delay; the toast waits until the lobby
        // is on top again.
        await Frame.Until(static () => NavigationHelper.IsTopMostView(Page.LobbyPage), Token);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(trip.IsTicketBack ? "DESC_EVENT_TICKET_BACK" : "DESC_EVENT_TRIP_PAID"), duration: 4);
    }

    /// <summary>What lies on top goes first: a tip, the menu, then the game. Who has just closed something may press once too often.</summary>
    protected override void OnBackKey()
    {
        // The chain stops at the first that had something to close, so one press takes away one
        // layer. Only when none had, and the rest is over, does the game ask.
        if (_tips?.Dismiss() == true || _menu?.TryFold() == true || _chat.TryFold() || GameLoop.Current.Clock.UnscaledTime < _asksToLeaveFrom) return;
        NavigationHelper.PushPopup(Popup.ExitPopup);
    }

    protected override void OnForeground(string viewName)
    {
        // If a view closes at second 100, the back key doesn't bring up the question before second
        // 101.
        _asksToLeaveFrom = GameLoop.Current.Clock.UnscaledTime + RestAfterClosing;
        base.OnForeground(viewName);
    }

    protected override Task OnForegroundingAsync(string viewName)
    {
        // Another page may still lie on top when a view above it closes; the deck then stays
        // hidden.
        if (NavigationHelper.IsTopMostView(Page.LobbyPage))
        {
            Effector!.ShowAsync(Token).Forget();
            // True lets IdleCover count the seconds; false, set in OnBackground, holds them at
            // zero.
            _idleCover.Waits = true;
        }
        return base.OnForegroundingAsync(viewName);
    }

    protected override void OnBackground(string viewName)
    {
        if (viewName.Length == 0) return;
        // Popups leave the lobby visible below them.
        if (viewName.Contains(nameof(Page), StringComparison.Ordinal)) HideBehindAsync(viewName).Forget();
        _idleCover.Waits = false;
        base.OnBackground(viewName);
    }

    /// <summary>The deck stays until the page stands before it: nobody should look at an empty sea while a page is being painted.</summary>
    async Task HideBehindAsync(string page)
    {
        // Ends when the page is shown or when the lobby has come back to the front. A page whose
        // controller isn't there yet counts as not shown.
        await Frame.Until(() => !IsBackground || NavigationHelper.GetViewController<ViewController>(page)?.Showed == true, Token);
        // Asked again because the wait also ends with the lobby in front, and hiding it then would
        // leave the player without a deck.
        if (IsBackground) await Effector!.HideAsync(Token);
    }

    protected override void OnDestroyed()
    {
        // The lock belongs to the screen and outlives the page. A lobby destroyed before its
        // transition is complete would otherwise leave the game without input.
        GameLoop.Current.Screen.IsInputEnabled = true;
        base.OnDestroyed();
    }
}
