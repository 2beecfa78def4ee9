/*
 * Checks the colour of the health gauge, the way it empties and disappears, and the reuse of
 * floating damage numbers. The gauge and the floaters are built without a game; a bare GameLoop
 * gives them time.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Tests.Fishing.Scene;

public sealed class GaugeAndFloaterTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Of 1000 health, 700 still has the first colour and 300 still the second; one point less
    /// brings the next.
    /// </summary>
    [Theory]
    [InlineData(700, "#ff77c317")]
    [InlineData(699, "#ffffc300")]
    [InlineData(300, "#ffffc300")]
    [InlineData(299, "#ffe0211b")]
    public void The_anglers_gauge_tells_danger_by_its_colour(int health, string color)
    {
        var gauge = new HealthGageController();
        gauge.Initialize(0, false, true);
        gauge.SetGage(new HealthSet(health, 1000));
        Assert.Equal(color, gauge.Color.ToString());
    }

    [Fact]
    public void An_empty_gauge_goes_once_its_trail_has_arrived()
    {
        var gauge = new HealthGageController();
        gauge.Initialize(1, false, false);
        gauge.SetActive(true);
        // Health below zero must empty the gauge just to 0. Halfway there the trail lags behind
        // the main bar, and the gauge stays opaque until both have arrived.
        gauge.SetGage(new HealthSet(-5, 1000));
        _loop.Run(0.2);
        Assert.True(gauge.Alpha == 1 && gauge.Trail > gauge.Main && gauge.Main > 0, $"{gauge.Alpha} {gauge.Trail} {gauge.Main}");
        _loop.Run(0.2);
        Assert.Equal((0f, 0f, 0f), (gauge.Alpha, gauge.Main, gauge.Trail));
    }

    [Fact]
    public void Floaters_are_used_again()
    {
        var pool = new FightingEffectValueFloaterController.Pool();
        for (var i = 0; i < 300; i++)
        {
            pool.Spawn(Vector2.Zero, new FightingEffectData("1", EffectValueType.FishDamage, false));
            _loop.Run(0.1);
        }
        // 300 numbers at 0.1 seconds apart need about ten objects when each is taken again after
        // roughly a second.
        Assert.InRange(pool.Floaters.Count, 9, 11);
    }
}
