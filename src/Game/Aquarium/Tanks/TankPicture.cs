using Quellor.Art.Tanks;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>A tank with all that lives in it, as the page shows it. Painting one takes most of a second: a worker does it.</summary>
abstract class TankPicture : IDisposable
{
    const int FishSlots = 1000, Crowd = 15;

    readonly TankWorld _world;
    /// <summary>Everybody keeps to a height and depth of their own, whoever else comes and goes.</summary>
    readonly Dictionary<int, int> _lanes = [];

    protected TankPicture(TankScene tank, TankWorld world)
    {
        (Tank, _world) = (tank, world);
        Filling = new TankFilling(tank);
    }

    protected TankScene Tank { get; }
    protected TankFilling Filling { get; }

    /// <summary>Smallest length of a fish that lives alone.</summary>
    protected abstract float ShortestFish { get; }

    /// <param name="aside">1 while the residents' panel is open.</param>
    /// <param name="close">1 while only the fish are shown.</param>
    public abstract SKMatrix View(float width, float height, float aside, float close);

    public abstract void Draw(SKCanvas canvas, float time);

    /// <summary>Fills the new tank, before anybody looks.</summary>
    public Task SettleAsync()
    {
        // The worker mustn't ask the game for anything.
        TankNeed[] needs = [.. Needs()];
        return Worker.RunAsync(() =>
        {
            Filling.Fill(needs);
            return true;
        });
    }

    public void Change() => Filling.Change([.. Needs()]);

    /// <summary>Lets what has just been put there pop up, and bubbles burst.</summary>
    public virtual void Advance(float seconds)
    {
        for (var i = 0; i < Tank.Things.Count; i++)
            if (Tank.Things[i] is TankPiece { Age: < 9 } piece) piece.Age += seconds;
        for (var i = 0; i < Tank.Residents.Count; i++)
        {
            var fish = Tank.Residents[i];
            if (fish.GiftTaken < 0) continue;
            fish.GiftTaken += seconds;
            if (fish.GiftTaken >= TankBubble.Burst) (fish.Gift, fish.GiftTaken) = (null, -1);
        }
    }

    public virtual void Dispose()
    {
        Filling.End();
        Tank.Dispose();
    }

    protected abstract IEnumerable<TankNeed> Needs();

    protected Resident? Find(int fishIndex) => Filling[FishSlots + fishIndex] as Resident;

    protected IEnumerable<TankNeed> NeedsOf(IReadOnlyList<FishData> fishes)
    {
        foreach (var gone in _lanes.Keys.Except(fishes.Select(fish => fish.FishTableData.Index)).ToArray()) _lanes.Remove(gone);
        foreach (var fish in fishes)
        {
            var index = fish.FishTableData.Index;
            if (!_lanes.TryGetValue(index, out var lane)) _lanes[index] = lane = Enumerable.Range(0, fishes.Count + 1).First(free => !_lanes.ContainsValue(free));
            var length = ShortestFish + lane * 37 % (fishes.Count < Crowd ? 62 : 34);
            var design = FishCollectionCellView.DesignOf(fish);
            yield return new TankNeed(FishSlots + index, 0, () => new Resident(design, lane, length, _world));
        }
    }

    /// <summary>The place of a pile in its list of sizes. The first piece shows already: it works!</summary>
    protected static int SizeOf(IReadOnlyList<float> from, int amount, int limit)
    {
        if (amount == 0) return 0;
        var size = from.Count - 1;
        while (size > 1 && from[size] * limit > amount) size--;
        return size;
    }
}
