using Quellor.Game.App;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class RewardAdsBundle : VersionedBundle
{
    public List<int> rewardAdsShowCounts = []; // of older saves, by the place of the advert
    public List<RewardAdsBundleSet> bundleSets = [];

    readonly KeyedList<int, RewardAdsBundleSet> _byAd = new(set => set.adsTypeEnumIndex, ad => new RewardAdsBundleSet { adsTypeEnumIndex = ad });

    /// <summary>Once the counts stood in a row, before the advert of the aura was there.</summary>
    public override void Migration()
    {
        if (SaveVersion > 11 || rewardAdsShowCounts.Count == 0) return;
        var ads = Enum.GetValues<AdsType>();
        List<int> counts = [.. rewardAdsShowCounts];
        counts.Insert(Math.Min(Array.IndexOf(ads, AdsType.rv_reward_buff_auraX2), counts.Count), 0);
        bundleSets = [.. ads.Zip(counts, (ad, count) => new RewardAdsBundleSet { adsTypeEnumIndex = (int)ad, showCount = count })];
    }

    public override void Initialize() => _byAd.Bind(bundleSets);

    public RewardAdsBundleSet Load(int adsType) => _byAd.Load(adsType);

    public void Save(RewardAdsBundleSet set) => _byAd.Save(set);
}

public sealed class RewardAdsBundleSet
{
    public int adsTypeEnumIndex;
    public int showCount; // since the counts were last reset
}
