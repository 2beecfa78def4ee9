/*
 * Scrolls, jumps and reloads a RecyclingList and checks which cells exist, where they lie and
 * which entry they show. The test class is itself the list's source: the list asks it for the
 * count, the sizes and the cells, and it asks the list back for a cell of the right template and
 * writes the entry's index into it. A reload or jump may be asked for before the list has a size,
 * so tests step the loop once before they look at cells.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;

namespace Quellor.Engine.Tests.Ui;

public sealed class RecyclingListTests : IDisposable, IListSource
{
    sealed class Cell : ListCell
    {
        /// <summary>
        /// Shown is written when an entry is given to the cell, so a difference from DataIndex
        /// betrays a reused cell with old contents.
        /// </summary>
        public int Shown, Redrawn;

        public override void RefreshCellView() => Redrawn++;
    }

    readonly GameLoop _loop = new();
    readonly Template _row = new("Cell/Row", () => new Cell());
    readonly Template _wide = new("Cell/Wide", () => new Cell());
    readonly RecyclingList _list = new() { Area = new(0, 0, 400, 500), Spacing = 10 };
    /// <summary>
    /// _count is what the source reports, and tests reload after changing it; _made counts cells
    /// created, _bound entries given to cells.
    /// </summary>
    int _count = 10_000, _made, _bound;

    public RecyclingListTests()
    {
        _list.Source = this;
        _list.CellCreated += _ => _made++;
        _loop.Stage.Add(_list);
    }

    public void Dispose() => _loop.Dispose();

    int IListSource.GetNumberOfCells(RecyclingList list) => _count;

    /// <summary>
    /// With the spacing of 10, entries start at 0, 200, 300, 400, 500 and so on, and ten of them
    /// take 1,100.
    /// </summary>
    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => dataIndex % 10 == 0 ? 190 : 90;

    ListCell IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        // The choice of template follows the same rule as the size, or a cell would not fit its
        // place. The cell comes from the list, not from a constructor, so that used ones can
        // return.
        var cell = (Cell)list.GetCellView(dataIndex % 10 == 0 ? _wide : _row);
        cell.Shown = dataIndex;
        _bound++;
        return cell;
    }

    /// <summary>Upper edge of an entry's cell within the list's view.</summary>
    float Top(int index) => _list.GetCellViewAtDataIndex(index)!.ToScreen.TransY;

    [Fact]
    public void A_long_list_lives_on_a_few_cells()
    {
        _list.ReloadData();
        _loop.Step(0.01);
        // Entry 3 ends at 490 and entry 4 would start at 500, just outside the view.
        Assert.Equal([0, 1, 2, 3], _list.VisibleCells.Select(c => ((Cell)c).Shown));
        Assert.Equal((0f, 200f, 300f), (Top(0), Top(1), Top(2)));

        while (_list.Position < 20_000)
        {
            // 37 does not divide the cells' distances, so the view's edges meet the cells at ever
            // different offsets.
            _list.Position += 37;
            _loop.Step(0.01);
            Assert.All(_list.VisibleCells, c => Assert.Equal(c.DataIndex, ((Cell)c).Shown));
            Assert.True(Top(_list.VisibleCells[0].DataIndex) <= 0);
            var last = _list.VisibleCells[^1];
            // The spacing is added because the lower edge of the view may fall into the gap after
            // the last cell.
            Assert.True(Top(last.DataIndex) + last.Height + 10 >= 500);
        }
        // About 180 entries have passed by now, so cells must have been used again.
        Assert.InRange(_made, 5, 9);
    }

    /// <summary>
    /// The top is 500 * inView less the cell's height * inCell: 250 - 45 = 205 for entry 12, and
    /// 500 - 90 = 410 for the last. Entry 0 would land at 155, but the list does not go before its
    /// start.
    /// </summary>
    [Theory]
    [InlineData(12, 0.5f, 0.5f, 205)]
    [InlineData(5000, 0, 0, 0)]
    [InlineData(9999, 1, 1, 410)]
    [InlineData(0, 0.5f, 0.5f, 0)]
    public void A_jump_puts_the_cell_in_its_place(int index, float inView, float inCell, float top)
    {
        // Asked for before the list has a size, as a screen does while it opens.
        _list.ReloadData();
        _list.JumpToDataIndex(index, inView, inCell);
        _loop.Step(0.01);
        Assert.Equal(top, Top(index), 0.1f);
        _list.ReloadData(factor: null);
        _loop.Step(0.01);
        Assert.Equal(top, Top(index), 0.1f);
    }

    [Fact]
    public void A_refresh_redraws_without_giving_entries_again()
    {
        _list.ReloadData();
        _loop.Step(0.01);
        var bound = _bound;
        _list.RefreshActiveCellViews();
        Assert.Equal(bound, _bound);
        // One and not two: giving an entry to a cell does not itself call RefreshCellView.
        Assert.All(_list.VisibleCells, c => Assert.Equal(1, ((Cell)c).Redrawn));
    }

    [Fact]
    public void A_list_grown_shorter_keeps_inside_and_an_empty_one_is_bare()
    {
        _list.ReloadData();
        _loop.Step(0.01);
        _list.ReloadData(1);
        Assert.NotNull(_list.GetCellViewAtDataIndex(9999));
        _count = 7;
        // A null factor keeps the position, but seven entries are 790 high, so the old place near
        // the end of 10,000 must be pulled back.
        _list.ReloadData(factor: null);
        _loop.Step(0.01);
        Assert.Equal(_list.LastPosition, _list.Position);
        Assert.NotNull(_list.GetCellViewAtDataIndex(6));
        _count = 0;
        _list.ReloadData();
        // There is no entry 3 now; the jump has to pass without harm.
        _list.JumpToDataIndex(3);
        _loop.Step(0.01);
        Assert.Empty(_list.VisibleCells);
        Assert.Null(_list.GetCellViewAtDataIndex(0));
    }

    [Fact]
    public void A_few_cells_lie_where_they_are_wanted()
    {
        (_count, _list.ChildAlignment) = (2, Alignment.MiddleCenter);
        _list.ReloadData();
        _loop.Step(0.01);
        // The two cells and their gap take 190 + 10 + 90 = 290, which leaves 105 above and below.
        Assert.Equal(105, Top(0), 0.1f);
    }

    [Fact]
    public void A_reload_from_within_a_cell_waits_for_its_turn()
    {
        var asked = false;
        _list.CellShown += _ =>
        {
            // The second load shows cells too, and without this flag each would ask for another
            // reload.
            if (asked) return;
            asked = true;
            _count = 3;
            _list.ReloadData();
        };
        _list.ReloadData();
        _loop.Step(0.01);
        Assert.Equal([0, 1, 2], _list.VisibleCells.Select(c => c.DataIndex));
    }

    [Fact]
    public void The_contents_follow_the_hand_glide_on_and_spring_back()
    {
        _list.ReloadData();
        _loop.Step(0.01);
        // Moves in ten steps at 60 a second, which gives the list a speed to glide with, and
        // leaves the release to the caller.
        void Drag(float from, float to)
        {
            _loop.Pointer.Move(200, from);
            _loop.Pointer.Press();
            for (var i = 1; i <= 10; i++)
            {
                _loop.Pointer.Move(200, from + (to - from) * i / 10);
                _loop.Step(1 / 60.0);
            }
        }
        Drag(400, 100);
        Assert.Equal(300, _list.Position, 1f);
        _loop.Pointer.Release();
        _loop.Run(1);
        Assert.InRange(_list.Position, 400, 3000);
        _loop.Run(3);
        var rest = _list.Position;
        _loop.Run(1);
        Assert.Equal(rest, _list.Position);

        _list.JumpToDataIndex(0);
        Drag(100, 400);
        // The hand went 300 past the start, but the list yields less than that and returns to
        // exactly 0 once let go.
        Assert.InRange(_list.Position, -200, -50);
        _loop.Pointer.Release();
        _loop.Run(1);
        Assert.Equal(0, _list.Position);

        _loop.Pointer.Turn(-1);
        _loop.Run(2);
        Assert.InRange(_list.Position, 80, 120);
    }

    [Fact]
    public void Steady_scrolling_leaves_nothing_for_the_garbage_collector()
    {
        _list.ReloadData();
        _loop.Step(0.01);
        void Scroll()
        {
            for (var i = 0; i < 500; i++)
            {
                _list.Position += 60;
                _loop.Step(0.01);
            }
        }
        // A first pass over 30,000 units gets cells and other one-time allocations out of the way
        // before measuring.
        Scroll();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Scroll();
        // Even one small object for each of the 500 steps would go far beyond 500 bytes.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 500);
    }
}
