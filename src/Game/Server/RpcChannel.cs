using System.Net.WebSockets;
using Grpc.Core;
using Grpc.Net.Client;
using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>
/// The way to the server: HTTP/2 inside a WebSocket. Each new connection asks for the server's address,
/// so that a server that was started again, perhaps on another port, is found by the next call.
/// </summary>
public sealed class RpcChannel : IDisposable
{
    const int MaxMessage = 16 << 20;

    /// <summary>Bodies are written and read elsewhere.</summary>
    internal static readonly Marshaller<byte[]> Bytes = Marshallers.Create<byte[]>(body => body, body => body);

    readonly Func<CancellationToken, Task<Uri>> _address;
    readonly GrpcChannel _channel;
    readonly CallInvoker _invoker;

    public RpcChannel(Func<CancellationToken, Task<Uri>> address)
    {
        _address = address;
        _channel = GrpcChannel.ForAddress("http://tunnel", new GrpcChannelOptions
        {
            HttpHandler = new SocketsHttpHandler
            {
                UseProxy = false,
                ConnectTimeout = TimeSpan.FromSeconds(10),
                PooledConnectionIdleTimeout = Timeout.InfiniteTimeSpan,
                InitialHttp2StreamWindowSize = 1 << 20,
                ConnectCallback = ConnectAsync,
            },
            DisposeHttpClient = true,
            MaxReceiveMessageSize = MaxMessage,
            MaxSendMessageSize = MaxMessage,
        });
        _invoker = _channel.CreateCallInvoker();
    }

    /// <summary>For streams, which have no filters.</summary>
    public CallInvoker Invoker => _invoker;

    /// <summary>Sends once. Any failure of the connection or the server is an <see cref="RpcException"/>.</summary>
    public async Task<byte[]> SendAsync(RpcCall call)
    {
        var slash = call.Path.IndexOf('/');
        var method = new Method<byte[], byte[]>(MethodType.Unary, call.Path[..slash], call.Path[(slash + 1)..], Bytes, Bytes);
        var options = new CallOptions(call.Headers, TimeProvider.System.GetUtcNow().UtcDateTime + call.Timeout);
        try
        {
            using var sent = _invoker.AsyncUnaryCall(method, null, options, call.Body);
            return await sent.ResponseAsync;
        }
        catch (RpcException e) when (e.StatusCode == StatusCode.Internal && e.Status.DebugException is HttpRequestException or IOException)
        {
            // The library knows only plain sockets; to us a broken tunnel is a lost connection too.
            throw new RpcException(new Status(StatusCode.Unavailable, e.Status.Detail, e.Status.DebugException));
        }
    }

    public void Dispose() => _channel.Dispose();

    async ValueTask<Stream> ConnectAsync(SocketsHttpConnectionContext context, CancellationToken cancellation)
    {
        var address = await _address(cancellation);
        var socket = new ClientWebSocket();
        try
        {
            await socket.ConnectAsync(SocketAddress(address), OwnSockets.ForWebSockets, cancellation);
            return WebSocketStream.Create(socket, WebSocketMessageType.Binary, closeTimeout: TimeSpan.FromSeconds(1));
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    /// <summary>Tokens travel in the clear only inside this machine.</summary>
    static Uri SocketAddress(Uri server) => new UriBuilder(server)
    {
        Scheme = server.IsLoopback && server.Scheme == Uri.UriSchemeHttp ? Uri.UriSchemeWs : Uri.UriSchemeWss,
        Path = "/rpc",
    }.Uri;
}
