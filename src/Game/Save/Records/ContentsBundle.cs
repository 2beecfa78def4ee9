/*
 * Records how far the player has got with attendance and the season pass, where a reward has a
 * common and a premium side with a state each. Initialize binds the lookup and adds entries for
 * the table's rewards. SetSeasonPassAvailReceiveState opens a reward, and GetSeasonPassReward then
 * marks one side as received; both change the entry in place, so no save call follows. Handing out
 * the reward itself is the caller's part.
 */
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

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

    public void TryCreateBundleSet(int index) => _byReward.LoadStored(index);

    public (RewardReceiveState Common, RewardReceiveState Premium) GetSeasonPassRewardState(int index)
    {
        var set = _byReward.Load(index);
        return (set.commonRewardReceiveState, set.premiumRewardReceiveState);
    }

    public SeasonPassRewardStateSet GetSeasonPassSet(int index) => _byReward.LoadStored(index);

    /// <summary>
    /// Can be called again for the same reward: the premium side is None without the pass and
    /// becomes AvailReceive with the next call after it was bought.
    /// </summary>
    public void SetSeasonPassAvailReceiveState(int index, bool hasPremiumPass)
    {
        var set = GetSeasonPassSet(index);
        if (set.commonRewardReceiveState != RewardReceiveState.Received) set.commonRewardReceiveState = RewardReceiveState.AvailReceive;
        // What was received stays so, also while nobody knows yet that the pass was bought.
        if (set.premiumRewardReceiveState != RewardReceiveState.Received) set.premiumRewardReceiveState = hasPremiumPass ? RewardReceiveState.AvailReceive : RewardReceiveState.None;
    }

    public void GetSeasonPassReward(int index, bool isPremiumPass)
    {
        var set = GetSeasonPassSet(index);
        // A ref to the chosen side, so that the assignment below changes the entry itself and not
        // a copy of its state.
        ref var state = ref isPremiumPass ? ref set.premiumRewardReceiveState : ref set.commonRewardReceiveState;
        // No other state moves on, so a second call for the same side just logs.
        if (state == RewardReceiveState.AvailReceive) state = RewardReceiveState.Received;
        else Log.Verbose("ContentsBundle", $"{(isPremiumPass ? "프리미엄" : "일반")} 패스의 보상 수령 가능 상태가 아님");
    }
}

public sealed class SeasonPassRewardStateSet
{
    public int index;
    public RewardReceiveState commonRewardReceiveState;
    public RewardReceiveState premiumRewardReceiveState;
}
