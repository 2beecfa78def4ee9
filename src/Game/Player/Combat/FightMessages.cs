using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Combat;

/// <summary>What came of a blow, for gauges and floaters.</summary>
/// <param name="HealthSet">The living health of that side, after the change.</param>
public readonly record struct FightingResultMessage(
    UnitType Target, FightingEffectData FloatingData, HealthSet HealthSet, BigInteger OriginalDamage, BigInteger FinalDamage);

/// <summary>Puts a state on a fighter.</summary>
/// <param name="Duration">Seconds.</param>
/// <param name="SkillValue">Strength of the skill; evasion takes it as its chance.</param>
public readonly record struct UnitStateChangeMessage(UnitType Target, UnitStateType State, float Duration, double SkillValue);

/// <summary>A fighter goes berserk or calms down.</summary>
public readonly record struct BerserkerMessage(UnitType TargetUnit, bool IsBerserker);
