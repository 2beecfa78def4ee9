/*
 * Shows one tank at a time and lets the player change tanks, list the residents or just watch.
 * Visit chooses the board, the cabin's or the grand one, and stores the index in the delegator;
 * ShowAsync then has the picture made and attaches it, and Refresh brings board and column up to
 * date. That shared index also tells a late picture whether it is still wanted. Changes in either
 * model or board end in Refresh. OnPrepareAsync subscribes and locks transitions, and OnPop undoes
 * both.
 */
using System.Globalization;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Aquarium;

/// <summary>All tanks, one at a time. Portholes lead from one to the next, and the eye leaves nothing but the fish.</summary>
public class AquariumPageController : BrinefoldPageController
{
    public const string AquariumIndexKey = "aquarium_index";

    const float FadeSeconds = 0.3f;

    [Inject] readonly AquariumDelegator _delegator = null!;
    [Inject] readonly AquariumViewModel _cabinModel = null!;
    [Inject] readonly NewAquariumViewModel _grandModel = null!;
    [Inject] readonly GameTransitionController _transition = null!;
    [Inject] readonly ITrackingManageable _tracking = null!;
    [Inject(Optional = true)] readonly IStatusBar? _statusBar = null;

    readonly CabinBoard _cabin = new();
    readonly GrandBoard _grand = new();
    readonly CompositeDisposable _subscriptions = [];
    TankView _view = null!;
    PageSheet _sheet = null!;
    UiObject _controls = null!;
    TankColumn _column = null!;
    /// <summary>
    /// Null until the first Visit; afterwards either _cabin or _grand, which serves all the other
    /// tanks in turn.
    /// </summary>
    TankBoard? _board;
    bool _isListing, _isWatching;

    public Selectable closeButton => _sheet.CloseButton;
    public RoundButton expandFishSlotButton => _column.ResidentsButton;
    public PaperButton collectGoldButton => _cabin.CollectButton;
    /// <summary>The first one holds the places of the aquarium on board.</summary>
    public IReadOnlyList<UiObject> slotObjs => [_cabin.Residents, _grand.Residents];

    protected virtual int FirstTank => AquariumViewModel.Tank;

