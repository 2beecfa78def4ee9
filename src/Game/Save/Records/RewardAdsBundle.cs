using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class RewardAdsBundle : VersionedBundle
{
    public List<int> rewardAdsShowCounts = []; // of older saves, never read
    public List<RewardAdsBundleSet> bundleSets = [];

    readonly KeyedList<int, RewardAdsBundleSet> _byAd = new(set => set.adsTypeEnumIndex, ad => new RewardAdsBundleSet { adsTypeEnumIndex = ad });

    public override void Initialize() => _byAd.Bind(bundleSets);

    public RewardAdsBundleSet Load(int adsType) => _byAd.Load(adsType);

    public void Save(RewardAdsBundleSet set) => _byAd.Save(set);
}

public sealed class RewardAdsBundleSet
{
    public int adsTypeEnumIndex;
    public int showCount; // since the counts were last reset
}
