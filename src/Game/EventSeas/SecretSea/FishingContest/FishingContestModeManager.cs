/*
 * Runs a contest trip in which the stage picks the sea and the reward, and the wave picks how
 * strong the fish is. Begin clears the last trip's score, ChooseFish and CreateFishData make a
 * boss for the current wave, and PayCatch books each catch. Stage and wave live in the view model
 * and are read anew each time.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.SecretSea.FishingContest;

/// <summary>Nine great fish in a minute, in front of everybody.</summary>
public sealed class FishingContestModeManager : SecretSeaModeManagerBase
{
    [Inject] readonly SecretSeaFishingContestViewModel _fishingContestVm = null!;

    public override GameMode Mode => GameMode.FishingContest;
    public override int FishAppearanceMapIndex => Stage.AppearanceMap;
    protected override bool ShowsHealthGauge => true;
    protected override SecretSeaViewModelBase ViewModel => _fishingContestVm;

    /// <summary>A race.</summary>
    protected override double Rhythm => 1.2;

    /// <summary>
    /// The stage must exist in the table; the view model clamps it to the opened ones when a trip
    /// is set up.
    /// </summary>
    FishingContestStage Stage => FishingContestStage.Manager.GetItemByStage(_fishingContestVm.ProgressData.Stage)!;

    protected override void Begin()
    {
        _fishingContestVm.ClearRecord();
        AnalyticsHelper.Log(AppEventType.Contents_FishingContest_Enter);
        AudioHelper.Play(Bgm.BGM_MAP_1002);
    }

    protected override IngameFishData ChooseFish() => FishGenerator.Generate(Stage.AppearanceMap, isBossFish: true);

    protected override FightingFishData CreateFishData(int fishIndex)
    {
        var (_, stage, wave) = _fishingContestVm.ProgressData;
        var row = FishingContestWave.Manager.GetItemByStageWithWave(stage, wave) ?? throw new KeyNotFoundException($"No fish for wave {stage}-{wave}.");
        // The row's numbers multiply the fish's own: an attack of 200 with Atk 1.5 gives 300
        // before GetFishAttackDamage. Attack speed is multiplied too but goes through no further
        // helper.
        return CreateFishData(fishIndex, FishType.UniqueBoss, (type, value) => type switch
        {
            AbilityType.AttackDamage => GetFishAttackDamage(row.Atk * value, true),
            AbilityType.Health => GetFishHealth(row.Hp * value, true),
            AbilityType.AttackSpeed => row.AtkSpd * value,
            _ => value,
        });
    }

    protected override void PayCatch()
    {
        // Reward and count are updated before SaveRecord, so the record that is compared includes
        // this catch. What PayAtOnce returns is what the trip's total grows by.
        _fishingContestVm.UpdateReward(Stage.RewardCurrencyType, PayAtOnce(Stage.RewardCurrencyType, Stage.RewardAmount));
        NoteCatch();
        _fishingContestVm.UpdateNumberOfCatch();
        _fishingContestVm.SaveRecord();
    }
}
