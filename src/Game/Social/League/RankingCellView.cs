/*
 * Shows one Ranked row, either as a cell of the scroller or as the player's own row below it. The
 * scroller goes through SetCellData, while RankingListSubView calls SetMyData directly; both end
 * in Show, which keeps the converted row and repaints.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.Player;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.League;

/// <summary>One place on a board.</summary>
public sealed class RankingCellView : BrinefoldCellView
{
    [Inject] readonly AccountViewModel _accountViewModel = null!;

    readonly Picture _row;
    Ranked? _ranked;

    public RankingCellView()
    {
        SizeDelta = new(1020, RankRow.Height);
        Children =
        [
            _row = new Picture((canvas, area) =>
            {
                // Nothing is drawn until Show has been called once.
                if (_ranked is { } ranked) RankRow.Draw(canvas, area, ranked);
            }) { Anchor = Anchor.Fill },
        ];
    }

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        RefreshCellData();
    }

    /// <summary>
    /// Needs a model from SetCellData, which a cell filled only through SetMyData doesn't have.
    /// </summary>
    public override void RefreshCellData() => SetData((RankingModel)CellModel!);

    public void SetData(RankingModel row) => Show(RankedRow.Of(row, _accountViewModel.AccountData));

    /// <summary>The player's own row, also when they have no place yet.</summary>
    /// <param name="avatar">What they wear now.</param>
    public void SetMyData(RankingModel row, int avatar)
    {
        // Rank 0 means no place, so the name and id come from the account instead of the row.
        if (row.Rank > 0) SetData(row);
        else Show(RankedRow.WithoutPlace(row.LeagueType, _accountViewModel.AccountData, avatar));
    }

    void Show(Ranked ranked)
    {
        _ranked = ranked;
        _row.Refresh();
    }
}
