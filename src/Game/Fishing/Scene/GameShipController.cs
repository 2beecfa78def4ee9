using System.Numerics;
using Quellor.Engine.Motion;

namespace Quellor.Game.Fishing.Scene;

public enum ShipAnimatorState
{
    Arrival, Departure,
}

/// <summary>The ship that carries the angler and the box for the fish.</summary>
public class GameShipController() : AnimatorBehaviour(
    new AnimationClip(nameof(ShipAnimatorState.Arrival), 2.6),
    new AnimationClip(nameof(ShipAnimatorState.Departure), 2.4))
{
    /// <summary>The way of a landed fish over the stern into the box.</summary>
    public IReadOnlyList<Vector2> FishTargetPositions { get; } =
        [new(-18, 40), new(-9, 50), new(-1, 56), new(6, 56), new(11, 51), new(14, 43)];

    /// <returns>Seconds.</returns>
    public float PlayAnimation(ShipAnimatorState state) => PlayAnimationAndGetLength(state.ToString());

    /// <summary>A fish has fallen into the box.</summary>
    public void PlayFishBoxAni()
    {
    }
}
