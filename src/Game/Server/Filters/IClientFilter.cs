namespace Quellor.Game.Server.Filters;

/// <summary>Stands before every call of a client. Passes it on, perhaps changed, delayed or again.</summary>
public interface IClientFilter
{
    Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next);
}
