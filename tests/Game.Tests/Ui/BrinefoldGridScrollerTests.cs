/*
 * Fills a grid with five cells, then four, then none, and checks that cells are used again, where
 * they stand and when the empty sign shows. Show hands over a run of numbers as models, and
 * Numbered remembers the one it was given.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Tests.Ui;

public sealed class BrinefoldGridScrollerTests
{
    [Fact]
    public void Cells_are_used_again_and_an_empty_grid_says_so()
    {
        using var loop = new GameLoop();
        var emptySign = new UiObject();
        var grid = new BrinefoldGridScroller
        {
            SizeDelta = new(400, 300), CellSize = new(100), Columns = 3, CellViewTemplate = RecyclingScrollerResources.Add<Numbered>(), ActivateOnEmptyStateObj = emptySign,
        };
        loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [grid] });

        void Show(int first, int count)
        {
            grid.CreateCellViews(Enumerable.Range(first, count).Select(i => new CellModelBase<int>(i)));
            // A step without time lets the grid lay out its cells before they are looked at.
            loop.Step(0);
        }

        Show(0, 5);
        var made = Enumerable.Range(0, 5).Select(grid.GetCellView).ToArray();
        Show(10, 4);
        Assert.Equal([10, 11, 12, 13], Enumerable.Range(0, 4).Select(i => ((Numbered)grid.GetCellView(i)).Shown));
        Assert.All(Enumerable.Range(0, 4), i => Assert.Contains(grid.GetCellView(i), made));
        // Four of the five old cells carry the new numbers, and the fifth is put aside inactive.
        Assert.Single(made, cell => !cell.Active);
        // The fourth begins the second row.
        Assert.Equal(100, grid.GetCellView(3).ToScreen.TransY - grid.GetCellView(0).ToScreen.TransY);
        Assert.Equal(grid.GetCellView(0).ToScreen.TransX, grid.GetCellView(3).ToScreen.TransX);
        Assert.False(emptySign.Active);
        Show(0, 0);
        Assert.True(emptySign.Active);
    }

    sealed class Numbered : BrinefoldCellView
    {
        public int Shown { get; private set; }

        public override void SetCellData(CellModelBase model)
        {
            base.SetCellData(model);
            // The getter takes no model, so the base call has to come first to hand it over.
            Shown = GetConvertedModel<CellModelBase<int>>()!.Model;
        }
    }
}
