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

    public AquariumViewModelBase Current => CurrentAquariumIndex == AquariumViewModel.Tank ? cabin : grand;

    (int Fish, int Places) IFishHomes.Count => (Current.GetAssignedFishModels(CurrentAquariumIndex).Count, Current.GetMaxFishesInCurrentAquarium(CurrentAquariumIndex));

    public bool GetFishAmountInAllOfAquarium(int fishIndex) => cabin.Houses(AquariumViewModel.Tank, fishIndex) || grand.Aquariums.Any(tank => tank.PositionOf(fishIndex) >= 0);

    bool IFishHomes.IsHome(int fishIndex) => GetFishAmountInAllOfAquarium(fishIndex);

    Task IFishHomes.ShowAsync(FishData fish, FishCollectionCellView cell) => FishDetailInfoPopupController.OpenAsync(fish, cell);
}
