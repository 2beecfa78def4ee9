/*
 * Lets the web server take accepted WebSockets as its own connections. BridgeAsync accepts the
 * socket of an HTTP request, wraps it as a connection and puts it into a channel; the server's
 * accept loop takes it out through AcceptAsync and speaks HTTP/2 over its bytes. The request stays
 * open until the server disposes that connection, because BridgeAsync owns the socket and the
 * stream beneath it. One instance is factory, selector and listener at once, so everything meets
 * in the one channel.
 */
using System.IO.Pipelines;
using System.Net;
using System.Net.WebSockets;
using System.Threading.Channels;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace Quellor.LocalServer.Hosting;

sealed class TunnelEndPoint : EndPoint
{
    public override string ToString() => "tunnel";
}

/// <summary>Marks connections that came through the tunnel.</summary>
/// <param name="Guest">Whoever is at its other end.</param>
sealed record TunnelGuest(Guest Guest);

/// <summary>A transport whose connections are accepted WebSockets: HTTP/2 runs over their bytes as over a plain socket.</summary>
sealed class TunnelListener : IConnectionListenerFactory, IConnectionListenerFactorySelector, IConnectionListener
{
    readonly Channel<ConnectionContext> _accepted = Channel.CreateUnbounded<ConnectionContext>();

    public EndPoint EndPoint { get; private set; } = new TunnelEndPoint();

    /// <summary>
    /// Other endpoints, such as the loopback port, are left to the ordinary socket transport.
    /// </summary>
    public bool CanBind(EndPoint endpoint) => endpoint is TunnelEndPoint;

    public ValueTask<IConnectionListener> BindAsync(EndPoint endpoint, CancellationToken cancellationToken = default)
    {
        EndPoint = endpoint;
        return new(this);
    }

    /// <summary>
    /// After UnbindAsync, connections still queued are handed out first; then the wait yields
    /// false, and the null tells the server that no more will come.
    /// </summary>
    public async ValueTask<ConnectionContext?> AcceptAsync(CancellationToken cancellationToken = default) =>
        await _accepted.Reader.WaitToReadAsync(cancellationToken) && _accepted.Reader.TryRead(out var connection) ? connection : null;

    public ValueTask UnbindAsync(CancellationToken cancellationToken = default)
    {
        _accepted.Writer.TryComplete();
        return default;
    }

    public ValueTask DisposeAsync() => UnbindAsync();

    /// <summary>Hands the request's socket over and waits until its connection is done.</summary>
    public async Task BridgeAsync(HttpContext http)
    {
        if (!http.WebSockets.IsWebSocketRequest)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        await using var stream = WebSocketStream.Create(socket, WebSocketMessageType.Binary, closeTimeout: TimeSpan.FromSeconds(1));
        var connection = new TunnelConnection(socket, stream) { ConnectionClosed = http.RequestAborted };
        // Features of a connection are visible in each request on it, which is how WebHost tells
        // tunnelled calls from outside ones.
        connection.Features.Set(new TunnelGuest(http.Features.GetRequiredFeature<Guest>()));
        // The write fails only after unbinding; the socket is then disposed at once. Otherwise
        // returning early would dispose it while still in use.
        if (_accepted.Writer.TryWrite(connection)) await connection.Finished;
    }

    sealed class TunnelConnection(WebSocket socket, Stream stream)
        : DefaultConnectionContext(Guid.NewGuid().ToString("N"), new Duplex(stream), null!)
    {
        /// <summary>
        /// Without this option, BridgeAsync could go on to dispose the stream and socket inside
        /// TrySetResult, on the thread that is still disposing the connection.
        /// </summary>
        readonly TaskCompletionSource _finished = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public Task Finished => _finished.Task;

        // The base would complete the pipes under the reader's feet.
        public override void Abort(ConnectionAbortedException abortReason) => socket.Abort();

        public override async ValueTask DisposeAsync()
        {
            await base.DisposeAsync();
            _finished.TrySetResult();
        }
    }

    sealed class Duplex(Stream stream) : IDuplexPipe
    {
        /// <summary>
        /// Completing either pipe leaves the stream open, since both share it and BridgeAsync
        /// disposes it.
        /// </summary>
        public PipeReader Input { get; } = PipeReader.Create(stream, new StreamPipeReaderOptions(bufferSize: 32768, leaveOpen: true));

        public PipeWriter Output { get; } = PipeWriter.Create(stream, new StreamPipeWriterOptions(leaveOpen: true));
    }
}
