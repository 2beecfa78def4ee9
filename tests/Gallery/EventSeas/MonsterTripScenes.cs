/*
 * Sets up a playable scene and then sails to a monster by itself. Build strengthens the angler,
 * writes a record for the wanted stage, wears the monster down and starts SetSailAsync without
 * waiting for it. The derived scenes change only the monster, its stage, the damage already done
 * and the moment of the picture.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery.Fishing;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Gallery.EventSeas;

/// <summary>A trip to a great monster, with an angler who is up to it. It rises at about 12 s; the minute ends at about 70 s.</summary>
public class KrakenTripScene : PlayScene
{
    public override double ShootAt => 29.6;

    protected virtual ContentType Content => ContentType.SaveUsKraken;
    protected virtual double WornDown => 0.45;
    protected virtual int Stage => 1;

    public override void Build(UiObject root, GameLoop loop)
    {
        base.Build(root, loop);
        var abilities = Game.Get<ICharacterAbilityManager>().GetAbilities();
        abilities.SetStaticAbilityValue(AbilityType.Health, AbilityAllocator.EnemyBase, 9_000_000, AbilityRefType.Number);
        var monster = SaveUsStartup.MonstersOf(Game.Scene).Single(monster => monster.ContentType == Content);
        // The record goes in before Initialize, and the stage is fetched after it, so that the
        // damage and the attack below are worked out from the stage asked for by Stage.
        Game.Get<SaveUsRepository>().UpdateRecord(Content, new(Stage, 1, monster.Stages[0].HasObtainFirstRewards, 0, 1));
        monster.Initialize();
        var stage = monster.GetCurrentStageModel();
        stage.TotalDamage = stage.MaxHealth * WornDown;
        // Attack is scaled to the stage: a blow of this base value takes 1/300 of full health.
        // With WornDown at 0.45 the remaining 55 % needs 165 such blows, with 0 it needs 300.
        abilities.SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.EnemyBase, new(stage.MaxHealth / 300), AbilityRefType.Number);
        SetSailAsync(monster).Forget();
    }

    async Task SetSailAsync(SaveUsBaseViewModel monster)
    {
        // Build has returned by now; the wait lets the scene run for two seconds before the trip
        // begins.
        await Frame.Delay(2);
        await Game.Get<SaveUsMonsterEnterUseCase>().Execute(monster);
    }
}

public sealed class LeviathanTripScene : KrakenTripScene
{
    protected override ContentType Content => ContentType.SaveUsLeviathan;
    protected override double WornDown => 0;
}

/// <summary>In the thick of it.</summary>
public sealed class HydraTripScene : KrakenTripScene
{
    public override double ShootAt => 27.6;
    protected override ContentType Content => ContentType.SaveUsHydra;
    protected override double WornDown => 0.5;
}

/// <summary>The hydra's heads agree for once, and show their greater form.</summary>
public sealed class HydraRageScene : KrakenTripScene
{
    public override double ShootAt => 27;
    protected override ContentType Content => ContentType.SaveUsHydra;
    protected override double WornDown => 0.1;
    protected override int Stage => 6;
}
