namespace Quellor.Game.App.Messages;

/// <summary>Sent with false by a page that covers the sea, and with true when it leaves.</summary>
public readonly record struct GameCameraMessage(bool Visible);
