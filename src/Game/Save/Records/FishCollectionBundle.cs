/*
 * Records the rewards for groups of the fish book, found by group, and the fish in the aquarium,
 * kept in a list where the position is the key. Initialize binds the group lookup and adds entries
 * for groups of the table that have none. AvailReceiveReward and ReceiveReward set their state
 * whatever it was before, so the caller must check with GetRewardState first.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Rewards for complete groups of the fish book, and the first aquarium, which uses place 0 of the arrays.</summary>
public sealed class FishCollectionBundle : VersionedBundle
{
    const int Aquariums = 5;

    public int[] purchasedSlotAmount = new int[Aquariums];
    public double[] aquariumBaseGoldRewardAmount = new double[Aquariums];
    public int[] stackedCount = new int[Aquariums];
    public double[] pausedSeconds = new double[Aquariums];
    public List<FishCollectionSet> fishCollectionSets = [];
    public List<InAquariumFishBundleSet> inAquariumFishes = [];

    readonly KeyedList<int, FishCollectionSet> _byGroup = new(set => set.groupIndex, group => new FishCollectionSet { groupIndex = group });

    public override void Initialize()
    {
        _byGroup.Bind(fishCollectionSets);
        _byGroup.AddMissing(FishCollection.Manager.Select(row => row.GroupIndex));
    }

    public RewardReceiveState GetRewardState(int groupIndex) => _byGroup.Load(groupIndex).rewardReceiveState;

    public void AvailReceiveReward(int groupIndex) => _byGroup.LoadStored(groupIndex).rewardReceiveState = RewardReceiveState.AvailReceive;

    public void ReceiveReward(int groupIndex) => _byGroup.LoadStored(groupIndex).rewardReceiveState = RewardReceiveState.Received;

    /// <summary>Another fish in an occupied place, or one more place.</summary>
    public void AddedOrChangedFish(int aquariumIndex, int index, int fishIndex)
    {
        // With 3 fish, index 3 or -1 appends a fourth, while index 1 swaps the second. A swap sets
        // the amount back to 1 and leaves the entry's aquarium as it was; aquariumIndex matters
        // for a new entry only.
        if (index < 0 || index >= inAquariumFishes.Count)
            inAquariumFishes.Add(new InAquariumFishBundleSet { aquariumIndex = aquariumIndex, fishIndex = fishIndex, fishAmount = 1 });
        else
            (inAquariumFishes[index].fishIndex, inAquariumFishes[index].fishAmount) = (fishIndex, 1);
    }

    /// <summary>
    /// Later fish move down one place, so positions noted before are out of date. A position
    /// outside the list throws, whereas SetFishAmount ignores it.
    /// </summary>
    public void RemoveAt(int index) => inAquariumFishes.RemoveAt(index);

    public void SetFishAmount(int index, int amount)
    {
        if (index >= 0 && index < inAquariumFishes.Count) inAquariumFishes[index].fishAmount = amount;
    }
}

public sealed class FishCollectionSet
{
    public int groupIndex;
    public RewardReceiveState rewardReceiveState;
}

public sealed class InAquariumFishBundleSet
{
    public int aquariumIndex;
    public int fishIndex;
    public int fishAmount;
}
