/*
 * Spawns four damage numbers at one point, at once or with pauses, and checks that those still
 * showing have different places near that point.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Tests.Fishing.Scene;

public sealed class FloaterPoolTests
{
    /// <summary>Blows that land together, or shortly after each other while the older numbers rise.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.15)]
    [InlineData(0.3)]
    public void Numbers_start_apart_from_each_other(double pause)
    {
        using var loop = new GameLoop();
        var pool = new FightingEffectValueFloaterController.Pool();
        for (var i = 0; i < 4; i++)
        {
            pool.Spawn(new Vector2(-20, 25), new FightingEffectData("480", EffectValueType.FishDamage, false));
            // A pause of 0 keeps all four in one frame. The step also follows the last spawn, so
            // at 0.3 the first number is 1.2 seconds old and may be over, which is why three are
            // enough below.
            if (pause > 0) loop.Step(pause);
        }
        var places = pool.Floaters.Where(floater => !floater.IsOver).Select(floater => floater.WorldPosition).ToArray();
        Assert.True(places.Length >= 3);
        Assert.Equal(places.Length, places.Distinct().Count());
        Assert.All(places, place => Assert.InRange(Vector2.Distance(place, new(-20, 25)), 0, 8));
    }
}
