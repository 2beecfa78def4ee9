using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Sounds;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Scene;

/// <summary>A number or word that floats up over a fighter.</summary>
public sealed class FightingEffectValueFloaterController : SceneObject
{
    /// <summary>Seconds until it is gone.</summary>
    public const float Duration = 0.9f;

    public FightingEffectData Data { get; private set; }
    public double StartedAt { get; private set; } = double.MinValue;

    public bool IsSkill => Data.EffectType is >= EffectValueType.SkillFishDamage and <= EffectValueType.SkillTransCriticalX3Damage;

    public bool IsOver => GameLoop.Current.Clock.Time - StartedAt > Duration;

    void Start(Vector2 position, FightingEffectData effectData)
    {
        Data = effectData;
        WorldPosition = position;
        StartedAt = GameLoop.Current.Clock.Time + (IsSkill ? SkillEffectObject.Lead : 0);
        switch (effectData.EffectType)
        {
            case EffectValueType.FishDamage: AudioHelper.PlayAtSea(Fx.EFFECT_HIT_NORMAL); break;
            case EffectValueType.CriticalDamage: AudioHelper.PlayAtSea(Fx.EFFECT_HIT_CRITICAL); break;
            case EffectValueType.TransCriticalDamage: AudioHelper.PlayAtSea(Fx.EFFECT_HIT_SUPER); break;
        }
    }

    /// <summary>Keeps floaters for the next blow. One whose time is over is free again, whatever has become of it.</summary>
    public class Pool
    {
        /// <summary>The room that a number needs, and how far it rises, in the world's units.</summary>
        const float Wide = 6.5f, High = 1.9f, Rise = 4;

        /// <summary>Where a number goes while others are in its way, seen from its own place.</summary>
        static readonly Vector2[] Places = [new(0, 0), new(0, -2), new(0, -4), new(Wide, -1), new(Wide, -3), new(0, -6)];

        readonly List<FightingEffectValueFloaterController> _floaters = [];

        /// <summary>All that were made, also those that wait to be used again.</summary>
        public IReadOnlyList<FightingEffectValueFloaterController> Floaters => _floaters;

        public virtual void Spawn(Vector2 position, FightingEffectData effectData)
        {
            var free = _floaters.Find(floater => floater.IsOver);
            if (free is null) _floaters.Add(free = new FightingEffectValueFloaterController());
            free.Start(FindRoom(position), effectData);
        }

        Vector2 FindRoom(Vector2 wanted)
        {
            foreach (var place in Places)
                if (IsFree(wanted + place)) return wanted + place;
            return wanted;
        }

        /// <summary>A new number rises into the places of older ones above it, but never reaches them.</summary>
        bool IsFree(Vector2 place)
        {
            foreach (var other in _floaters)
            {
                var age = (float)(GameLoop.Current.Clock.Time - other.StartedAt) / Duration;
                if (age > 0.8f || MathF.Abs(other.WorldPosition.X - place.X) >= Wide) continue;
                var above = place.Y - other.WorldPosition.Y;
                if (above > -High && above < High + Rise * (1 - MathF.Pow(1 - Math.Clamp(age, 0, 1), 3))) return false;
            }
            return true;
        }
    }
}
