using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Tracking;

/// <summary>What the player has just done.</summary>
/// <param name="IsTotal">The value is a mark that was reached, such as a stage, and not an amount on top of the others.</param>
public readonly record struct RequirementForAchievement(TrackingType TrackingType, string CustomIdentifierType, double Value, bool IsTotal = false);
