using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Storage;

namespace Quellor.Game.Lobby.Away;

/// <summary>
/// The ship goes on fishing at the furthest stage while the player is away, for half a day at most. What it earns waits until it is
/// collected, also when the game is closed before that.
/// </summary>
public sealed class OfflineRewardViewModel : ViewModelBase
{
    public const double LongestSeconds = Constants.LIMIT_OFFLINE_STACK_REWARD_SECONDS;

    const double EnergyOfLifePerMinute = 10;
    const int LastStageWithout = 2, StoneChances = 100000;

    [Inject] readonly TimeManager _timeManager = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;
    [Inject] readonly ProgressViewModel _progressViewModel = null!;

    OfflineRewardData _offlineRewardData;
    TimeBundle _saved = null!;

    /// <summary>In the same save as the purse and the time of the last visit: it can't be lost or paid twice between two files.</summary>
    public OfflineRewardData OfflineRewardData
    {
        get => _offlineRewardData;
        private set => _saved.offlineReward = (_offlineRewardData = value).Write();
    }

    public override void Initialize()
    {
        _saved = ManagedBundleSystem.Default.GetBundle<TimeBundle>()!;
        _offlineRewardData = OfflineRewardData.Parse(_saved.offlineReward);
    }

    /// <summary>Newcomers haven't shown the ship the way yet.</summary>
    public bool AvailStageForAllowOfflineReward() => _progressViewModel.GetHighestTotalStage > LastStageWithout;

    public void StackLogOffReward(double logOffSeconds)
    {
        _timeManager.ResetLastLogOnTime();
        if (logOffSeconds < Presence.ShortestAbsence || !AvailStageForAllowOfflineReward()) return;

        var held = OfflineRewardData;
        var seconds = Math.Clamp(logOffSeconds, 0, Math.Max(LongestSeconds - held.CalcedSeconds, 0));
        var minutes = (int)seconds / 60;
        var stage = _progressViewModel.GetHighestTotalStage;
        var stones = minutes * (TableExtension.GetRewardWeight(stage)?.TranscendenceStoneRate ?? 0) / StoneChances;
        OfflineRewardData = new(
            held.CalcedSeconds + seconds,
            held.GoldRewardAmount + FormulaHelper.GetStageGoldReward(stage) * (1 + WithoutCoinBuff(AbilityType.AddGoldPercent)) * minutes,
            held.ExpRewardAmount + FormulaHelper.GetStageExpReward(stage) * (1 + Percent(AbilityType.AddExpPercent)) * minutes,
            held.EnergyOfLifeRewardAmount + EnergyOfLifePerMinute * (1 + WithoutCoinBuff(AbilityType.AddEnergyOfLifePercent)) * minutes,
            held.TransStoneRewardAmount + stones);
        BundleHelper.SaveToLocal(true); // or the same absence would be paid again after a crash
        Log.Debug(nameof(OfflineRewardViewModel), $"{seconds:0} of {logOffSeconds:0} s away at stage {stage}: {OfflineRewardData}");
    }

    public void RemoveOfflineReward() => OfflineRewardData = default;

    double Percent(AbilityType type) => FormulaHelper.PercentLerp01Unclamped(_characterAbilityManager.GetAbilities()[type]);

    /// <summary>A coin buff lasts only while the player is there.</summary>
    double WithoutCoinBuff(AbilityType type)
    {
        var abilities = _characterAbilityManager.GetAbilities();
        var buff = abilities.GetAbilityValueByAllocator(type, AbilityAllocator.MainCharacterCoinBuff, AbilityProcType.PercentOnly);
        return FormulaHelper.PercentLerp01Unclamped(BigInteger.Max(0, abilities[type] - buff));
    }
}
