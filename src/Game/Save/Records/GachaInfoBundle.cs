/*
 * Keeps experience and reward states for the gacha types. The level table decides how many reward
 * places a type has; Initialize adds missing types and then lengthens the stored arrays, so that
 * levels added to the table get a place too, with None.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class GachaInfoBundle : VersionedBundle
{
    public List<GachaInfoBundleSet> gachaInfoBundleDatas = [];

    readonly KeyedList<GachaType, GachaInfoBundleSet> _byType = new(
        set => set.gachaType,
        type => new GachaInfoBundleSet { gachaType = type, getReward = GetDefaultRewardReceiveStateArray(type) });

    public override void Initialize()
    {
        _byType.Bind(gachaInfoBundleDatas);
        _byType.AddMissing(Enum.GetValues<GachaType>());
        foreach (var set in gachaInfoBundleDatas) set.getReward = set.getReward.GrownTo(RewardsOf(set.gachaType), RewardReceiveState.None);
    }

    public GachaInfoBundleSet GetGachaInfoBundleData(GachaType type) => _byType.LoadStored(type);

    public static RewardReceiveState[] GetDefaultRewardReceiveStateArray(GachaType type) => new RewardReceiveState[RewardsOf(type)];

    /// <summary>
    /// Rows with -1 have no reward and get no place: of 5 levels with two such rows, 3 count. A
    /// position in getReward is therefore not simply the level.
    /// </summary>
    static int RewardsOf(GachaType type) => GachaLevel.Manager.Count(row => row.GachaType == type && row.RewardItemGlobalIndex != -1);
}

public sealed class GachaInfoBundleSet
{
    public GachaType gachaType;
    public double stackedExpValue;
    public RewardReceiveState[] getReward = []; // for each level that has one
}
