using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Quellor.Wire;

/// <summary>
/// Connections that this process opens. A server inside it knows them by their ports, so that the player finds room there however
/// many others crowd at its door.
/// </summary>
public static class OwnSockets
{
    static readonly ConcurrentDictionary<int, bool> Ports = [];

    public static HttpMessageInvoker ForWebSockets { get; } = new(CreateHandler());

    public static SocketsHttpHandler CreateHandler() => new() { UseProxy = false, ConnectCallback = ConnectAsync };

    /// <summary>Whether this process is at the other end of a connection from this machine.</summary>
    public static bool Has(EndPoint? other) => other is IPEndPoint end && Ports.ContainsKey(end.Port);

    static async ValueTask<Stream> ConnectAsync(SocketsHttpConnectionContext context, CancellationToken cancellation)
    {
        var isNear = IPAddress.TryParse(context.DnsEndPoint.Host, out var address) && address.Equals(IPAddress.Loopback);
        var socket = isNear ? new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) : new Socket(SocketType.Stream, ProtocolType.Tcp);
        var port = 0;
        try
        {
            socket.NoDelay = true;
            if (isNear)
            {
                // Known before it is used: the server looks as soon as it is called.
                socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
                Ports[port = ((IPEndPoint)socket.LocalEndPoint!).Port] = true;
            }
            await socket.ConnectAsync(context.DnsEndPoint, cancellation);
            return new OwnStream(socket, port);
        }
        catch
        {
            Ports.TryRemove(port, out _);
            socket.Dispose();
            throw;
        }
    }

    sealed class OwnStream(Socket socket, int port) : NetworkStream(socket, ownsSocket: true)
    {
        protected override void Dispose(bool disposing)
        {
            // First: once the port is free, it may be anybody's.
            Ports.TryRemove(port, out _);
            base.Dispose(disposing);
        }
    }
}
