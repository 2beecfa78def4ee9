/*
 * Touches one cell of the fish book twice and notes what it pays and what it opens. The test class
 * itself plays the cell's IFishHomes, so an opened fish lands in _opened, while the callback given
 * to the cell fills _paid. The first touch has to pay and open nothing, the second the other way
 * round.
 */
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Tests.Lobby;
using SkiaSharp;

namespace Quellor.Game.Tests.Fishing.Book;

public sealed class FishCollectionTests : IDisposable, IFishHomes
{
    readonly Visit _visit = new();
    readonly List<string> _opened = [];
    readonly List<(int, double)> _paid = [];

    public void Dispose() => _visit.Dispose();

    /// <summary>
    /// Nobody is ever told of a change here, so the accessors keep no handlers.
    /// </summary>
    event Action? IFishHomes.Changed { add { } remove { } }

    (int Fish, int Places) IFishHomes.Count => (1, 10);

    bool IFishHomes.IsHome(int fishIndex) => fishIndex == 1;

    Task IFishHomes.ShowAsync(FishData fish, FishCollectionCellView cell)
    {
        _opened.Add(fish.FishTableData.NameIndex);
        return Task.CompletedTask;
    }

    /// <summary>The first catch pays coins, each record medals; neither is lost in the other.</summary>
    [Fact]
    public void The_first_touch_takes_what_hangs_there_and_the_next_opens_the_fish()
    {
        var book = _visit.Get<FishViewModel>();
        var fish = book.GetFish(1)!;
        // The first weight makes the fish new and the second beats its record, so both kinds of
        // reward are waiting.
        foreach (var weight in new[] { 1f, 2f }) book.CatchFish(new IngameFishData(fish, weight));
        var cell = new FishCollectionCellView(fish, SKRect.Create(200, 100), default, book, items => _paid.AddRange(items.Select(item => (item.ItemGlobalIndex, item.ItemAmount))), this);
        _visit.Loop.Stage.Add(cell);
        _visit.Loop.Step(0.1);

        cell.Submit();
        Assert.Equal([(5000, 10), (5004, 1)], _paid);
        Assert.Empty(_opened);
        cell.Submit();
        // Still two payments after the second touch, so nothing was paid twice.
        Assert.Equal((2, "NAME_FISH_0001", true), (_paid.Count, _opened.Single(), cell.IsHome));
    }
}
