/*
 * Moves single fish through the simulated game and checks their positions on the way: the first
 * crossing, the darting on the hook, removal in mid-swim and the flight into the box. Spawn places
 * a fish at a chosen x, a movement is started without awaiting it, and _game.Run plays it. Fights
 * are ended by a cancellation token or by destroying the fish.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing.Scene;

/// <summary>Without trips: only the fish move.</summary>
public sealed class FishMovementTests : IDisposable
{
    readonly SimulatedGame _game = new();

    public void Dispose() => _game.Dispose();

    GameFishController Spawn(float x)
    {
        var task = _game.Stage.Environment.CreateGameFishController(new FishData(Fish.Manager[0]));
        // Nothing runs the loop here, so the creation has to be complete already; waiting for a
        // frame would block for good.
        var fish = task.GetAwaiter().GetResult();
        fish.WorldPosition = new Vector2(x, 27);
        return fish;
    }

    /// <summary>
    /// The start decides the direction: from -14 the fish swims right to 50, from -13.9 it swims
    /// left to -50.
    /// </summary>
    [Theory]
    [InlineData(-14, 50)]
    [InlineData(-13.9f, -50)]
    public void It_first_crosses_the_view(float from, float to)
    {
        var fish = Spawn(from);
        fish.SetFirstMove();
        _game.Run(8.1);
        Assert.Equal(to, fish.WorldPosition.X, 1f);
        Assert.Equal(to > 0, fish.FacesRight);
    }

    [Theory]
    [InlineData(-20, true)]
    [InlineData(-40, false)]
    public void On_the_hook_it_darts_back_to_where_it_came_from_and_stays_in_reach(float from, bool comesFromRight)
    {
        using var fight = new CancellationTokenSource();
        var fish = Spawn(from);
        fish.FightingMoveAsync(new Vector2(-28, 37), fight.Token).Forget();
        _game.Run(0.1);
        // From -20 the first dart must lower x, from -40 it must not.
        Assert.Equal(comesFromRight, fish.WorldPosition.X < from);
        for (var frame = 0; frame < 60 * 120; frame++)
        {
            _game.Run(1 / 60.0);
            // One dart of up to 10 may start just inside a bound.
            Assert.InRange(fish.WorldPosition.X, -60.1f, 0.1f);
        }

        fight.Cancel();
        // Gives the cancelled movement a moment to stop; from then on the position must not change
        // at all.
        _game.Run(0.1);
        var at = fish.WorldPosition;
        _game.Run(1);
        Assert.Equal(at, fish.WorldPosition);
    }

    [Fact]
    public void Beside_a_panel_it_comes_out_from_under_the_buttons_and_stays_so()
    {
        // With room made for a panel the reach is about -27 to 10 instead of -60 to 0. The fish
        // starts outside it at -45 and gets 5 seconds to come in before the frames are checked.
        _game.Get<GameFollowCameraController>().MakesRoom = true;
        using var fight = new CancellationTokenSource();
        var fish = Spawn(-45);
        fish.FightingMoveAsync(new Vector2(-28, 37), fight.Token).Forget();
        _game.Run(5);
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            _game.Run(1 / 60.0);
            Assert.InRange(fish.WorldPosition.X, -27.1f, 10.1f);
        }
        fight.Cancel();
    }

    [Fact]
    public void A_fish_that_is_taken_away_while_it_swims_ends_quietly()
    {
        var fish = Spawn(-30);
        // No token can end this fight, so the destruction of the fish has to. The loop runs on
        // afterwards to let pending steps meet a fish that is gone.
        fish.FightingMoveAsync(new Vector2(-28, 37), CancellationToken.None).Forget();
        _game.Run(0.5);
        fish.Destroy();
        _game.Run(0.5);
        Assert.False(fish.IsAlive);
    }

    [Fact]
    public void A_landed_fish_flies_into_the_box_and_is_gone()
    {
        var fish = Spawn(-30);
        var shareData = _game.Get<FishingShareData>();
        shareData.TargetFishController = fish;
        var flight = fish.SetupBeforeSuccessAsync(1, CancellationToken.None);
        _game.Run(0.5);
        Assert.True(fish.WorldPosition.Y > 45);
        _game.Run(0.6);

        Assert.True(flight.IsCompletedSuccessfully);
        Assert.Null(shareData.TargetFishController);
        // The flight is checked after 1.1 seconds, so the ship must have noted the landing within
        // the last 0.3 of them.
        Assert.InRange(_game.Stage.Ship.SinceLanding, 0, 0.3f);
    }
}