    /// <summary>
    /// Depends on _isWatching, so Watch sets that field before it hands this option to the status
    /// bar.
    /// </summary>
    protected override StatusBarOption StatusBarOption => _isWatching ? StatusBarOption.AllDisable : StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _view = new TankView { Pressed = Press },
        _controls = new UiObject("Controls")
        {
            Anchor = Anchor.Fill,
            Children =
            [
                _cabin, _grand,
                _sheet = new PageSheet(this) { HasPaper = false, Icon = MenuIcons.Aquarium, MoneyRoom = 760 },
                _column = new TankColumn(_cabinModel, _grandModel, Choose, () => List(!_isListing), () => Watch(true)),
            ],
        },
    ];

    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        await base.OnPrepareAsync(parameters);
        _transition.IsLockTransition = true;
        AudioHelper.HearsSea = false;
        foreach (var board in (TankBoard[])[_cabin, _grand])
        {
            board.Residents.Closed += () => List(false);
            board.Changed += Refresh;
        }
        // OnPop disposes of this subscription; the models outlive the page and would otherwise go
        // on refreshing it.
        _cabinModel.StateChangedAsObservable().Merge(_grandModel.StateChangedAsObservable()).Subscribe(_ => Refresh()).AddTo(_subscriptions);
        // Comes last, when the handlers are in place. Without an index among the parameters the
        // page opens at FirstTank, which a derived page can override.
        Visit(parameters.GetValueOrDefault(AquariumIndexKey, FirstTank, logWarning: false));
    }

    /// <summary>
    /// Takes back one layer at a time: first the watching, then the list, and only then does the
    /// base get the key.
    /// </summary>
    protected override void OnBackKey()
    {
        if (_isWatching) Watch(false);
        else if (_isListing) List(false);
        else base.OnBackKey();
    }

    protected override void OnForeground(string viewName)
    {
        base.OnForeground(viewName);
        // Back from the fish book the search is over. Left on, a press on a fish in the book would
        // still try to move it in instead of opening its details.
        _delegator.IsSeeking = false;
    }

    protected override void OnPop()
    {
        base.OnPop();
        _delegator.IsSeeking = false;
        _subscriptions.Dispose();
        _transition.IsLockTransition = false;
        // The delegator outlives the page, and its Current and its count of places follow this
        // index, so they speak of the tank on board again.
        _delegator.CurrentAquariumIndex = AquariumViewModel.Tank;
        AudioHelper.PlayLastMapBgm();
        BundleHelper.SaveToLocal(true);
    }

    protected override void OnDestroyed()
    {
        // A scene that ends doesn't pop its pages.
        AudioHelper.HearsSea = true;
        base.OnDestroyed();
    }

    /// <summary>
    /// Only a real change to a tank other than the one on board counts as OpenUi; the Visit that
    /// opens the page goes past this tracking.
    /// </summary>
    void Choose(int tank)
    {
        if (tank == _delegator.CurrentAquariumIndex) return;
        Visit(tank);
        if (tank != AquariumViewModel.Tank) _tracking.AddBehaviourValue(TrackingType.OpenUi, ((int)ContentType.Aquarium).ToString(CultureInfo.InvariantCulture), 1);
    }

    public void Visit(int tank)
    {
        // Must run while _board is still the old one, since List closes the residents of the
        // current board. After the switch the old list would stay open.
        List(false);
        // An index that the grand model doesn't know falls back to the tank on board.
        if (_grandModel.Find(tank) is { } model) _grand.Tank = model;
        else tank = AquariumViewModel.Tank;
        _delegator.CurrentAquariumIndex = tank;
        // The old board lets go of its picture before another takes over; at the first visit there
        // is none.
        _board?.Attach(null);
        _board = tank == AquariumViewModel.Tank ? _cabin : _grand;
        (_cabin.Active, _grand.Active) = (_board == _cabin, _board == _grand);
        _sheet.Title = LocalizeHelper.FromName(_board.TitleTerm);
        AudioHelper.Play(_board.Music);
        Refresh();
        // Not awaited: the page goes on while the picture is being made.
        ShowAsync(_board, tank).Forget();
    }

    async Task ShowAsync(TankBoard board, int tank)
    {
        await _view.ShowAsync(board.Paint, picture =>
        {
            // The player may have moved on meanwhile. If tank 2 is chosen while tank 1 is still
            // being made, the picture of 1 arrives at index 2 and isn't attached.
            if (_delegator.CurrentAquariumIndex == tank) board.Attach(picture);
        });
        // The page itself may be gone after the wait, hence IsAlive as well.
        if (IsAlive && _delegator.CurrentAquariumIndex == tank) Refresh();
    }

    void Refresh()
    {
        // The handlers are set before the first Visit, so a change can come while there is no
        // board yet.
        if (_board is not { } board) return;
        board.Refresh();
        _column.Refresh(_delegator.CurrentAquariumIndex, board);
    }

    /// <summary>Who lives here.</summary>
    void List(bool isListing)
    {
        if (_isListing == isListing) return;
        // Set before Show, so that a Closed event raised on the way comes back to the check above
        // and ends there.
        _isListing = isListing;
        _board?.Residents.Show(isListing);
        if (_board == _cabin) _cabin.Narrow(isListing);
        _view.Aside = isListing ? 1 : 0;
    }

    /// <summary>Everything makes way for the fish, until the next touch.</summary>
    public void Watch(bool isWatching)
    {
        // Nobody wants to look at the hull.
        if (isWatching && _view.Picture is null) return;
        // The list goes in both directions, so neither watching nor its end begins with it open.
        List(false);
        _isWatching = isWatching;
        _board?.Watch(isWatching);
        _view.Close = isWatching ? 1 : 0;
        // While watching, touches pass through the faded controls to the tank view, where Press
        // turns the next one into the end of watching.
        _controls.BlocksTouches = !isWatching;
        Tweens.Fade(_controls, isWatching ? 0 : 1, FadeSeconds).Unscaled();
        _statusBar?.ChangeStatusBarOption(StatusBarOption);
    }

    void Press(SKPoint at)
    {
        if (_isWatching) Watch(false);
        else _board?.Press(at);
    }
}
