using Quellor.Game.Fishing.Catch;

namespace Quellor.Game.Fishing.Book;

/// <summary>What the aquarium tells the fish book. Bind one, and the book shows bowls, a count and the way to each fish.</summary>
public interface IFishHomes
{
    /// <summary>Fish in the aquarium that looks for one, else in the first, and its room for them.</summary>
    (int Fish, int Places) Count { get; }

    /// <summary>Whether one of this kind lives in any aquarium.</summary>
    bool IsHome(int fishIndex);

    /// <summary>A fish has found a home while the book is open.</summary>
    event Action? Changed;

    /// <summary>Gives a fish the home that the player looks for, or shows all there is to know of it. When that changes where it lives, call <see cref="FishCollectionCellView.SetAquariumStatus"/>.</summary>
    Task ShowAsync(FishData fish, FishCollectionCellView cell);
}
