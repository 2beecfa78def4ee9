/*
 * Disturbs the simulated game in many ways and checks that the angler still catches fish
 * afterwards. The constructor listens for complaints and catches and then starts fishing, so each
 * test begins with a running game. A test brings the game to a moment or phase, breaks or changes
 * something, and mostly ends with AssertGoesOn, which wants another catch. Tests that should pass
 * without any complaint also require _errors to be empty.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.Fishing;

/// <summary>The real game, fast and without a window. Whatever happens, the angler has to catch another fish.</summary>
public sealed class FishingGoesOnTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly IDisposable _counting;
    readonly Complaints _hearing;
    readonly List<string> _errors = [];
    int _catches;

    public FishingGoesOnTests()
    {
        // Both listeners stand before fishing starts, so that nothing from the first frame on is
        // missed.
        _hearing = new Complaints(_errors.Add);
        _counting = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(message => message.IsCatch).Subscribe(_ => _catches++);
        _game.StartFishing();
    }

    public void Dispose()
    {
        _counting.Dispose();
        _game.Dispose();
        // Let go last, so it still listens while the game is taken down.
        _hearing.Dispose();
    }

    [Fact]
    public void A_new_player_catches_a_fish_every_few_seconds_and_is_paid()
    {
        _game.Run(120);
        // In 120 seconds that is one fish every 4 to 15 seconds.
        Assert.InRange(_catches, 8, 30);
        Assert.True(_game.Get<ProgressViewModel>().CurrentProgressData.Stage > 1);
        Assert.Empty(_errors);
    }

    /// <summary>The fish vanishes or the angler's side of the fight is gone: whichever phase it hits, a new trip begins.</summary>
    [Theory]
    [InlineData(FishingFsmState.ShipArrival)]
    [InlineData(FishingFsmState.Casting)]
    [InlineData(FishingFsmState.WaitForHooking)]
    [InlineData(FishingFsmState.Hook)]
    [InlineData(FishingFsmState.InFighting)]
    [InlineData(FishingFsmState.LandingAndCasting)]
    [InlineData(FishingFsmState.Landing)]
    public void An_error_in_any_phase_ends_the_trip_but_not_the_fishing(FishingFsmState phase)
    {
        // Waits for the phase to begin, so the fish and the character data vanish right at its
        // start. Complaints are allowed here, and only the next catch counts.
        RunUntil(phase);
        _game.Stage.Environment.DespawnFish();
        _game.Get<FishingShareData>().CharacterData = null;
        AssertGoesOn();
    }

    [Fact]
    public void Signals_that_never_come_are_not_waited_for()
    {
        _game.Run(5);
        // A standing animator sends no more signals, so the phases have to go on without them.
        _game.Stage.Character.Animator.Speed = 0;
        AssertGoesOn();
    }

    /// <summary>At any moment of a trip, and even pressed twice.</summary>
    [Theory]
    [InlineData(0.01)]
    [InlineData(2.5)]
    [InlineData(4.5)]
    [InlineData(7)]
    [InlineData(11)]
    [InlineData(13.3)]
    public void A_map_change_always_arrives(double moment)
    {
        _game.Run(moment);
        // The second press comes before the first has been carried out and is dropped: the game
        // ends up at stage 3, not 5.
        _game.Manager.ForceMapChangeAsync(1, 3).Forget();
        _game.Manager.ForceMapChangeAsync(1, 5).Forget();
        // The screen is covered within the call itself, before another frame runs.
        Assert.True(_game.Screens.IsCovered);
        _game.Run(12);

        Assert.False(_game.Screens.IsCovered);
        Assert.Equal(3, _game.Get<ProgressViewModel>().CurrentProgressData.Stage);
        AssertGoesOn();
        Assert.Empty(_errors);
    }

    [Fact]
    public void A_map_change_pressed_while_a_new_trip_is_set_up_waits_for_it()
    {
        RunUntil(FishingFsmState.InFighting);
        // Ends the fight without a catch, so the ship departs and a new trip is set up.
        _game.Get<FishingShareData>().EndGameReason = EndGameReason.FishRelease;
        RunUntil(FishingFsmState.ShipDeparture);
        // Departure is awaited first, so this arrival belongs to the new trip.
        RunUntil(FishingFsmState.ShipArrival);
        _game.Manager.ForceMapChangeAsync(1, 1).Forget();
        _game.Run(12);
        Assert.False(_game.Screens.IsCovered);
        AssertGoesOn();
    }

    [Fact]
    public void A_map_that_does_not_exist_costs_a_trip_only()
    {
        _game.Run(5);
        _game.Manager.ForceMapChangeAsync(999, 1).Forget();
        _game.Run(12);
        Assert.False(_game.Screens.IsCovered);
        AssertGoesOn();
    }

    [Fact]
    public void An_event_that_cannot_be_set_up_leads_back_to_the_usual_fishing()
    {
        // The sea has a working mode manager and fails only in its last function, so the error
        // strikes during the change, once the screen is covered.
        _game.Scene.BindInstance(new EventSea(GameMode.GoldenFishery, scene => GameModeManagerInstaller.Create<NormalModeManager>(scene), (_, _, _) => throw new IOException("no such sea")));
        _game.Run(5);
        // No event sea is bound for this mode, so the answer is false at once.
        Assert.True(_game.Manager.ChangeSecretSeaModeAsync(GameMode.ShipwreckSeaArea, 1) is { IsCompletedSuccessfully: true, Result: false });
        var change = _game.Manager.ChangeSecretSeaModeAsync(GameMode.GoldenFishery, 1);
        Assert.True(_game.Screens.IsCovered);
        _game.Run(12);
        // The failure comes back as false and not as an exception, and the cover is taken away all
        // the same.
        Assert.True(change is { IsCompletedSuccessfully: true, Result: false });
        Assert.False(_game.Screens.IsCovered);
        AssertGoesOn();
    }

    /// <summary>Its bar is there already, and news stands below it.</summary>
    [Fact]
    public void A_boss_that_is_left_while_it_bites_takes_its_bar_along()
    {
        var place = new NewsPlace();
        _game.Scene.BindInstance(place);
        var bar = new NormalModeBossInfoArea();
        _game.Scene.Inject(bar);
        // Bound so that the game can find the bar once a boss bites.
        _game.Scene.BindInstance(_game.Loop.Stage.Add(bar));
        var progress = _game.Get<ProgressViewModel>();
        // Straight to the last wave of the stage, which is the boss.
        progress.GotoNormalModeSpecificStage(1, 1, progress.WaveCount);
        while (place.Shift == 0) _game.Run(1 / 60.0);
        // The bar has moved the news already though the fight has not begun, and that is the
        // moment to leave.
        Assert.NotEqual(FishingFsmState.InFighting, _game.Manager.CurrentMode.CurrentState);

        _game.Manager.ForceMapChangeAsync(1, 3).Forget();
        _game.Run(5);
        Assert.Equal(0, place.Shift);
    }

    /// <summary>The rage of a fight that was broken off must not stay in the angler's own stats.</summary>
    [Fact]
    public void Rage_ends_with_the_trip()
    {
        RunUntil(FishingFsmState.InFighting);
        var abilities = _game.Get<ICharacterAbilityManager>().GetAbilities();
        // The same abilities object is read before, during and after the rage, so it has to show
        // the current values.
        var calm = abilities[AbilityType.AttackDamage];
        MessageBrokerHelper.Publish(new UnitStateChangeMessage(UnitType.Player, UnitStateType.Berserker, 600, 0));
        Assert.True(abilities[AbilityType.AttackDamage] > calm * 2);

        // Leaves in the middle of the fight, so the rage is ended by the trip and not by the
        // fight's own end.
        _game.Manager.ForceMapChangeAsync(1, 1).Forget();
        _game.Run(12);
        // Compared exactly: taking the rage away must bring back the very same number.
        Assert.Equal(calm, abilities[AbilityType.AttackDamage]);
    }

    void RunUntil(FishingFsmState phase)
    {
        // At most five minutes of game time. A frame runs before the first look, so a phase that
        // is current already still moves on by one frame.
        for (var frame = 0; frame < 60 * 300; frame++)
        {
            _game.Run(1 / 60.0);
            if (_game.Manager.CurrentMode.CurrentState == phase) return;
        }
        Assert.Fail($"{phase} never came");
    }

    void AssertGoesOn()
    {
        // Counts from here, so catches before the disturbance don't help. Ninety seconds are
        // several trips at the usual pace.
        var before = _catches;
        _game.Run(90);
        Assert.True(_catches > before, $"stuck in {_game.Manager.CurrentMode.CurrentState}: {string.Join('\n', _errors)}");
    }
}
