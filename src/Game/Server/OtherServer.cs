using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>A server that somebody else runs: it is there, or it isn't.</summary>
public sealed class OtherServer(Uri address) : IServerHost
{
    public Task<Uri> EnsureRunningAsync(CancellationToken cancellation = default) => Task.FromResult(address);
}
