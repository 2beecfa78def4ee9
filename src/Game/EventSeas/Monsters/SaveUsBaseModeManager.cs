/*
 * Runs a trip against a monster whose health lives in the view model and outlasts the trip. Begin
 * resets the trip's records, sets the health and listens for blows. Each blow on the fish is
 * passed on as damage, and what the trip has earned so far is noted with the run. MoveOn takes the
 * health that is left, and OnFinish settles the earnings and closes the trip.
 */
using System.Numerics;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>A trip to one of the great monsters. What is dealt in it stays, so that it gives in one day.</summary>
public abstract class SaveUsBaseModeManager : EventModeManagerBase
{
    IDisposable? _blows;
    AbilityManager _monsterAbilityManager = null!;

    /// <summary>The fish of the first sea keep the monster company.</summary>
    public override int FishAppearanceMapIndex => 1;

    protected abstract SaveUsBaseViewModel MonsterViewModel { get; }
    protected abstract Bgm Music { get; }

    public override bool CanNextWave() => false;

    public override void Dispose()
    {
        base.Dispose();
        _blows?.Dispose();
    }

    protected abstract IReadOnlyList<int> GetSkillListByStage(int stage);

    protected override void Begin()
    {
        var monster = MonsterViewModel;
        // Has to come before the first blow: it marks the trip as running, and without that
        // UpdateDamage ignores all damage.
        monster.ClearRecords();
        var stage = monster.GetCurrentStageModel();
        _monsterAbilityManager = CreateAbilityManager(KrakenBossInfo.Manager.GetItemByStageWithGroup(stage.Stage, monster.ContentType));
        // Takes off what earlier trips have dealt, but leaves at least 1.
        monster.SetHealth(_monsterAbilityManager[AbilityType.Health], stage.TotalDamage);
        _blows = MessageBrokerHelper.Receive<FightingResultMessage>().Where(this, static (blow, trip) => !trip.IsOver && blow.Target == UnitType.Fish)
            .Subscribe(blow =>
            {
                // The damage is the gap between the health held here and the fish's own. From 500
                // to 380 it is 120; a fish at -20 counts as 0, so overkill adds nothing. A fish
                // that has gained health gives a negative gap, which UpdateDamage drops.
                monster.UpdateDamage(monster.Health.CurrentValue - BigInteger.Max(0, blow.HealthSet.NowHealth));
                Owe();
            });
        AudioHelper.Play(Music);
    }

    protected override IngameFishData ChooseFish()
    {
        AudioHelper.Play(Fx.EFFECT_SKILL_HYDRA_01);
        return FishGenerator.Generate(MapIndex, isBossFish: true);
    }

    /// <summary>
    /// The fight starts with the health that is left, not with the full health of the stage.
    /// </summary>
    protected override FightingFishData CreateFishData(int fishIndex) => CreateFishData(
        FishType.UniqueBoss, _monsterAbilityManager, MonsterViewModel.Health.CurrentValue, GetSkillListByStage(MonsterViewModel.ChosenStage));

    /// <summary>It is paid for the whole trip, when that ends.</summary>
    protected override void PayCatch()
    {
    }

    protected override FishingFsmState MoveOn()
    {
        // If the blows have already brought the health to 0, this changes nothing, so the clear
        // reward isn't given twice.
        MonsterViewModel.CatchFish();
        return FishingFsmState.Null;
    }

    protected override void OnFinish()
    {
        // Must come before FinishRun, which may move the chosen stage on to a newly opened one;
        // the earnings would then be reckoned from the wrong stage.
        Owe();
        MonsterViewModel.FinishRun();
    }

    void Owe()
    {
        if (MonsterViewModel.Damage <= 0) return;
        // It stays worn down: that is worth the ticket, even without a reward.
        Run.MarkEarned();
        // These are totals of the trip so far, not what the last blow added, so the same item
        // comes by again after each blow.
        foreach (var reward in MonsterViewModel.Earnings) Run.Owe(reward.ItemGlobalIndex, reward.ItemAmount);
    }

    AbilityManager CreateAbilityManager(KrakenBossInfo boss) => CreateFishAbilities((type, value) => type switch
    {
        AbilityType.AttackDamage => GetFishAttackDamage(boss.AttackDamage, true),
        AbilityType.Health => boss.Health,
        AbilityType.AttackSpeed => boss.AttackSpeed,
        _ => value,
    });
}
