using System.Numerics;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The water of a map.</summary>
public class GameSeaContainer : SceneObject
{
    /// <summary>Where a fish that got away swims to.</summary>
    public Vector2 FishRunningPoint { get; init; } = new(-120, 20);
    public Vector2 FishLandingPoint { get; init; } = new(-20, 35);

    /// <summary>Spray where the line cuts the water, until it is stopped.</summary>
    public void PlaySeaFaceFountain(SceneObject rod, SceneObject fish)
    {
    }

    public void StopSeaFaceFountain()
    {
    }
}
