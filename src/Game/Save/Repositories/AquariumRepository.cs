/*
 * Clears one aquarium's gold reward in the loaded fish collection by zeroing its count, base
 * amount and paused seconds, all at the same index. Initialize must run first.
 */
using Quellor.Game.Save.Records;

namespace Quellor.Game.Save.Repositories;

public sealed class AquariumRepository : IRepository
{
    FishCollectionBundle _collection = null!;

    public void Initialize() => _collection = Loaded.Bundle<FishCollectionBundle>();

    public void ResetAquariumGoldReward(int aquariumIndex)
    {
        _collection.stackedCount[aquariumIndex] = 0;
        _collection.aquariumBaseGoldRewardAmount[aquariumIndex] = 0;
        _collection.pausedSeconds[aquariumIndex] = 0;
    }
}
