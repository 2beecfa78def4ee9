namespace Quellor.Game.Fishing;

/// <summary>The angler's cast is over.</summary>
public readonly record struct CastingAwaitMessage;
