/*
 * Builds one FishData for each row of the fish table, lays the saved catches over them and sorts
 * them into groups that have a reward of their own. Initialize has to run before
 * InitializeFinally, since the groups are made from the fish and the saved collection bundle that
 * it loads. CatchFish raises counts, weights and waiting rewards, and the Receive methods clear
 * what waits. A reward's state lives both in these objects and on the save side, so whoever
 * changes one must change the other. The notification is worked out again after each taking.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Game.Fishing.Catch;

/// <summary>What the player knows of every fish, and the rewards that wait in the fish book.</summary>
public sealed class FishViewModel : ViewModelBase
{
    public const int BaseMaxFishAmountInAquarium = 10;
    const int MostUnlocked = 750;

    [Inject] readonly CatchFishRepository _catchFishRepository = null!;
    [Inject] readonly BehaviourTrackingManager _tracking = null!;
    [Inject] readonly IContentAccess _contents = null!;

    Dictionary<int, FishData> _fishDatas = [];
    FishCollectionBundle _fishCollectionBundle = null!;

    /// <summary>By group.</summary>
    public Dictionary<int, FishCollectionData> FishCollectionGroupDatas { get; private set; } = [];

    /// <summary>Filled by the aquarium.</summary>
    public AquariumData AquariumData { get; } = new();

    /// <summary>
    /// Filtered anew each time it is enumerated, so it follows every catch.
    /// </summary>
    public IEnumerable<FishData> CaughtFishes => _fishDatas.Values.Where(fish => fish.HasCaught);

    public override void Initialize()
    {
        // ToDictionary throws on a repeated Index, so the table must hold each one once.
        _fishDatas = Fish.Manager.ToDictionary(row => row.Index, row => new FishData(row));
        var catches = ManagedBundleSystem.Default.GetBundle<CatchFishBundle>()!;
        // Saved catches of fish that the table no longer has are removed from the bundle itself;
        // otherwise the lookup in the loop below would throw.
        catches.catchFishSets.RemoveAll(saved => !_fishDatas.ContainsKey(saved.index));
        foreach (var saved in catches.catchFishSets)
        {
            var fish = _fishDatas[saved.index];
            (fish.HeaviestWeight, fish.Count, fish.CatchFishState) = (saved.weight, saved.count, saved.catchFishState);
            (fish.RewardAmount, fish.FirstRewardAmount) = (saved.rewardAmount, saved.firstRewardAmount);
        }
        _fishCollectionBundle = ManagedBundleSystem.Default.GetBundle<FishCollectionBundle>()!;
    }

    public override void InitializeFinally()
    {
        // The groups are handed the same FishData objects that _fishDatas holds, which is how
        // CheckGroup can see a catch without anything being copied over.
        FishCollectionGroupDatas = FishCollection.Manager.ToDictionary(
            row => row.GroupIndex,
            row => new FishCollectionData(row, GetFishesByGroupIndex(row.GroupIndex))
            {
                RewardReceiveState = _fishCollectionBundle.GetRewardState(row.GroupIndex),
            });
        // Comes last because it looks at the groups too: a reward left waiting in the save shows
        // at once.
        CheckNoticeState();
    }

    /// <summary>None for a fish that the table lacks.</summary>
    public FishData? GetFish(int index)
    {
        if (_fishDatas.TryGetValue(index, out var fish)) return fish;
        Log.Error(nameof(GetFish), $"找不到具有该索引的鱼: {index} 返回默认值");
        return null;
    }

    /// <summary>The fish of a map for its popup: of each look the last one.</summary>
    public List<FishData> GetFishesByMapIndex(int mapIndex, int fishAppearanceMapIndex) =>
    [
        .. _fishDatas.Values.Where(fish => fish.FishTableData.AppearanceMap == mapIndex || fish.FishTableData.AppearanceMap == fishAppearanceMapIndex)
            .GroupBy(fish => fish.FishTableData.ResourcesIndex).Select(look => look.MaxBy(fish => fish.FishTableData.Index)!),
    ];

    /// <summary>The families on one tab of the fish book, counted from 0.</summary>
    public IEnumerable<FishCollectionData> GetFishGroupCells(int tabIndex) => FishCollectionGroupDatas.Values.Where(group => group.TabIndex == tabIndex);

    /// <summary>Enters a catch into the book.</summary>
    public CatchFishState CatchFish(IngameFishData catchFish)
    {
        var row = catchFish.FishTableData;
        var fish = _fishDatas[row.Index];
        // HasCaught is passed as it stood before this catch, so the call comes ahead of the
        // changes to the fish below.
        var state = _catchFishRepository.Update(row, catchFish.IngameWeight, fish.HasCaught);
        fish.Count++;
        Log.Verbose(nameof(CatchFish), $"Catch fish index: {row.Index}, before weight: {fish.HeaviestWeight} weight: {catchFish.IngameWeight} count: {fish.Count}");
        // A catch that is no heavier only raises the count; weight, state and rewards stay as they
        // are.
        if (state != CatchFishState.LighterOrEqual)
        {
            (fish.CatchFishState, fish.HeaviestWeight) = (state, catchFish.IngameWeight);
            // A first catch sets both amounts, a heavier one adds to RewardAmount alone. With 50
            // for the first and 10 for each improvement, a first catch and two heavier ones leave
            // 70 and 50, if nothing is taken in between.
            if (state == CatchFishState.New) fish.RewardAmount = fish.FirstRewardAmount = row.CollectionRewardCurrencyAmount;
            else fish.RewardAmount += row.WeightUpdateCurrencyAmount;
            _tracking.AddCustomTracking(fish.TrackingKey, true);
            _contents.SetNotificationState(ContentType.FishCollection, true);
        }

        // Both statistics take in every catch, the lighter ones too.
        _tracking.AddBehaviourValue(TrackingType.CatchFishCount, catchFish.IsBossFish ? CustomIdentifierType.Boss : CustomIdentifierType.Common, 1);
        _tracking.AddBehaviourValue(TrackingType.TotalCatchFishWeight, $"{row.Index}", catchFish.IngameWeight);
        // Needs the fish already updated, since the group is complete only when all its fish count
        // as caught.
        CheckGroup(row.GroupIndex);
        StateHasChanged(true);
        return state;
    }

    /// <summary>For whoever works on the game: fills the book from its beginning until so many kinds are in it.</summary>
    public void GMUnlockFishes(int count)
    {
        // The count is a total, not a number to add: with 740 caught, asking for 1000 is cut to
        // 750 and takes 10 more. Zero or less takes none. ToArray settles the choice before
        // CatchFish changes what the filter reads.
        foreach (var fish in _fishDatas.Values.Where(fish => !fish.HasCaught && fish.FishTableData.AppearInCollection).Take(Math.Min(count, MostUnlocked) - CaughtFishes.Count()).ToArray())
            CatchFish(new IngameFishData(fish, fish.FishTableData.DefaultWeight));
    }

    /// <summary>Takes what waits for a fish; the caller grants it.</summary>
    public List<ItemBase> ReceiveFishReward(int fishIndex)
    {
        // An unknown fish, or one with nothing waiting, gives an empty list and changes nothing.
        if (GetFish(fishIndex) is not { Rewardable: true } fish) return [];
        var rewards = TakeReward(fish);
        HasReceived();
        return rewards;
    }

    /// <summary>The caller grants the group's reward.</summary>
    public void ReceiveCollectionReward(int groupIndex)
    {
        var group = FishCollectionGroupDatas[groupIndex];
        // A second call finds the state Received and stops here, so the reward is taken once. An
        // unknown group has already thrown at the lookup.
        if (group.RewardReceiveState != RewardReceiveState.AvailReceive) return;
        TakeReward(group);
        HasReceived();
    }

    /// <summary>Takes everything that waits in some groups; the caller grants it. Fish first.</summary>
    public List<ItemBase> ReceiveAllRewardAtSpecificMap(IReadOnlyCollection<FishCollectionData> groups)
    {
        List<ItemBase> rewards = [];
        foreach (var fish in groups.SelectMany(group => group.FishDatas).Where(fish => fish.Rewardable))
            rewards.AddRange(TakeReward(fish));
        // The filter runs as the loop goes, so a group that is listed twice is already Received
        // the second time and pays once.
        foreach (var group in groups.Where(group => group.RewardReceiveState == RewardReceiveState.AvailReceive))
        {
            rewards.Add(new ItemBase((int)group.FishCollection.CurrencyType, group.FishCollection.CurrencyAmount));
            TakeReward(group);
        }
        // Once after the loops, so that listeners are told a single time however many rewards were
        // taken.
        HasReceived();
        return rewards;
    }

    List<ItemBase> TakeReward(FishData fish)
    {
        // The list is filled here and now, before the amounts are cleared, so what is returned
        // does not depend on them any more.
        List<ItemBase> rewards = [.. fish.Rewards.Select(reward => new ItemBase((int)reward.Type, reward.Amount))];
        fish.RewardAmount = fish.FirstRewardAmount = 0;
        _catchFishRepository.Update(fish.FishTableData.Index);
        return rewards;
    }

    void TakeReward(FishCollectionData group)
    {
        // The state shown and the saved one change together; with only one of them, the book would
        // differ after the next load.
        group.RewardReceiveState = RewardReceiveState.Received;
        _fishCollectionBundle.ReceiveReward(group.GroupIndex);
    }

    void HasReceived()
    {
        CheckNoticeState();
        StateHasChanged(true);
    }

    void CheckGroup(int groupIndex)
    {
        // Only a group still at None goes on, so one that waits or has been taken is not offered
        // again when its fish are caught once more.
        if (!FishCollectionGroupDatas.TryGetValue(groupIndex, out var group) || group.RewardReceiveState != RewardReceiveState.None) return;
        if (!group.FishDatas.All(fish => fish.HasCaught)) return;
        group.RewardReceiveState = RewardReceiveState.AvailReceive;
        _fishCollectionBundle.AvailReceiveReward(groupIndex);
    }

    /// <summary>The red dot.</summary>
    void CheckNoticeState() => _contents.SetNotificationState(
        ContentType.FishCollection,
        _fishDatas.Values.Any(fish => fish.Rewardable) || FishCollectionGroupDatas.Values.Any(group => group.RewardReceiveState == RewardReceiveState.AvailReceive));

    List<FishData> GetFishesByGroupIndex(int groupIndex) => [.. _fishDatas.Values.Where(fish => fish.FishTableData.GroupIndex == groupIndex)];
}
