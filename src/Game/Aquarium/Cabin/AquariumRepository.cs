/*
 * Empties the gold jar of one aquarium in the loaded save; Initialize must run first, as it
 * fetches the bundle.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Aquarium.Cabin;

public sealed class AquariumRepository : IRepository
{
    FishCollectionBundle _collection = null!;

    public void Initialize() => _collection = Loaded.Bundle<FishCollectionBundle>();

    public void ResetAquariumGoldReward(int aquariumIndex)
    {
        _collection.stackedCount[aquariumIndex] = 0;
        _collection.aquariumBaseGoldRewardAmount[aquariumIndex] = 0;
        // AquariumViewModel notes the running minute's seconds here again right afterwards, if its
        // clock runs.
        _collection.pausedSeconds[aquariumIndex] = 0;
    }
}
