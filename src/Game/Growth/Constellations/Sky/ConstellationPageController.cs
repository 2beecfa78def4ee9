/*
 * Runs the page where a column of toggles switches between the overview and one figure's view.
 * Build lays out both views over a shared night sky, OnPrepareAsync adds a toggle for each figure,
 * and OnPush subscribes to state changes until OnPop. Choosing a toggle ends in ShowOverview or
 * ShowFigure, which activate one of the two views and deactivate the other. State changes go
 * through Refresh, which updates the notices and, if it is active, the figure's view.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations.Overview;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>The night sky: a figure for each outfit, and an overview of all jewels.</summary>
public sealed class ConstellationPageController : BrinefoldPageController
{
    const float Step = 84.5f;

    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;
    [Inject(Optional = true)] readonly IStatusBar? _statusBarController = null;

    readonly Dictionary<ConstellationModel, ConstellationAvatarToggleCellView> _cellViews = [];
    ConstellationOverviewArea _constellationOverview = null!;
    ConstellationInfoArea _constellationInfoView = null!;
    ConstellationAvatarToggleCellView _overViewToggle = null!;
    UiObject _toggleCellParents = null!;
    KitToggleGroup _toggleGroup = null!;
    IDisposable? _changes;
    /// <summary>
    /// The figure on view, or null while the overview is shown.
    /// </summary>
    ConstellationModel? _shown;

    /// <summary>Beside a figure; the sheets of the overview have their own.</summary>
    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin, CurrencyType.Gold);

    protected override IReadOnlyList<UiObject> Build()
    {
        // One instance serves as the sheet's ground and goes to the info area, which steers its
        // light and glow.
        var night = new NightSkyView();
        return
        [
            new PageSheet(this)
            {
                Title = LocalizeHelper.FromName("NAME_STARS"), Icon = MenuIcons.Stars, Ground = night,
                Content =
                [
                    // The whole screen, head included.
                    new UiObject("Sky")
                    {
                        Anchor = Anchor.Fill, SizeDelta = new(48, 160), AnchoredPosition = new(0, 56),
                        Children =
                        [
                            _constellationInfoView = new ConstellationInfoArea(night) { Active = false },
                            _constellationOverview = new ConstellationOverviewArea(),
                            _toggleCellParents = new Picture((canvas, area) => Panel.Plate(canvas, area, 52, 0.5f))
                            {
                                Anchor = Anchor.Left, AnchoredPosition = new(18, -55), SizeDelta = new(104, 942), TakesTouches = true,
                                Children = [_overViewToggle = new ConstellationAvatarToggleCellView(MenuIcons.Stars)],
                            },
                        ],
                    },
                ],
            },
        ];
    }

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // The group must exist before the first Place, which assigns it to the toggle.
        _toggleGroup = _toggleCellParents.Add<KitToggleGroup>();
        Place(_overViewToggle, 0);
        _overViewToggle.onValueChanged = isOn =>
        {
            if (isOn) ShowOverview();
        };
        // First throws if a figure has no avatar row with its AvatarIndex, so the master data must
        // hold one for each. Among figures with equal SortingOrder the unlocked ones come first,
        // because true sorts above false when descending.
        var boards = _constellationViewModel.ConstellationDict.Values.Select(board => (Board: board, Avatar: CharacterAvatar.Manager.First(row => row.GlobalIndex == board.TableData.AvatarIndex)))
            .OrderBy(pair => pair.Avatar.SortingOrder).ThenByDescending(pair => pair.Board.Unlocked);
        foreach (var (board, avatar) in boards) AddToggle(board, avatar);
        // Build leaves the overview active already, so the toggle is only marked and ShowOverview
        // is not run.
        _overViewToggle.SetIsOnWithoutNotify(true);
        return base.OnPrepareAsync(parameters);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _changes = _constellationViewModel.StateChangedAsObservable().Subscribe(_ => Refresh());
        // Changes made before the subscription may raise nothing here, so the first state is read
        // directly.
        Refresh();
    }

    protected override void OnPop()
    {
        _changes?.Dispose();
        base.OnPop();
    }

    protected override void OnForeground(string viewName)
    {
        base.OnForeground(viewName);
        if (_constellationOverview.Active) _constellationOverview.TabView.ForegroundingAsync(viewName).Forget();
    }

    void AddToggle(ConstellationModel board, CharacterAvatar avatar)
    {
        // The constructor gets Unlocked as it stands now, while the predicate asks the figure
        // again at each attempt; a locked figure gets a toast from Refuse and a false.
        var toggle = new ConstellationAvatarToggleCellView(Pictures.Find(avatar.IconName)!, board.Unlocked)
        {
            onPredicateToggle = () => board.Unlocked || Refuse(board, avatar),
            onValueChanged = isOn =>
            {
                if (isOn) ShowFigure(board);
            },
        };
        _toggleCellParents.AddChild(toggle);
        // Index 0 belongs to the overview, so the first figure takes 1 and lies at -6 - 84.5 =
        // -90.5. This must precede the Add, which raises the count.
        Place(toggle, _cellViews.Count + 1);
        _cellViews.Add(board, toggle);
    }

    void Place(ConstellationAvatarToggleCellView toggle, int index)
    {
        toggle.Anchor = Anchor.Top;
        toggle.AnchoredPosition = new(0, -6 - Step * index);
        toggle.group = _toggleGroup;
    }

    void ShowFigure(ConstellationModel board)
    {
        // A touch on the chosen outfit must not cut a ceremony short.
        if (_shown == board) return;
        _shown = board;
        _constellationOverview.Active = false;
        _constellationInfoView.Active = true;
        _statusBarController?.ChangeStatusBarOption(StatusBarOption);
        _constellationInfoView.OnChangedTab(board);
    }

    void ShowOverview()
    {
        // Forgetting the figure lets the same one be shown again after the overview; otherwise
        // ShowFigure would return early.
        _shown = null;
        _constellationInfoView.Active = false;
        _constellationOverview.Active = true;
        _constellationOverview.TabView.ForegroundingAsync("").Forget();
    }

    void Refresh()
    {
        foreach (var (board, toggle) in _cellViews) toggle.HasNotice = _constellationViewModel.HasNotice(board);
        _constellationOverview.CanEnhance = _constellationViewModel.GetUniqueJewelryModels().Any(ConstellationViewModel.CanEnhance);
        if (_constellationInfoView.Active) _constellationInfoView.Refresh();
    }

    /// <summary>Never chosen: it only says why.</summary>
    static bool Refuse(ConstellationModel board, CharacterAvatar avatar)
    {
        // An activated figure gets the general notice, any other the text that names its avatar.
        NavigationHelper.PushToastMessage(board.TableData.Activate
            ? LocalizeHelper.FromDescription("DESC_NONE_AVATAR_NOTICE_0001")
            : LocalizeHelper.FromDescription("DESC_CONSTELLATION_OPEN_SOON", LocalizeHelper.FromName(avatar.NameIndex)));
        return false;
    }
}
