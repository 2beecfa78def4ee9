using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Quellor.LocalServer.Market;
using Quellor.LocalServer.Rooms;

namespace Quellor.LocalServer.Hosting;

/// <summary>
/// The web server: remote calls come as HTTP/2 inside a WebSocket at /rpc and are answered on a private endpoint
/// that nothing but this tunnel reaches. Browsers get payment pages and nothing else. Beside it lie the rooms.
/// </summary>
static class WebHost
{
    public static async Task<WebApplication> StartAsync(int port, RpcRoutes routes, PayPage payPage, RoomHost rooms, Journal journal)
    {
        var (tunnel, guests) = (new TunnelListener(), new Guests(journal));
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore();
        builder.Services.AddSingleton<IConnectionListenerFactory>(tunnel);
        builder.Services.AddSingleton<IHostLifetime, GameLifetime>();
        builder.Services.Configure<HostOptions>(o => o.ShutdownTimeout = TimeSpan.FromSeconds(1));
        rooms.AddTo(builder.Services);
        builder.WebHost.ConfigureKestrel(kestrel => Listen(kestrel, port, guests));

        var app = builder.Build();
        var dispatcher = new RpcDispatcher(routes, app.Lifetime.ApplicationStopping);
        app.Use((http, next) => http.Features.Get<TunnelGuest>() is { } caller ? dispatcher.InvokeAsync(http, caller.Guest) : next(http));
        app.Use(async (http, next) =>
        {
            await guests.ListenAsync(http.Features.GetRequiredFeature<Guest>(), http.RequestAborted);
            await next(http);
        });
        app.Use((http, next) =>
        {
            if (IsForThisMachine(http.Request.Host.Host))
            {
                if (http.Request.Path.StartsWithSegments(PayPage.Path)) return payPage.AnswerAsync(http);

                // Only browsers send an origin: no web page may talk to the player's server.
                if (!http.Request.Headers.ContainsKey("Origin")) return next(http);
            }
            http.Response.StatusCode = StatusCodes.Status403Forbidden;
            return Task.CompletedTask;
        });
        app.UseWebSockets();
        app.Use((http, next) => http.Request.Path == "/rpc" ? tunnel.BridgeAsync(http) : next(http));
        RoomHost.MapTo(app);

        try
        {
            await app.StartAsync();
            return app;
        }
        catch
        {
            await app.DisposeAsync();
            throw;
        }
    }

    public static int PortOf(WebApplication app) =>
        app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses
            .Select(address => Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Port : 0)
            .First(port => port > 0);

    /// <summary>A web site may have given this machine a name of its own, to be let in by the browser.</summary>
    static bool IsForThisMachine(string host) => host == "localhost" || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);

    static void Listen(KestrelServerOptions kestrel, int port, Guests guests)
    {
        kestrel.Limits.MaxRequestBodySize = RpcDispatcher.MaxBody + 5;
        kestrel.Limits.MinRequestBodyDataRate = null;
        kestrel.Limits.MinResponseDataRate = null;
        kestrel.Limits.Http2.InitialStreamWindowSize = 1 << 20;
        kestrel.Limits.Http2.InitialConnectionWindowSize = 1 << 20;
        kestrel.Limits.Http2.MaxStreamsPerConnection = 20;
        kestrel.Listen(IPAddress.Loopback, port, o =>
        {
            o.Protocols = HttpProtocols.Http1;
            o.Use(next => connection => guests.ReceiveAsync(connection, next));
        });
        kestrel.Listen(new TunnelEndPoint(), o => o.Protocols = HttpProtocols.Http2);
    }

    /// <summary>
    /// The server ends with the game and never by itself: the usual lifetime takes the system's wish to end the process for its own,
    /// and the game would go on without it.
    /// </summary>
    sealed class GameLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
