using System.Globalization;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Social.League;

/// <summary>The league: its boards, who stands on them, and what that wins.</summary>
public sealed class RankingPopup : BrinefoldPopupController
{
    const float PickerWidth = 380, RewardsWidth = 400, Gap = 24;
    const int None = 0;

    [Inject] readonly RankingViewModel _rankingViewModel = null!;

    readonly LeaderboardSelectSubView _picker = new() { Anchor = Anchor.LeftStrip, SizeDelta = new(PickerWidth, 0) };
    readonly RankRewardSubView _rewards = new() { Anchor = Anchor.RightStrip, SizeDelta = new(RewardsWidth, 0) };
    readonly RankingListSubView _list;
    readonly SeasonClock _clock = new() { Anchor = Anchor.TopRight, AnchoredPosition = new(-120, -22) };
    int _selectedLeaderboardType;

    public RankingPopup()
    {
        (OverrideStatusBarOption, Effector) = (false, new ViewControllerEffector { Motion = ViewControllerEffector.Style.None });
        _picker.SetDoOnMapChanged(board => RequestRankingData(board).Forget());
        _list = new RankingListSubView
        {
            Anchor = Anchor.Fill, SizeDelta = new(-PickerWidth - RewardsWidth - Gap * 2, 0), AnchoredPosition = new((PickerWidth - RewardsWidth) / 2, 0),
            Retry = () => RequestRankingData(_picker.RequestIndex).Forget(), RemainTimeChanged = _clock.Show, SeasonEnded = () => RenewAsync().Forget(),
        };
    }

    protected override StatusBarOption StatusBarOption => new();

    /// <summary>Shows a board. Answers may come late: only that of the board chosen last is shown.</summary>
    public async Task RequestRankingData(int index)
    {
        if (index == _selectedLeaderboardType) return;
        _selectedLeaderboardType = index;
        _picker.ShowsSeas = RankingViewModel.IsOfFish(index);
        _rewards.SetData(index);
        var isKnown = await _rankingViewModel.RequestRankingData(index);
        if (!Pushed || index != _selectedLeaderboardType) return;
        if (!isKnown)
        {
            _selectedLeaderboardType = None; // so that it can be chosen again
            _list.ShowFailure();
            return;
        }
        _list.SetRankingData(index);
        _rewards.SetData(index); // now with the player's place
    }

    public void OnClick_Tip()
    {
        var hour = RankingViewModel.LeagueEndTimeOffset.ToLocalTime().AddMinutes(1).ToString("HH", CultureInfo.InvariantCulture);
        var text = LocalizeHelper.FromDescription("DESC_RANKING_NOTICE", hour, hour, hour, hour, hour);
        ConfirmPopupController.Open(new ConfirmPopupParameter(ConfirmType.LargeNotice, new LargeNoticeParameter(LocalizeHelper.FromName("NAME_RANKING_RESET_0000"), text)));
    }

    /// <summary>The picker comes last: it asks for the first board as soon as it is there.</summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PageSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_0020"), Icon = SystemIcons.Trophy, MoneyRoom = 760,
            Content = [_list, _rewards, _picker],
        },
        _clock,
        new RoundButton
        {
            Anchor = Anchor.TopRight, Pivot = new(0.5f), AnchoredPosition = new(-68, -50), SizeDelta = new(60, 60),
            Icon = SystemIcons.Info,
            Click = OnClick_Tip,
        },
    ];

    /// <summary>A new season begins while the board is open. The server's clock may be a little behind.</summary>
    async Task RenewAsync()
    {
        const double late = 2;
        await Frame.DelayUnscaled(late, Token);
        var board = _selectedLeaderboardType;
        _selectedLeaderboardType = None;
        await RequestRankingData(board);
    }
}
