namespace Quellor.Game.Server;

/// <summary>The server has ended this session: play stops, saving too.</summary>
public readonly record struct ServerDisconnectMessage;
