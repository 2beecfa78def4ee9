namespace Quellor.Game.Player.Combat;

/// <summary>What a number or word floating over a fighter tells; each kind has its own look.</summary>
public enum EffectValueType
{
    PlayerDamage, PlayerHeal, FishDamage, CriticalDamage, TransCriticalDamage, TransCriticalX2Damage, TransCriticalX3Damage,
    SkillFishDamage, SkillFishCriticalDamage, SkillFishTransCriticalDamage, SkillTransCriticalX2Damage,
    SkillTransCriticalX3Damage, Invulnerable, InvulnerableBreaker, DeepBreath, CustomString,
}
