/*
 * Lists the prizes of one board on a sheet and highlights the one that the player's rank would
 * win. SetData gathers the rewards and the rank and then repaints, so it can be called only after
 * Build has made the sheet. RankingPopup calls it twice for a board: at once, to show the prizes,
 * and again when the answer has brought the player's place.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Social.League;

/// <summary>What the places of a board win. The player's own place is marked.</summary>
public sealed class RankRewardSubView : SubViewController
{
    const int Medals = 3;

    [Inject] readonly RankingViewModel _rankingViewModel = null!;

    Picture _sheet = null!;
    RankRewardModel[] _rewards = [];
    int _ownRank;

    public void SetData(int leaderboardType)
    {
        _rewards = [.. LeagueReward.Manager.Where(row => row.LeaderboardType == leaderboardType).Select(row => new RankRewardModel(row))];
        // 0 stands for no place, also when the board hasn't been fetched yet, and then no card is
        // marked.
        _ownRank = _rankingViewModel.MyRankingDatas.GetValueOrDefault(leaderboardType)?.Rank ?? 0;
        _sheet.Refresh();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new Picture(Paint) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
        new PerchedGull { Anchor = Anchor.Bottom, AnchoredPosition = new(-8, 4), Unit = 42 },
    ];

    void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Sheet(canvas, area);
        area = area.Inset(20);
        var head = area.TakeTop(52);
        SystemIcons.Chest.At(canvas, head.TakeLeft(48).MidX, head.MidY, 48);
        Words.Draw(canvas, LocalizeHelper.FromName("NAME_RANKING_PRIZES"), head, 28, Theme.Ink, Weight.Heavy);
        // TakeTop cuts each strip off area itself, so the text at the end gets whatever height the
        // rewards leave.
        foreach (var reward in _rewards) PaintReward(canvas, area.TakeTop(92, 10), reward);
        area.Top += 6;
        Words.Block(canvas, LocalizeHelper.FromDescription("DESC_RANKING_PRIZES"), area, 22, Theme.InkSoft);
    }

    void PaintReward(SKCanvas canvas, SKRect row, RankRewardModel reward)
    {
        Panel.Card(canvas, row, _ownRank > 0 && reward.Includes(_ownRank) ? Tint.Hex("#FFE38F") : null);
        var room = row.Inset(18, 8);
        var place = room.TakeLeft(130);
        // A medal is for a single place: 2 to 2 gets one, while 1 to 3 or 4 to 4 is written out.
        if (reward.Range.min == reward.Range.max && reward.Range.min <= Medals) Podium.Medal(canvas, place.Left + 30, place.MidY, reward.Range.min, 29);
        else Words.Draw(canvas, reward.ToRangeString(), place, 28, Theme.Ink, Weight.Heavy);
        // Without an icon the TakeLeft in the arguments isn't run either; the amount stays put,
        // being aligned to the right.
        ItemHelper.GetItemIconSprite(reward.RewardIndex)?.At(canvas, room.TakeLeft(64).MidX, room.MidY, 60);
        Words.Draw(canvas, reward.RewardAmount.ToShortString(), room, 28, Theme.Ink, Weight.Figures, SKTextAlign.Right);
    }
}
