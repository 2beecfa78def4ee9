using Quellor.Game.Server.Filters;

namespace Quellor.Game.Server;

/// <summary>A channel with filters in front of it, the first outermost.</summary>
public sealed class RpcPipe(RpcChannel channel, params IClientFilter[] filters)
{
    public Task<byte[]> SendAsync(RpcCall call) => SendFrom(0, call);

    Task<byte[]> SendFrom(int index, RpcCall call) => index < filters.Length
        ? filters[index].SendAsync(call, next => SendFrom(index + 1, next))
        : channel.SendAsync(call);
}
