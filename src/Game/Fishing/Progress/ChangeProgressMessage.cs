namespace Quellor.Game.Fishing.Progress;

/// <summary>Asks for the sea to be set up anew, on the scene's awaited bus.</summary>
/// <param name="Deinit">Fishing is going on and has to be taken down first.</param>
public readonly record struct ChangeProgressMessage(bool Deinit);
