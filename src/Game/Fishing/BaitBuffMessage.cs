namespace Quellor.Game.Fishing;

/// <summary>The bait buff begins or ends.</summary>
public readonly record struct BaitBuffMessage(bool IsShow);
