/*
 * Runs a trip through rounds of small fish that end in a great one. The view model's stage and
 * cycle pick the row that sets the fish's strength, and its wave decides whether the next fish is
 * the boss. PayCatch pays by the kind of fish caught, then counts the catch and saves the record.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.SecretSea.GoldenFishery;

/// <summary>A minute among small fish with savings; every third is a great one.</summary>
public sealed class GoldenFisheryModeManager : SecretSeaModeManagerBase
{
    [Inject] readonly SecretSeaGoldenFisheryViewModel _goldenFisheryVm = null!;

    public override GameMode Mode => GameMode.GoldenFishery;
    protected override bool ShowsHealthGauge => true;
    protected override SecretSeaViewModelBase ViewModel => _goldenFisheryVm;

    /// <summary>Small fish, quick hands.</summary>
    protected override double Rhythm => 1.35;

    /// <summary>
    /// The boss is the fish for which no further wave is left. ChooseFish and CreateFishData both
    /// ask this, so the wave must not move between them, or the fish and its strength would not
    /// match.
    /// </summary>
    bool IsBossWave => !_goldenFisheryVm.CanNextWave();

    protected override void Begin()
    {
        _goldenFisheryVm.ClearRecord();
        AnalyticsHelper.Log(AppEventType.Contents_GoldenFishery_Enter);
        AudioHelper.Play(Bgm.BGM_MAP_1001);
    }

    protected override IngameFishData ChooseFish() => FishGenerator.Generate(FishAppearanceMapIndex, IsBossWave);

    protected override FightingFishData CreateFishData(int fishIndex)
    {
        var (_, stage, cycle, _) = _goldenFisheryVm.ProgressData;
        var row = GoldenFisheryWave.Manager.GetItemByStageWithCycle(stage, cycle) ?? throw new KeyNotFoundException($"No fish for round {stage}-{cycle}.");
        // Read once, so that type, attack, health and speed all come from the same side of the
        // row.
        var boss = IsBossWave;
        // The row's numbers multiply the fish's own: health 1000 with BossHp 3 gives 3000 before
        // GetFishHealth. Abilities not named here stay as they are.
        return CreateFishData(fishIndex, boss ? FishType.CommonBoss : FishType.Common, (type, value) => type switch
        {
            AbilityType.AttackDamage => GetFishAttackDamage((boss ? row.BossAtk : row.CommonAtk) * value, boss),
            AbilityType.Health => GetFishHealth((boss ? row.BossHp : row.CommonHp) * value, boss),
            AbilityType.AttackSpeed => (boss ? row.BossAtkSpd : row.CommonAtkSpd) * value,
            _ => value,
        });
    }

    protected override void PayCatch()
    {
        var row = GoldenFisheryStage.Manager.GetItemByStage(_goldenFisheryVm.ProgressData.Stage)!;
        // Asks the caught fish itself and not the wave. Without fish data the catch counts as a
        // small one.
        var boss = ShareData.IngameFishData is { IsBossFish: true };
        if (boss)
        {
            // A boss pays twice, in two currencies that the stage's row names; a small fish pays
            // once.
            Pay(row.BossRewardCurrencyType01, row.BossRewardAmount01);
            Pay(row.BossRewardCurrencyType02, row.BossRewardAmount02);
        }
        else Pay(row.NormalRewardCurrencyType, row.NormalRewardAmount);
        NoteCatch();
        // Comes after the payment and before SaveRecord, so the saved trip holds both the reward
        // and the catch.
        _goldenFisheryVm.UpdateNumberOfCatch(boss);
        _goldenFisheryVm.SaveRecord();
    }

    /// <summary>
    /// PayAtOnce does the paying, and the amount it returns is added to the trip's rewards, so the
    /// two agree.
    /// </summary>
    void Pay(CurrencyType type, int amount) => _goldenFisheryVm.UpdateReward(type, PayAtOnce(type, amount));
}
