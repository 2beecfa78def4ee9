using System.Numerics;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <param name="Duration">Seconds; 0 keeps the effect's own length.</param>
public readonly record struct EffectParticleData(SceneObject Parent, Vector2 Position, float Duration, bool SetParent);

/// <summary>Effects of one kind. The container knows each pool by the effect's name; an effect goes back by itself.</summary>
public class EffectParticlePool
{
    public virtual SceneObject Spawn(EffectParticleData effectData) => new();
}
