namespace Quellor.Wire;

/// <summary>Keeps a server running for the game to play against.</summary>
public interface IServerHost
{
    /// <summary>Starts the server if it isn't running, and gives its HTTP address. Callable from any thread, at any time.</summary>
    Task<Uri> EnsureRunningAsync(CancellationToken cancellation = default);
}
