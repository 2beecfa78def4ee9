using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Abilities;

/// <summary>One contribution to a stat. Percentages and chances are ten-thousandths.</summary>
public readonly record struct AbilityData(AbilityType AbilityType, BigInteger AbilityValue, AbilityRefType AbilityRefType);
