using System.Runtime.CompilerServices;
using MessagePack;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server;

/// <summary>Base of the clients: a method of a service is one call on the path of its name.</summary>
public abstract class ServiceClient(RpcPipe pipe, string service)
{
    protected Task<TResponse> CallAsync<TResponse>([CallerMemberName] string method = "") =>
        CallAsync<Nil, TResponse>(Nil.Default, method);

    /// <param name="request">The argument itself, or several as a tuple.</param>
    protected Task<TResponse> CallAsync<TRequest, TResponse>(TRequest request, [CallerMemberName] string method = "") =>
        SendAsync<TRequest, TResponse>(request, method, isRepeatable: true);

    /// <summary>For what must not happen twice: such a call isn't sent again once the server may have carried it out.</summary>
    protected Task<TResponse> CallOnceAsync<TRequest, TResponse>(TRequest request, [CallerMemberName] string method = "") =>
        SendAsync<TRequest, TResponse>(request, method, isRepeatable: false);

    /// <summary>How long one send of this client may take.</summary>
    public TimeSpan CallTimeout { get; init; } = RpcCall.UsualTimeout;

    async Task<TResponse> SendAsync<TRequest, TResponse>(TRequest request, string method, bool isRepeatable)
    {
        var call = new RpcCall($"{service}/{method}", WireSerializer.Serialize(request), isRepeatable) { Timeout = CallTimeout };
        return WireSerializer.Deserialize<TResponse>(await pipe.SendAsync(call));
    }
}
