/*
 * Puts the sea background of a simulated game through its paces: which fish it shows, how they
 * give way to others, what remains on a map without a picture, and how page messages switch the
 * camera. Start sets the environment going without awaiting it, and _game.Run then moves time on.
 * Log.Sink is static, so one test's replacement would reach others if Dispose didn't put the old
 * one back.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing.Scene;

public sealed class EnvironmentTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly LogSink _sink = Log.Sink;

    public void Dispose()
    {
        Log.Sink = _sink;
        _game.Dispose();
    }

    GameEnvironmentViewController Environment => _game.Stage.Environment;

    void Start(int map)
    {
        Environment.Initialize(map, map);
        // Fish_in_the_background_are_replaced_one_by_one reads the fish right after this call,
        // with no Run between, so StartAsync has to place them before it first waits.
        Environment.StartAsync().Forget();
    }

    [Fact]
    public void A_hard_map_shows_the_fish_of_its_twin_bosses_first()
    {
        var fishes = EnvironmentFishesLoader.Load(2005, 2, 3, 5);
        // The counts 2, 3 and 5 add up to 10, and the order matters: bosses, then unique normals,
        // then common fish. Map 2005 takes its unique fish from map 5.
        Assert.Equal(10, fishes.Count);
        Assert.All(fishes.Take(2), fish => Assert.Equal((FishType.UniqueBoss, 5), (fish.FishTableData.FishType, fish.FishTableData.AppearanceMap)));
        Assert.All(fishes.Skip(2).Take(3), fish => Assert.Equal((FishType.UniqueNormal, 5), (fish.FishTableData.FishType, fish.FishTableData.AppearanceMap)));
        Assert.All(fishes.Skip(5), fish => Assert.Equal(FishType.Common, fish.FishTableData.FishType));
    }

    /// <summary>Each swims past three or four times; then another takes its place at once.</summary>
    [Fact]
    public void Fish_in_the_background_are_replaced_one_by_one()
    {
        Start(1);
        var first = _game.Stage.Fishes.EnvironmentFishes.ToList();
        for (var minute = 0; minute < 5; minute++)
        {
            _game.Run(60);
            Assert.All(_game.Stage.Fishes.EnvironmentFishes, fish => Assert.True(fish is { IsAlive: true }));
        }
        Assert.Equal(10, first.Count);
        // After 5 × 60 seconds none of the first ten may be left.
        Assert.Empty(_game.Stage.Fishes.EnvironmentFishes.Intersect(first));

        Environment.DeinitializeAsync().Forget();
        _game.Run(0.1);
        Assert.Empty(_game.Stage.Fishes.EnvironmentFishes);
        Assert.Empty(_game.Stage.Fishes.Children);
    }

    [Fact]
    public void A_map_without_a_picture_still_has_water_to_fish_in()
    {
        var complaints = 0;
        Log.Sink = (level, _) => complaints += level == LogLevel.Error ? 1 : 0;
        Start(4711);
        Assert.Equal(1, complaints);
        Assert.Null(Environment.Sea);
        Assert.NotNull(_game.Get<FishingShareData>().GameSea);
    }

    [Fact]
    public void The_camera_is_off_until_the_last_page_that_covers_the_sea_is_closed()
    {
        var camera = _game.Stage.Camera;
        bool[] visible = [true, false, false, true, true];
        // The pages are counted: after two that hide the sea, one closing isn't enough. The
        // leading true must not count as credit, or the first false would leave the camera on.
        bool[] isOn = [.. visible.Select(shown =>
        {
            camera.HandleGameCameraMessage(new GameCameraMessage(shown));
            return camera.IsOn;
        })];
        Assert.Equal([true, false, false, false, true], isOn);
    }
}
