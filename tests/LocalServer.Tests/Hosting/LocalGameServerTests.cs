/*
 * Starts real LocalGameServer objects on this machine and checks which address they take and whom
 * they let in. EnsureRunningAsync starts the server if need be and gives its address; DisposeAsync
 * ends it for good. Settings keeps the data file in the folder of the test.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;

namespace Quellor.LocalServer.Tests.Hosting;

public sealed class LocalGameServerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task A_taken_port_is_replaced_by_a_free_one()
    {
        // Port 0 lets the system pick a free port, and the listener holds it until the test ends,
        // so the server surely finds it taken.
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var taken = ((IPEndPoint)other.LocalEndpoint).Port;
        await using var server = new LocalGameServer(Settings with { Port = taken });

        var address = await server.EnsureRunningAsync();

        Assert.True(address.IsLoopback);
        Assert.NotEqual(taken, address.Port);
    }

    [Fact]
    public async Task Web_pages_are_refused()
    {
        await using var server = new LocalGameServer(Settings);
        var address = new UriBuilder(await server.EnsureRunningAsync()) { Scheme = "ws", Path = "/rpc" }.Uri;

        using var game = new ClientWebSocket();
        // A plain connection has to succeed first; otherwise the refusals below might only mean
        // that nothing can connect.
        await game.ConnectAsync(address, default);
        using var page = new ClientWebSocket();
        page.Options.SetRequestHeader("Origin", "http://example.com");
        await Assert.ThrowsAsync<WebSocketException>(() => page.ConnectAsync(address, default));
        // A web site may have a name that leads to this machine.
        using var site = new ClientWebSocket();
        site.Options.SetRequestHeader("Host", $"example.com:{address.Port}");
        await Assert.ThrowsAsync<WebSocketException>(() => site.ConnectAsync(address, default));
    }

    [Fact]
    public async Task Whoever_asks_at_once_gets_the_same_server_and_after_the_end_none()
    {
        var server = new LocalGameServer(Settings);
        // None of the eight calls waits for another, so they may meet while the server is still
        // starting.
        var addresses = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => server.EnsureRunningAsync()));
        Assert.Single(addresses.Distinct());

        await server.DisposeAsync();
        await Assert.ThrowsAsync<ObjectDisposedException>(() => server.EnsureRunningAsync());
    }

    LocalServerSettings Settings => new(Path.Combine(_folder, "server.json")) { Port = 0 };
}
