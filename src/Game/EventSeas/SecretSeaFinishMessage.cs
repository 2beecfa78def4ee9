namespace Quellor.Game.EventSeas;

/// <summary>The trip of an event is over, once and for all. The mode knows how it ended.</summary>
public readonly record struct SecretSeaFinishMessage;
