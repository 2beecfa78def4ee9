using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;

namespace Quellor.Game.Aquarium;

/// <summary>All tanks seen as one, for those who ask where a fish lives or want to give it a home.</summary>
public sealed class AquariumDelegator(AquariumViewModel cabin, NewAquariumViewModel grand) : IFishHomes
{
    /// <summary>The tank that the player looks at, or looked for a fish for. 0 is the one on board.</summary>
    public int CurrentAquariumIndex { get; set; }

    /// <summary>The player leafs through the fish book for somebody to move in there.</summary>
    public bool IsSeeking { get; set; }

    /// <summary>Somebody moved in straight from the fish book.</summary>
    public event Action? Changed;

    public AquariumViewModelBase Current => CurrentAquariumIndex == AquariumViewModel.Tank ? cabin : grand;

    (int Fish, int Places) IFishHomes.Count => (Current.GetAssignedFishModels(CurrentAquariumIndex).Count, Current.GetMaxFishesInCurrentAquarium(CurrentAquariumIndex));

    public bool GetFishAmountInAllOfAquarium(int fishIndex) => cabin.Houses(AquariumViewModel.Tank, fishIndex) || grand.Aquariums.Any(tank => tank.PositionOf(fishIndex) >= 0);

    bool IFishHomes.IsHome(int fishIndex) => GetFishAmountInAllOfAquarium(fishIndex);

    Task IFishHomes.ShowAsync(FishData fish, FishCollectionCellView cell) =>
        IsSeeking && TryMoveIn(fish, cell) ? Task.CompletedTask : FishDetailInfoPopupController.OpenAsync(fish, cell);

    /// <summary>One press for each; only the very first one is introduced before.</summary>
    bool TryMoveIn(FishData fish, FishCollectionCellView cell)
    {
        var hasFish = cabin.GetAssignedFishModels(AquariumViewModel.Tank).Count > 0 || grand.Aquariums.Any(tank => tank.Fishes.Count > 0);
        if (!hasFish || !Current.AssignFishInAquarium(CurrentAquariumIndex, fish.FishTableData.Index)) return false;
        FishDetailInfoPopupController.Welcome(fish);
        cell.SetAquariumStatus();
        Changed?.Invoke();
        return true;
    }
}
