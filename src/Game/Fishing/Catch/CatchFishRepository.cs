/*
 * Keeps the saved record of each fish species: its count, best weight and waiting reward.
 * Initialize has to load the bundle before either Update; one Update counts a catch and may add a
 * reward, the other clears the reward once it is taken.
 */
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Fishing.Catch;

public sealed class CatchFishRepository : IRepository
{
    CatchFishBundle _catches = null!;

    public void Initialize() => _catches = Loaded.Bundle<CatchFishBundle>();

    /// <summary>Counts a catch. A new species and a new best weight leave a reward waiting in the fish book.</summary>
    public CatchFishState Update(Fish fish, float weight, bool hasCaught)
    {
        // Asked before Save, after which a new species would look known.
        var known = _catches.HasData(fish.Index);
        var entry = _catches.Load(fish.Index);
        entry.count++;
        _catches.Save(entry);
        if (!known && hasCaught)
        {
            Log.Error("CatchFishRepository", "들어올 수 없는 사유로 해당 섹션에 들어옴.");
            return CatchFishState.LighterOrEqual;
        }

        if (known && weight <= entry.weight) return CatchFishState.LighterOrEqual;

        entry.weight = weight;
        // A first catch worth 30 and then a record worth 20 leave 50 waiting, with
        // firstRewardAmount still at 30, so that the two parts can be told apart.
        entry.rewardAmount = known ? entry.rewardAmount + fish.WeightUpdateCurrencyAmount : fish.CollectionRewardCurrencyAmount;
        if (!known) entry.firstRewardAmount = entry.rewardAmount;
        entry.catchFishState = known ? CatchFishState.Heavier : CatchFishState.New;
        return entry.catchFishState;
    }

    /// <summary>The reward of the species has been taken.</summary>
    public void Update(int index)
    {
        var entry = _catches.Load(index);
        (entry.catchFishState, entry.rewardAmount, entry.firstRewardAmount) = (CatchFishState.LighterOrEqual, 0, 0);
        _catches.Save(entry);
    }
}
