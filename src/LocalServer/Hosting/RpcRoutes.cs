using MessagePack;
using Quellor.LocalServer.Data;
using Quellor.Wire.Serialisation;

namespace Quellor.LocalServer.Hosting;

/// <summary>Takes a request's body and its authorization header, gives the answer's body.</summary>
/// <param name="isStranger">Another program asks, not the game itself.</param>
delegate byte[] RpcHandler(ReadOnlyMemory<byte> body, string? authorization, bool isStranger = false);

/// <param name="MaxBody">Longest request in bytes.</param>
readonly record struct RpcRoute(RpcHandler Handler, int MaxBody, Type Request, Type Response);

/// <summary>Which method answers which path. One call at a time works on the kept data, so that services need no locks.</summary>
sealed class RpcRoutes(ServerStore store, Sessions sessions)
{
    /// <summary>Enough for all that isn't a whole save.</summary>
    const int SmallBody = 64 << 10;

    readonly Dictionary<string, RpcRoute> _routes = [];

    public IReadOnlyDictionary<string, RpcRoute> All => _routes;

    public RpcRoute Find(string path) =>
        _routes.TryGetValue(path, out var route) ? route : throw new RpcFailure(RpcStatus.Unimplemented, $"{path} is not served");

    /// <summary>A method that anybody may call.</summary>
    public void Map<TRequest, TResponse>(string path, Func<TRequest, TResponse> method) => Map<TRequest, TResponse>(path, (request, _) => method(request));

    /// <summary>The same where it counts whether a stranger calls.</summary>
    public void Map<TRequest, TResponse>(string path, Func<TRequest, bool, TResponse> method) =>
        _routes.Add(path, new((body, _, isStranger) =>
        {
            var request = Decode<TRequest>(body);
            TResponse response;
            lock (store) response = method(request, isStranger);
            return WireSerializer.Serialize(response);
        }, SmallBody, typeof(TRequest), typeof(TResponse)));

    /// <summary>A method for signed-in players; the account follows from the token alone.</summary>
    public void MapSignedIn<TRequest, TResponse>(string path, Func<Account, TRequest, TResponse> method, int maxBody = SmallBody) =>
        _routes.Add(path, new((body, authorization, _) =>
        {
            var request = Decode<TRequest>(body);
            TResponse response;
            lock (store) response = method(sessions.Authenticate(authorization), request);
            return WireSerializer.Serialize(response);
        }, maxBody, typeof(TRequest), typeof(TResponse)));

    static TRequest Decode<TRequest>(ReadOnlyMemory<byte> body)
    {
        try
        {
            return WireSerializer.Deserialize<TRequest>(body) ?? throw new RpcFailure(RpcStatus.InvalidArgument, "no request");
        }
        catch (MessagePackSerializationException)
        {
            throw new RpcFailure(RpcStatus.InvalidArgument, "undecodable request");
        }
    }
}
