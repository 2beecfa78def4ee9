/*
 * Loads lists of models into a RecyclingScrollLoader and checks which cells exist, where they
 * stand and what they hold. Cells are made from a registered template and handed from model to
 * model while scrolling, so a cell must let go of whatever belonged to its last model. The small
 * cell classes at the end record what they were given.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Tests.Ui;

public sealed class RecyclingScrollLoaderTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly UiObject _emptySign = new();
    readonly RecyclingScrollLoader _list;
    /// <summary>
    /// Static, because the list creates the cells itself and they have no other way to reach it.
    /// All tests of the class share it.
    /// </summary>
    static readonly Subject<int> News = new();

    public RecyclingScrollLoaderTests()
    {
        _list = new RecyclingScrollLoader { SizeDelta = new(400, 600), CellTemplate = RecyclingScrollerResources.Add<NumberCell>(), ActivateOnEmptyStateObj = _emptySign };
        _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [_list] });
        _loop.Step(0);
    }

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// The list is 600 high and a cell 100, so about seven cells are visible at once. The middle of
    /// cell 12 has to stand 300 below the top of the list, give or take one.
    /// </summary>
    [Fact]
    public void The_wanted_model_stands_in_the_middle_and_only_visible_cells_live()
    {
        Load(30, jumpTo: 12);
        var cell = (NumberCell)_list.GetCreatedCellView(12)!;
        Assert.Equal(12, cell.Shown);
        Assert.InRange(cell.ToScreen.TransY + cell.Height / 2 - _list.ToScreen.TransY, 299, 301);
        Assert.True(_list.VisibleCells.Count < 10);
        Assert.False(_emptySign.Active);
        Load(0);
        Assert.True(_emptySign.Active);
    }

    /// <summary>
    /// Frames of 70 over 1500 steps cover 105,000, more than the 100,000 that a thousand cells take
    /// up, so the whole list passes by.
    /// </summary>
    [Fact]
    public void A_thousand_cells_that_were_seen_before_scroll_without_allocating()
    {
        var list = new RecyclingScrollLoader { SizeDelta = new(400, 600), CellTemplate = RecyclingScrollerResources.Add<WordCell>() };
        _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [list] });
        list.UpdateCellData(Enumerable.Range(0, 1000).Select(i => new CellModelBase<string>($"Cell {i}")));
        using var surface = SKSurface.Create(new SKImageInfo(192, 108));
        // Runs once down and once back up before measuring, so that cells, texts and drawing
        // caches already exist when the bytes are counted.
        for (var step = 70; step >= -70; step -= 140) Scroll(1500, step);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Scroll(1500, 70);
        // Fewer than 1500 bytes over 1500 frames means that not even one small object per frame is
        // allowed.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1500);

        void Scroll(int frames, float step)
        {
            for (var i = 0; i < frames; i++)
            {
                list.Stop(list.Position + step);
                _loop.Step(1 / 60.0);
                _loop.Screen.Draw(surface.Canvas);
            }
        }
    }

    /// <summary>
    /// The first model brings its own size of 250; the second sets none and gets the 100 of the
    /// template.
    /// </summary>
    [Fact]
    public void A_model_may_be_larger_than_its_template()
    {
        _list.UpdateCellData([new CellModelBase<int>(0) { CellSize = 250 }, new CellModelBase<int>(1)]);
        _loop.Step(0);
        Assert.Equal((250, 100), (_list.GetCreatedCellView(0)!.Height, _list.GetCreatedCellView(1)!.Height));
    }

    [Fact]
    public void What_a_cell_follows_ends_when_it_goes_on_to_another_model()
    {
        Load(100);
        var cell = (NumberCell)_list.GetCreatedCellView(0)!;
        News.OnNext(5);
        Assert.Equal(5, cell.Heard);
        _list.JumpToDataIndex(99, 1, 1);
        _loop.Step(0);
        News.OnNext(7);
        Assert.Equal(7, cell.Heard);
        // The reused cell has heard twice in all, 5 and then 7. Had its first subscription lived
        // on, 7 would have arrived twice and the count would be 3.
        Assert.Equal(1, cell.TimesHeard - 1);
    }

    /// <summary>
    /// Each model carries its own index, so a cell's number can be compared with its place. The
    /// step of zero time lets the list build its cells before they are looked up.
    /// </summary>
    void Load(int count, int jumpTo = 0)
    {
        _list.UpdateCellData(Enumerable.Range(0, count).Select(i => new CellModelBase<int>(i)), jumpTo);
        _loop.Step(0);
    }

    sealed class NumberCell : BrinefoldCellView
    {
        public NumberCell() => SizeDelta = new(400, 100);

        public int Shown { get; private set; }
        public int Heard { get; private set; }
        public int TimesHeard { get; private set; }

        public override void SetCellData(CellModelBase model)
        {
            base.SetCellData(model);
            Shown = GetConvertedModel<CellModelBase<int>>()!.Model;
            // Subscribes anew for each model; the subscription ends when the cell is deactivated,
            // which has to happen before it is given another model.
            News.TakeUntilDeactivated(this).Subscribe(value => (Heard, TimesHeard) = (value, TimesHeard + 1));
        }
    }

    sealed class WordCell : BrinefoldCellView
    {
        /// <summary>
        /// Made once with the cell. Later models only change its text, so reuse needs no new
        /// objects.
        /// </summary>
        readonly Label _words = new() { Anchor = Anchor.Fill };

        public WordCell()
        {
            SizeDelta = new(400, 100);
            AddChild(_words);
        }

        public override void SetCellData(CellModelBase model)
        {
            base.SetCellData(model);
            _words.Text = GetConvertedModel<CellModelBase<string>>()!.Model;
        }
    }
}
