namespace Quellor.Game.Services.Analytics;

/// <summary>Something that happened in the game.</summary>
/// <param name="Properties">A JSON object, or empty when there is nothing to add.</param>
public readonly record struct GameEvent(string EventName, string Properties);
