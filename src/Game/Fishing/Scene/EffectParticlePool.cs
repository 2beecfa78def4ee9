using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Effects of one kind. The container knows each pool by the effect's name; an effect goes back by itself.</summary>
public class EffectParticlePool(string effect, SceneObject group)
{
    readonly List<SkillEffectObject> _effects = [];

    /// <summary>All that were made, also those that wait to be used again.</summary>
    public IReadOnlyList<SkillEffectObject> Effects => _effects;

    /// <param name="target">On the angler or on the fish; the effect stays with it.</param>
    /// <param name="turn">Degrees.</param>
    public virtual void Spawn(SceneObject target, float turn = 0)
    {
        var free = _effects.Find(made => made.IsOver);
        if (free is null)
        {
            free = new SkillEffectObject(effect);
            _effects.Add(free);
            group.AddChild(free);
        }
        free.Start(target, turn);
    }
}
