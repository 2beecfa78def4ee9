namespace Quellor.Game.Fishing.Catch;

/// <summary>The fish that live in the aquarium on board, in the order in which they moved in.</summary>
public sealed class AquariumData
{
    readonly OrderedDictionary<int, FishData> _fishes = [];

    public int Places { get; set; } = FishViewModel.BaseMaxFishAmountInAquarium;

    public IReadOnlyList<FishData> Fishes => _fishes.Values;

    public bool AlreadyInAquarium(int index) => _fishes.ContainsKey(index);

    public bool AvailableFishPutInAquarium(int index) => _fishes.Count < Places && !AlreadyInAquarium(index);

    public void AddFishInAquarium(FishData fish) => _fishes.TryAdd(fish.FishTableData.Index, fish);

    public void RemoveFishInAquarium(int index) => _fishes.Remove(index);
}
