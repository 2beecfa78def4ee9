using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.League;

/// <summary>The anglers of one board, and the player's own place below them while it isn't among those in sight.</summary>
public sealed class RankingListSubView : SubViewController, IRecyclingScrollerLoaderDataSource
{
    const int Podium = 3, LastJump = 97;
    const float OwnHeight = 98;

    [Inject] readonly RankingViewModel _rankingViewModel = null!;
    [Inject] readonly AvatarViewModel _avatarViewModel = null!;

    readonly RankingCellView _myCell = new() { Anchor = Anchor.BottomStrip, AnchoredPosition = new(-10, 0), SizeDelta = new(-20, 84), Active = false };
    RecyclingScrollLoader _rows = null!;
    BoardNote _note = null!;
    DateTime _end;
    double _seconds;
    bool _counts;

    /// <summary>Asks for the board again.</summary>
    public required Action Retry { get; init; }

    /// <summary>Told each second how much time is left; nothing while that isn't known.</summary>
    public required Action<TimeSpan?> RemainTimeChanged { get; init; }

    /// <summary>The season ended while the player was looking.</summary>
    public required Action SeasonEnded { get; init; }

    public int LeaderboardType { get; private set; }

    public IEnumerable<CellModelBase> GetModels()
    {
        var rows = _rankingViewModel.GetAllDatas(LeaderboardType);
        return rows.Count == 0 ? [] : [new PodiumModel([.. rows.Take(Podium)]), .. rows.Skip(Podium)];
    }

    public void SetRankingData(int leaderboardType)
    {
        LeaderboardType = leaderboardType;
        _note.Active = _rankingViewModel.GetRankingListCount(leaderboardType) == 0;
        _note.Show(LocalizeHelper.FromDescription("DESC_RANKING_EMPTY"), canRetry: false);
        SetRemainTime(leaderboardType);
        _rows.Active = true;
        _rows.ReloadFromSource(0);
        var own = _rankingViewModel.MyRankingDatas[leaderboardType];
        _myCell.SetMyData(own, _avatarViewModel.CurrentEquippedAvatar.CurrentValue.GlobalIndex);
        UpdateCellData(own.Rank);
        AudioHelper.Play(Fx.EFFECT_RANKING_OPEN);
    }

    /// <summary>The board couldn't be fetched: nothing of another one may stand in its place.</summary>
    public void ShowFailure()
    {
        (_rows.Active, _myCell.Active, _note.Active, _counts) = (false, false, true, false);
        _note.Show(LocalizeHelper.FromDescription("DESC_RANKING_FAILED"), canRetry: true);
        RemainTimeChanged(null);
    }

    protected override IReadOnlyList<UiObject> Build()
    {
        RecyclingScrollerResources.Add<PodiumCellView>();
        RecyclingScrollerResources.Add<RankingCellView>();
        return
        [
            _rows = new RecyclingScrollLoader { Anchor = Anchor.Fill, Padding = new(0, 6, 20, 12), Spacing = 10 },
            _note = new BoardNote(() => Retry()) { Anchor = Anchor.Fill, Active = false },
            _myCell,
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _rows.SetDataSource(this);
    }

    protected override void OnUpdate()
    {
        if (!_counts || (_seconds += GameLoop.Current.Clock.UnscaledDelta) < 1) return;
        _seconds = 0;
        SetRemainTime();
        if (!_counts) SeasonEnded();
    }

    /// <summary>Shows the player among the others, two places from the top; whoever isn't there has a row of their own.</summary>
    void UpdateCellData(int rank)
    {
        var isListed = rank > 0 && rank <= _rankingViewModel.GetRankingListCount(LeaderboardType);
        _myCell.Active = !isListed;
        var below = isListed ? 0 : OwnHeight;
        (_rows.SizeDelta, _rows.AnchoredPosition) = (new(0, -below), new(0, below / 2));
        // The first three share a cell.
        if (isListed && rank > Podium) _rows.JumpToDataIndex(Math.Min(rank, LastJump + Podium) - 2 - Podium + 1);
    }

    void SetRemainTime(int leaderboardType)
    {
        (_end, _counts, _seconds) = (_rankingViewModel.RankingClosingTimeDict.GetValueOrDefault(leaderboardType), true, 0);
        SetRemainTime();
    }

    void SetRemainTime()
    {
        var left = _end - TimeHelper.Now;
        _counts = left > TimeSpan.Zero;
        RemainTimeChanged(_counts ? left : TimeSpan.Zero);
    }
}
