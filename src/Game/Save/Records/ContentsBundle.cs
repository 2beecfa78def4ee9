using Quellor.Game.MasterData;
using Quellor.Game.Save.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Attendance and the season pass.</summary>
public sealed class ContentsBundle : VersionedBundle
{
    public int attendanceReceivedRewardIndex = -1; // none yet
    public int attendanceRewardableIndex;
    public List<SeasonPassRewardStateSet> seasonPassRewardStates = [];

    readonly KeyedList<int, SeasonPassRewardStateSet> _byReward = new(set => set.index, index => new SeasonPassRewardStateSet { index = index });

    public override void Initialize()
    {
        _byReward.Bind(seasonPassRewardStates);
        _byReward.AddMissing(SeasonPassReward.Manager.Select(row => row.Index));
    }
}

public sealed class SeasonPassRewardStateSet
{
    public int index;
    public RewardReceiveState commonRewardReceiveState;
    public RewardReceiveState premiumRewardReceiveState;
}
