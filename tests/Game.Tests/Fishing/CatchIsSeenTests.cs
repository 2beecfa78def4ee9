/*
 * Follows a fish in the simulated game from the catch to the box, and through the odd cases where
 * its health is gone early. The constructor puts the info card on the stage with a NewsPlace,
 * whose Shift tells whether the card is showing. The tests step the game until a message or a
 * phase arrives, then change or measure something from that moment on. Their waiting loops have no
 * limit, so a phase that never came would hang the test instead of failing it.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.Player.Combat;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.Fishing;

/// <summary>First the fish, then what there is to say of it.</summary>
public sealed class CatchIsSeenTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly NewsPlace _place = new();

    FishingShareData Catching => _game.Get<FishingShareData>();

    public CatchIsSeenTests()
    {
        // Bound before the card is injected, so that the card can be given this very place.
        _game.Scene.BindInstance(_place);
        var card = new LandingFishInfoController();
        _game.Scene.Inject(card);
        _game.Loop.Stage.Add(card);
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_card_waits_until_the_fish_lies_in_the_box(bool isBoss)
    {
        // The last wave of a stage is the boss wave, so the next fish is a boss.
        if (isBoss) _game.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, 1, _game.Get<ProgressViewModel>().WaveCount);
        var isCaught = false;
        using var catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(_ => isCaught = true);
        _game.StartFishing();
        while (!isCaught) Step();
        var flight = 0;
        for (; Catching.IsFishFlying; flight++, Step()) Assert.Equal(0, _place.Shift);
        // Counted in sixtieths of a second: 54 to 90 steps. A flight that had not begun with the
        // catch would count 0 and fail here too.
        Assert.InRange(flight / 60.0, 0.9, 1.5);
        _game.Run(0.5);
        Assert.True(_place.Shift > 0);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    [InlineData(10)]
    public void A_great_fish_reaches_the_box_however_few_frames_there_are(int frames)
    {
        _game.Get<ProgressViewModel>().GotoNormalModeSpecificStage(1, 1, _game.Get<ProgressViewModel>().WaveCount);
        _game.StartFishing();
        while (!Catching.IsFishFlying) _game.Loop.Step(1.0 / frames);
        while (Catching.IsFishFlying) _game.Loop.Step(1.0 / frames);
        // At 10 frames a second a frame lasts 0.1 seconds, so the landing may be at most two such
        // frames old when the flight ends.
        Assert.InRange(_game.Stage.Ship.SinceLanding, 0, 0.2f);
    }

    /// <summary>Nor does the rest of a longer skill strike it.</summary>
    [Fact]
    public void A_beaten_fish_is_left_alone()
    {
        _game.StartFishing();
        while (_game.Manager.CurrentMode.CurrentState != FishingFsmState.InFighting) Step();
        var health = Catching.TargetFishFightingData!.HealthSet;
        // Emptied directly and not by a blow. The count starts only afterwards, so blows of the
        // fight so far don't matter.
        health.DecreaseNowHealth(health.NowHealth);
        var blows = 0;
        using var attacks = MessageBrokerHelper.Receive<AttackMessage>().Subscribe(_ => blows++);
        _game.Run(3);
        Assert.Equal(0, blows);
    }

    /// <summary>Struck by what was left of an old skill.</summary>
    [Fact]
    public void A_fish_that_is_beaten_before_the_fight_begins_is_caught()
    {
        _game.StartFishing();
        while (_game.Manager.CurrentMode.CurrentState != FishingFsmState.Hook) Step();
        // In the hook phase the fish has its fighting data already, though the fight is still to
        // come.
        var health = Catching.TargetFishFightingData!.HealthSet;
        health.DecreaseNowHealth(health.NowHealth);
        _game.Run(2);
        Assert.Equal(EndGameReason.FishCatch, Catching.EndGameReason);
    }

    void Step() => _game.Run(1 / 60.0);
}
