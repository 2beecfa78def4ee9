/*
 * Copies the target's world position to its owner in each late update; without a living target the
 * owner stays where it was.
 */
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>An effect that stays on its target.</summary>
public class Skill_Target_Follow : Component
{
    SceneObject? _target;

    public void StartFighting(SceneObject target) => _target = target;

    public void EndFighting() => _target = null;

    protected override void OnLateUpdate()
    {
        if (_target is { IsAlive: true } target) Owner.WorldPosition = target.WorldPosition;
    }
}
