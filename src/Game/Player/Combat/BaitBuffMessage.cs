namespace Quellor.Game.Player.Combat;

/// <summary>The bait buff begins or ends.</summary>
public readonly record struct BaitBuffMessage(bool IsShow);
