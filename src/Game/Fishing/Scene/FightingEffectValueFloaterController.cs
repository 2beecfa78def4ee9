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
            case EffectValueType.FishDamage: AudioHelper.Play(Fx.EFFECT_HIT_NORMAL); break;
            case EffectValueType.CriticalDamage: AudioHelper.Play(Fx.EFFECT_HIT_CRITICAL); break;
            case EffectValueType.TransCriticalDamage: AudioHelper.Play(Fx.EFFECT_HIT_SUPER); break;
        }
    }

    /// <summary>Keeps floaters for the next blow. One whose time is over is free again, whatever has become of it.</summary>
    public class Pool
    {
        readonly List<FightingEffectValueFloaterController> _floaters = [];

        /// <summary>All that were made, also those that wait to be used again.</summary>
        public IReadOnlyList<FightingEffectValueFloaterController> Floaters => _floaters;

        public virtual void Spawn(Vector2 position, FightingEffectData effectData)
        {
            var free = _floaters.Find(floater => floater.IsOver);
            if (free is null) _floaters.Add(free = new FightingEffectValueFloaterController());
            free.Start(position, effectData);
        }
    }
}
