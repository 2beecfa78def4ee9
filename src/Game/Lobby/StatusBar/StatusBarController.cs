/*
 * Builds the permanent edge of the game scene and switches its parts to suit the open view. The
 * constructor lays out the children, Construct ties them to shop, news, notices and tutorial, and
 * ChangeStatusBarOption applies one view's wishes in a single pass. Most parts go through Turn,
 * which fades them and uses BlocksTouches as the record of what is wanted, while Active follows
 * later. Currencies have a fixed set of slots that are refilled and moved instead of being created
 * anew.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Progress.Strip;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Ui.Tips;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>
/// What stays at the edges of the game scene whatever page is open: who plays, what they own, how far the stage is, and the doors
/// that are always near. Each view chooses what of it is to be seen.
/// </summary>
public sealed class StatusBarController : UiObject, IStatusBar
{
    /// <summary>
    /// Shared by the parts that come and go and by the currencies when they change sides.
    /// </summary>
    const float FadeSeconds = 0.16f;

    /// <summary>Of what lies in the folded menu, that which only wants to be taken.</summary>
    static readonly ContentType[] MenuNotices = [ContentType.Aquarium, ContentType.Roulette, ContentType.Attendance, ContentType.SeasonPass];

    readonly TipBoard _tips = new();
    readonly ProfileInfoArea _profileInfoArea;
    readonly NormalModeProgressInfoArea _progressInfoArea;
    readonly Row _currencies, _buttonGroupArea, _invitations;
    /// <summary>
    /// These four are the limit: ChangeCurrencyInfoByTypes reuses them for every view and ignores
    /// types beyond them.
    /// </summary>
    readonly CurrencySlot[] _currencyInfoAreas = [new(), new(), new(), new()];
    readonly AdditionalMenu _additionalMenuArea;
    readonly MenuButton _menuButton;
    readonly StarterButton _btnStarter;
    readonly ViewControllerEffector _viewEffector;
    readonly CompositeDisposable _subscriptions = [];

    public StatusBarController()
    {
        (Anchor, SortingOrder) = (Anchor.Fill, SortingOrders.Upper);
        // Style.None is set because the bar as a whole has no motion of its own; its parts are
        // faded one by one in Turn.
        Components = [_viewEffector = new ViewControllerEffector { Motion = ViewControllerEffector.Style.None }];
        Children =
        [
            _profileInfoArea = new ProfileInfoArea(),
            _currencies = new Row { FitsWidth = true, SizeDelta = new(0, 52), Spacing = 12, Children = _currencyInfoAreas },
            _progressInfoArea = new NormalModeProgressInfoArea(),
            BuffInfoArea,
            NormalModeBossInfoArea,
            _buttonGroupArea = new Row
            {
                Anchor = Anchor.TopRight, AnchoredPosition = new(-22, -20), SizeDelta = new(0, 68), FitsWidth = true, Spacing = 14,
                Children =
                [
                    new MaintenanceButton(),
                    new TapMomentButton(),
                    _invitations = new Row
                    {
                        SizeDelta = new(0, 68), FitsWidth = true, Spacing = 14,
                        Children = [new ActivityButton(), new SavingPotButton(), new VIPCardButton(), _btnStarter = new StarterButton()],
                    },
                    .. LobbyDoors.StatusBar.Select(door => new RoundDoor(door.Content, door.Icon)),
                    _menuButton = new MenuButton(),
                ],
            },
            _additionalMenuArea = new AdditionalMenu(),
            RewardFlights,
            _tips,
        ];
        // The button knows nothing of the menu; this line is their only link.
        _menuButton.Clicked += _additionalMenuArea.Toggle;
        PlaceCurrencies(onPage: false);
    }

    public NormalModeBossInfoArea NormalModeBossInfoArea { get; } = new();
    public BuffInfoArea BuffInfoArea { get; } = new() { AnchoredPosition = new(26, -318) };
    public RewardFlights RewardFlights { get; } = new();

    /// <summary>
    /// Applies the whole option each time, so nothing of the previous view's choice remains.
    /// ShowProfile decides more than the profile: without it the bar counts as being on a page,
    /// which moves the currencies to the right and stops catches from flying.
    /// </summary>
    public void ChangeStatusBarOption(StatusBarOption option)
    {
        Turn(_profileInfoArea, option.ShowProfile);
        Turn(_progressInfoArea, option.ShowProgress);
        Turn(BuffInfoArea, option.ShowBuffGroup);
        // Switched at once, without the fade the neighbouring parts get.
        NormalModeBossInfoArea.Active = option.ShowNormalBossInfo;
        Turn(_buttonGroupArea, option.ShowButtonGroup);
        // The unfolded menu is a child of the bar and not of the button row, so it would stay open
        // after its button has gone.
        if (!option.ShowButtonGroup) _additionalMenuArea.Active = false;
        SortingOrder = option.OrderInLayer;
        PlaceCurrencies(onPage: !option.ShowProfile);
        // Setting this to false also drops the rewards on their way, which ends the waits of those
        // who sent them.
        RewardFlights.ShowsCatches = option.ShowProfile;
        // Disabled currencies are passed as an empty list, which hides all slots.
        ChangeCurrencyInfoByTypes(option.DisableCurrencies ? [] : option.ShowCurrencyTypes);
    }

    public void Show() => _viewEffector.ShowAsync(Life).Forget();

    public void Hide() => _viewEffector.HideAsync(Life).Forget();

    public void SetStarterButtonVisible(bool visible) => _btnStarter.Active = visible;

    public void SetLockCurrencyButton(bool isLock)
    {
        foreach (var slot in _currencyInfoAreas) slot.IsShopLocked = isLock;
    }

    /// <summary>
    /// Connects the bar to what decides over its doors and binds its shared parts in the container.
    /// The subscriptions use incoming values mostly as a signal: starter button and menu dot are
    /// worked out afresh from the present state each time, so the order in which the sources report
    /// doesn't matter.
    /// </summary>
    internal void Construct(Container container, ViewContentManager viewContentManager, ShopViewModel shop)
    {
        // Both sources are needed, since the package can sell out while the shop stays open, and
        // the shop can open without a change in its goods. A missing package fails the pattern and
        // hides the button.
        viewContentManager.OnChangeOpenStateObservable(ContentType.Shop).Merge(shop.StateChangedAsObservable())
            .Subscribe(_ => SetStarterButtonVisible(viewContentManager.GetOpenState(ContentType.Shop) && shop.GetShopDataByProductId(PackageOffer.StarterPackage) is { CanPurchase: true }))
            .AddTo(_subscriptions);
        // Injected fields of these types are served from the container; ProfileInfoArea asks for
        // RewardFlights that way.
        container.BindInstance(NormalModeBossInfoArea);
        container.BindInstance(RewardFlights);
        container.BindInstance(_tips);
        container.BindInstance(_additionalMenuArea);
        // First the ship, then the market's cries.
        viewContentManager.HasNews.Subscribe(hasNews => _invitations.Active = !hasNews).AddTo(_subscriptions);
        // Who is still being shown round isn't sent elsewhere.
        MenuNotices.Select(content => viewContentManager.GetNotificationProperty(content).Merge(viewContentManager.OnChangeOpenStateObservable(content))).Merge()
            .Merge(TutorialState.EndTutorialMsg.Select(static _ => true))
            .Subscribe(_ => _menuButton.HasNotice = !TutorialState.InTutorial && Array.Exists(
                MenuNotices, type => viewContentManager.HasView(type) && viewContentManager.GetOpenState(type) && viewContentManager.GetNotificationState(type)))
            .AddTo(_subscriptions);
    }

    protected override void OnStart() => Show();

    protected override void OnDestroyed() => _subscriptions.Dispose();

    /// <summary>
    /// Shows or hides a part with a fade. Calling it again with the same wish does nothing, so
    /// views may repeat their options freely.
    /// </summary>
    static void Turn(UiObject part, bool isShown)
    {
        // A part that is fading out is still Active but no longer blocks touches, so it counts as
        // hidden: hiding it again is ignored, while showing it starts a fade back in.
        if (isShown == (part.Active && part.BlocksTouches)) return;
        // What goes is out of reach at once, and out of sight a moment later.
        part.BlocksTouches = isShown;
        // Must be active before the fade begins; when hiding, FadeAsync switches it off after the
        // fade instead.
        if (isShown) part.Active = true;
        FadeAsync(part, isShown).Forget();
    }

    static async Task FadeAsync(UiObject part, bool isShown)
    {
        // Unscaled, so the fade keeps its pace when game time is slowed or stopped.
        await Tweens.Fade(part, isShown ? 1 : 0, FadeSeconds).Unscaled();
        // It may have been called back meanwhile.
        if (!isShown && !part.BlocksTouches) part.Active = false;
    }

    /// <summary>Beside the profile, or at the right end of a page's head.</summary>
    void PlaceCurrencies(bool onPage)
    {
        // The anchor also serves as the memory of the current side, so no separate flag is kept.
        var anchor = onPage ? Anchor.TopRight : Anchor.TopLeft;
        // On the same side nothing moves, and the row is spared a needless flicker.
        if (_currencies.Anchor == anchor) return;
        _currencies.Anchor = anchor;
        // Beside the profile the row starts at 392, which is 12 past the profile's width of 380.
        _currencies.AnchoredPosition = new(onPage ? -24 : 392, -24);
        // Rewards fly only to what can be seen.
        _currencies.Alpha = 0.05f;
        // Not awaited: the row is already in its new place, and only its brightness catches up.
        Tweens.Fade(_currencies, 1, FadeSeconds).Unscaled();
    }

    /// <summary>
    /// Fills the slots from the right and hides the unused ones on the left, keeping the order of
    /// the types.
    /// </summary>
    void ChangeCurrencyInfoByTypes(CurrencyType[] types)
    {
        // Two types leave 2 slots free: slots 0 and 1 are hidden, 2 and 3 show types 0 and 1. With
        // six types free is 0, and the last two types are not shown; with none it is 4 and every
        // slot is hidden.
        var free = _currencyInfoAreas.Length - Math.Min(types.Length, _currencyInfoAreas.Length);
        for (var i = 0; i < _currencyInfoAreas.Length; i++)
            if (i < free) _currencyInfoAreas[i].Active = false;
            else _currencyInfoAreas[i].Show(types[i - free]);
    }
}
