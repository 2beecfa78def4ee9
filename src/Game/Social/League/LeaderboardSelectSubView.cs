/*
 * Turns a click on a kind of board or on a sea into one board number and hands it to a callback.
 * Both sorts of cell end in OnSelectedCell_Changed, which tells them apart by Sea and keeps the
 * kind in _parentIndex, so that a sea picked later can be added to it. ShowMode must run before a
 * choice is made, because it sets _isHard and fills the _seaModels from which the first sea is
 * taken. The callback must be set before the view is pushed, or the choice made in OnPush goes
 * unheard.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Social.League;

/// <summary>Chooses a board: what is counted, and for fish also the sea.</summary>
public sealed class LeaderboardSelectSubView : SubViewController, IRecyclingScrollerLoaderDataSource
{
    /// <summary>
    /// The 5 is the length of _kinds, so a further kind must raise it too. As it stands, the modes
    /// begin at 18 + 5 * 72 + 10 = 388 and the seas at 388 + 56 + 8 = 452.
    /// </summary>
    const float Edge = 18, ModeTop = Edge + 5 * (LeaderboardTypeCellView.KindHeight + 8) + 10, ListTop = ModeTop + 56 + 8;
    const int Normal = 0, Hard = 1;

    /// <summary>
    /// The order counts: views and names are matched to these by position, and OnPush opens with
    /// the first.
    /// </summary>
    readonly LeaderboardTypeCellModel[] _kinds =
    [
        new(RankingViewModel.OceanRulerLeaderboardTypeIndex, "", isOn: true), new(RankingViewModel.LevelTypeIndex, ""),
        new(RankingViewModel.DailyTypeIndex, ""), new(RankingViewModel.WeeklyTypeIndex, ""), new(RankingViewModel.MonthlyTypeIndex, ""),
    ];
    readonly LeaderboardTypeCellView[] _kindViews;
    readonly SleepingCat _cat = new(30) { Anchor = Anchor.Bottom, AnchoredPosition = new(-16, 190) };
    BrinefoldTabToggleContainer _modes = null!;
    RecyclingScrollLoader _seas = null!;
    LeaderboardTypeCellModel[] _seaModels = [];
    Action<int>? _doOnMapChanged;
    int _parentIndex;
    bool _isHard;

    public LeaderboardSelectSubView()
    {
        _kindViews = [.. _kinds.Select((_, i) => new LeaderboardTypeCellView
        {
            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -Edge - i * (LeaderboardTypeCellView.KindHeight + 8)),
            SizeDelta = new(-Edge * 2, LeaderboardTypeCellView.KindHeight),
        })];
    }

    public LeaderboardTypeCellModel? SelectedCellModel { get; private set; }
    public LeaderboardTypeCellModel? SubSelectedCellModel { get; private set; }

    /// <summary>The board chosen last.</summary>
    public int RequestIndex { get; private set; }

    /// <summary>Off where no sea is to be chosen.</summary>
    public bool ShowsSeas
    {
        set
        {
            // Both are made in Build, so this can't be set earlier. RankingPopup sets it while
            // handling the callback.
            _seas.Active = _modes.Active = value;
            _cat.Active = !value;
        }
    }

    public void SetDoOnMapChanged(Action<int> callback) => _doOnMapChanged = callback;

    public IEnumerable<CellModelBase> GetModels() => _seaModels;

    /// <summary>
    /// For sea 3 under the weekly kind the sum is WeeklyTypeIndex + 3; taking WeeklyTypeIndex off
    /// leaves board 3, or Map.HardMaps + 3 among the wild seas. A board that isn't of fish keeps
    /// the value of its kind.
    /// </summary>
    public void OnSelectedCell_Changed(SelectableCellModelBase cell)
    {
        var chosen = (LeaderboardTypeCellModel)cell;
        var index = chosen.ArrayIndex;
        if (chosen.Sea is not null)
        {
            ChooseSea(chosen);
            index += _parentIndex;
        }
        else
        {
            // Kept before the index is shifted below, since a sea's number is added to the plain
            // value of the kind.
            _parentIndex = index;
            // Off before on: when the same kind is chosen again, the other order would leave it
            // unmarked.
            SelectedCellModel?.SetToggle(false);
            SelectedCellModel = chosen;
            chosen.SetToggle(true);
            ChooseSea(_seaModels.FirstOrDefault());
            // Stands for the sea marked just above, so the first model of the list has to be
            // number 1.
            if (RankingViewModel.IsOfFish(index)) index++; // the first sea
        }
        // The kinds' values lie a hundred above their boards.
        if (RankingViewModel.IsOfFish(index)) index += (_isHard ? Map.HardMaps : 0) - RankingViewModel.WeeklyTypeIndex;
        RequestIndex = index;
        _doOnMapChanged?.Invoke(index);
    }

    /// <summary>
    /// The seas fill the sheet less 452 above and 18 below: they are 470 shorter than it, and
    /// moving their middle down by 217 splits that into 235 + 217 and 235 - 217.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new Picture((canvas, area) => Panel.Sheet(canvas, area)) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
        .. _kindViews, _cat,
        _modes = new BrinefoldTabToggleContainer(TabLook.Choice, LocalizeHelper.FromName("NAME_RANKING_CALM"), LocalizeHelper.FromName("NAME_RANKING_WILD"))
        {
            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -ModeTop), SizeDelta = new(-Edge * 2, 56), Changed = ChangeMode,
        },
        _seas = new RecyclingScrollLoader
        {
            Anchor = Anchor.Fill, SizeDelta = new(-Edge * 2 + 16, -ListTop - Edge), AnchoredPosition = new(8, (Edge - ListTop) / 2), Padding = new(0, 6, 16, 10), Spacing = 10,
            CellTemplate = RecyclingScrollerResources.Add<LeaderboardTypeCellView>(),
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _seas.SetDataSource(this);
        foreach (var kind in _kinds) kind.SetOnValueChanged(OnSelectedCell_Changed);
        // Follows SetDataSource, because it reloads the scroller, and precedes the first choice,
        // which needs the seas.
        ShowMode(Normal);
        OnSelectedCell_Changed(_kinds[0]);
    }

    void ChangeMode(int mode)
    {
        ShowMode(mode);
        // A fish board keeps its kind and moves to the first sea of the new mode, as the old sea
        // isn't in the list any more.
        if (RankingViewModel.IsOfFish(RequestIndex) && _seaModels.Length > 0) OnSelectedCell_Changed(_seaModels[0]);
        else OnSelectedCell_Changed(SelectedCellModel!);
    }

    /// <summary>The seas of the calm or the wild kind, and the names that the boards have there.</summary>
    void ShowMode(int mode)
    {
        _isHard = mode == Hard;
        _seaModels = [.. (_isHard ? Map.Manager.GetHardMaps() : Map.Manager.GetNormalMaps()).Select(map =>
        {
            // The remainder brings wild seas down to the same small numbers as calm ones;
            // OnSelectedCell_Changed adds Map.HardMaps again.
            var number = map.Index % Map.HardMaps;
            var model = new LeaderboardTypeCellModel(number, $"{number}. {LocalizeHelper.FromName(map.NameIndex)}", sea: map);
            model.SetOnValueChanged(OnSelectedCell_Changed);
            return model;
        })];
        _seas.ReloadFromSource(0);
        // One name for each entry of _kinds, in its order. Only the last three, those of the fish
        // boards, differ between calm and wild.
        string[] names = ["NAME_RANKING_TYPE_0001", "NAME_RANKING_TYPE_0002", .. _isHard
            ? (string[])["NAME_RANKING_TYPE_0006", "NAME_RANKING_TYPE_0007", "NAME_RANKING_TYPE_0008"]
            : ["NAME_RANKING_TYPE_0003", "NAME_RANKING_TYPE_0004", "NAME_RANKING_TYPE_0005"]];
        for (var i = 0; i < _kinds.Length; i++)
        {
            _kinds[i].MapName = LocalizeHelper.FromName(names[i]);
            _kindViews[i].SetCellData(_kinds[i]);
        }
    }

    void ChooseSea(LeaderboardTypeCellModel? sea)
    {
        SubSelectedCellModel?.SetToggle(false);
        SubSelectedCellModel = sea;
        sea?.SetToggle(true);
    }
}
