using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Abilities;

/// <summary>A bonus to add to the angler's stats or to take away again.</summary>
public readonly record struct ApplyAbilitySet(
    AbilityAllocator AbilityAllocator, AbilityType AbilityType, AbilityRefType AbilityRefType, double AbilityAmount);
