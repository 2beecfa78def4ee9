/*
 * Plays trips to the three great monsters in a SimulatedGame and checks what stays between trips:
 * damage, opened stages, prizes and the saved record. Enter starts a trip at the monster's chosen
 * stage and GoHome ends in the normal mode; both run the loop long enough for the task they
 * started. The view model from Monster and the saved data from Saved are compared with what the
 * trip has done. Complaints collects errors for the tests that want none.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Items;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.EventSeas.Monsters;

/// <summary>Trips of the real game to the great monsters.</summary>
public sealed class MonsterTripTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly Complaints _hearing;
    readonly List<string> _errors = [];

    public MonsterTripTests()
    {
        _hearing = new Complaints(_errors.Add);
        _game.StartFishing();
        _game.Run(3);
    }

    public static TheoryData<ContentType> All => [ContentType.SaveUsKraken, ContentType.SaveUsLeviathan, ContentType.SaveUsHydra];

    EventModeManagerBase Trip => Assert.IsAssignableFrom<EventModeManagerBase>(_game.Manager.CurrentMode);

    public void Dispose()
    {
        _game.Dispose();
        _hearing.Dispose();
    }

    /// <summary>What a trip has dealt is missing to the monster in the next one.</summary>
    [Theory, MemberData(nameof(All))]
    public void Damage_stays_from_trip_to_trip(ContentType content)
    {
        var monster = Monster(content);
        Enter(monster);
        // One ticket is gone, so a new player begins with three.
        Assert.Equal(2, monster.Tickets);
        // 80 seconds are more than a trip lasts, so it must have ended without help.
        _game.Run(80);
        Assert.True(Trip.IsOver, $"{Trip.CurrentState}");
        var run = monster.LastRun!;
        Assert.True(run.Damage > 0, $"{Trip.End}");
        Assert.False(run.IsWon);
        GoHome();

        Enter(monster);
        // Enter plays 9 seconds, so the second trip may have struck already. Its damage is added
        // back to the present health to get the health it began with, which must be the full
        // health less the first trip's damage.
        Assert.Equal((double)monster.MaxHealth - run.Damage, (double)monster.Health.CurrentValue + monster.Damage);
        // Ends the second trip early, since only its beginning matters.
        Trip.MissFish();
        GoHome();
        Assert.Empty(_errors);
    }

    [Theory, MemberData(nameof(All))]
    public void A_monster_that_gives_in_pays_once_opens_the_next_stage_and_recovers(ContentType content)
    {
        var monster = Monster(content);
        var stage = monster.GetCurrentStageModel();
        // One point of health is left, so the first blow wins.
        stage.TotalDamage = stage.MaxHealth - 1;
        Enter(monster);
        _game.Run(50);
        Assert.Equal(EventEnd.Complete, Trip.End);
        Assert.True(monster.LastRun is { IsWon: true, OpenedStage: 2 });
        var expected = stage.ClearReward.ItemAmount;
        // The balance equals one clear reward, which means that the player held no tokens before.
        Assert.Equal(expected, Amount(monster.Token));
        Assert.All(stage.HasObtainFirstRewards, Assert.True);
        // The beaten stage has its full health again, while the next one is open and already
        // chosen.
        Assert.Equal(0, stage.TotalDamage);
        Assert.Equal((2, 2), (monster.OpenLevel, monster.ChosenStage));

        // Asking for an end after the victory must not pay a second time; the balance is compared
        // again after the return.
        Trip.MissFish();
        GoHome();
        Assert.Equal(expected, Amount(monster.Token));
        // The save must agree with the view model: stage 2 open and the first stage cleared once.
        Assert.Equal((2, 1), (Saved(content).OpenLevel, Saved(content).Levels.First().ClearCount));
        Assert.Empty(_errors);
    }

    /// <summary>From its sixth stage on; it shows its greater form meanwhile.</summary>
    [Fact]
    public void The_hydra_flies_into_a_rage_and_calms_down()
    {
        var monster = Monster(ContentType.SaveUsHydra);
        // The record is written with the sixth stage open, and Initialize then makes the view
        // model read it, so the test needn't win five stages first.
        _game.Get<SaveUsRepository>().UpdateRecord(monster.ContentType, new(6, 1, monster.Stages[0].HasObtainFirstRewards, 0, 1));
        monster.Initialize();
        // So much health keeps the angler alive through the 70 seconds, long enough for the rage
        // to begin and end.
        _game.Get<ICharacterAbilityManager>().GetAbilities().SetStaticAbilityValue(AbilityType.Health, AbilityAllocator.EnemyBase, BigInteger.Pow(10, 18), AbilityRefType.Number);
        List<(double At, bool IsEnraged)> moods = [];
        // Takes down the loop's time with each change of mood, and leaves out messages about units
        // other than the fish.
        using var hearing = MessageBrokerHelper.Receive<BerserkerMessage>().Where(message => message.TargetUnit == UnitType.Fish).Subscribe(message => moods.Add((_game.Loop.Clock.Time, message.IsBerserker)));
        Enter(monster);
        _game.Run(70);
        // The first two changes are enough; a later rage within the run doesn't disturb the test.
        Assert.Equal([true, false], moods.Take(2).Select(mood => mood.IsEnraged));
        // The rage lasts 3 seconds of loop time, give or take 0.1.
        Assert.Equal(3, moods[1].At - moods[0].At, 0.1);
    }

    KrakenDto Saved(ContentType content) => _game.Get<SaveUsRepository>().ReadMonster(content);

    SaveUsBaseViewModel Monster(ContentType content) => SaveUsStartup.MonstersOf(_game.Scene).Single(monster => monster.ContentType == content);

    /// <summary>
    /// ChosenStage is read at the moment of entry, so after a victory this would lead to the newly
    /// opened stage.
    /// </summary>
    void Enter(SaveUsBaseViewModel monster)
    {
        var entry = _game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, 1);
        _game.Run(9);
        Assert.True(entry is { IsCompletedSuccessfully: true, Result: true });
        Assert.Equal(monster.GameMode, _game.Manager.CurrentMode.Mode);
    }

    void GoHome()
    {
        _game.Manager.ReturnToNormalModeAsync().Forget();
        _game.Run(12);
        Assert.Equal(GameMode.Normal, _game.Manager.CurrentMode.Mode);
    }

    double Amount(CurrencyType type) => _game.Get<ICurrencyManageable>().GetCurrencyAmount(type);
}
