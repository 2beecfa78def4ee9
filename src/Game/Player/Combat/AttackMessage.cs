using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Combat;

/// <summary>One use of a skill against a fighter.</summary>
/// <param name="OriginalDamage">Damage or healing before the target's states act on it.</param>
/// <param name="DefaultSkillVfx">Shown with every use.</param>
/// <param name="PersistSkillVfx">The skill's lasting effect; empty when it has none.</param>
public readonly record struct AttackMessage(
    UnitType Owner,
    UnitType Target,
    SkillType SkillType,
    BigInteger OriginalDamage,
    SkillAttribute SkillAttribute,
    FightingEffectData Effect,
    SkillVfxMessage DefaultSkillVfx,
    SkillVfxMessage PersistSkillVfx)
{
    public bool IsAttack() => SkillType is SkillType.BasicAttack or SkillType.Normal;
}
