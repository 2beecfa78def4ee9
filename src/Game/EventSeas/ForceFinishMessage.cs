namespace Quellor.Game.EventSeas;

/// <summary>The player has had enough of a trip.</summary>
public readonly record struct ForceFinishMessage;
