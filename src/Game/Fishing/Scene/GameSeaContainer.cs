using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The water of a map.</summary>
public class GameSeaContainer : SceneObject
{
    readonly (float X, float Size, double At)[] _splashes = new (float, float, double)[4];
    int _next;

    /// <summary>Where a fish that got away swims to.</summary>
    public Vector2 FishRunningPoint { get; init; } = new(-120, 20);

    /// <summary>Where a tired fish waits for the ship's box.</summary>
    public Vector2 FishLandingPoint { get; init; } = new(-20, 32);

    /// <summary>Water sprays where the line between these two cuts the surface.</summary>
    public bool IsFountainOn { get; private set; }

    /// <summary>The last places where something broke the surface, their sizes, and when it happened.</summary>
    public ReadOnlySpan<(float X, float Size, double At)> Splashes => _splashes;

    /// <param name="size">1 for a lure, more for fish.</param>
    public void Splash(float x, float size) => _splashes[_next++ % _splashes.Length] = (x, size, GameLoop.Current.Clock.Time);

    /// <summary>Spray where the line cuts the water, until it is stopped.</summary>
    public void PlaySeaFaceFountain(SceneObject rod, SceneObject fish) => IsFountainOn = true;

    public void StopSeaFaceFountain() => IsFountainOn = false;
}
