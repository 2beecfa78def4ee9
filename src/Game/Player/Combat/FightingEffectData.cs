namespace Quellor.Game.Player.Combat;

/// <summary>What floats up over a fighter.</summary>
/// <param name="IsStack">One of a burst of hits: each is shown above the one before.</param>
public readonly record struct FightingEffectData(string EffectText, EffectValueType EffectType, bool IsStack);
