using System.Numerics;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <param name="Duration">Seconds; 0 keeps the effect's own length.</param>
public readonly record struct EffectParticleData(SceneObject Parent, Vector2 Position, float Duration, bool SetParent);

/// <summary>Effects of one kind. The container knows each pool by the effect's name; an effect goes back by itself.</summary>
public class EffectParticlePool(string effect, SceneObject group)
{
    readonly List<SkillEffectObject> _effects = [];

    /// <summary>All that were made, also those that wait to be used again.</summary>
    public IReadOnlyList<SkillEffectObject> Effects => _effects;

    public virtual SceneObject Spawn(EffectParticleData effectData)
    {
        var free = _effects.Find(made => made.IsOver);
        if (free is null)
        {
            free = new SkillEffectObject(effect);
            _effects.Add(free);
            group.AddChild(free);
        }
        free.Start(effectData);
        return free;
    }
}
