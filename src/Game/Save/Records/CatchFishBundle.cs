using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Every species ever caught.</summary>
public sealed class CatchFishBundle : VersionedBundle
{
    public List<CatchFishBundleSet> catchFishSets = [];

    readonly KeyedList<int, CatchFishBundleSet> _byFish = new(set => set.index, index => new CatchFishBundleSet { index = index });

    public override void Initialize() => _byFish.Bind(catchFishSets);

    public bool HasData(int index) => _byFish.Contains(index);

    public CatchFishBundleSet Load(int index) => _byFish.Load(index);

    public void Save(CatchFishBundleSet set) => _byFish.Save(set);
}

public sealed class CatchFishBundleSet
{
    public int index;
    public float weight; // the best so far
    public int count;
    public CatchFishState catchFishState;
    public int rewardAmount; // waiting to be taken
    public int firstRewardAmount; // the part of it that is for the first catch, and in that one's currency
}
