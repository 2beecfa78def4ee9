using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Quellor.LocalServer.Activities;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Gifts;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.League;
using Quellor.LocalServer.Market;
using Quellor.LocalServer.Rooms;
using Quellor.LocalServer.Services;
using Quellor.Wire;

namespace Quellor.LocalServer;

/// <summary>
/// The game's server, run inside the game's process and reachable from this machine only.
/// Whoever needs it asks for it to run; a stopped server starts again with all that it kept.
/// </summary>
public sealed class LocalGameServer(LocalServerSettings settings) : IServerHost, IAsyncDisposable
{
    readonly SemaphoreSlim _gate = new(1);
    readonly Journal _journal = new(settings.Warn, settings.Clock);
    ServerStore? _store;
    WebApplication? _app;
    Uri? _address;
    bool _closed;

    // On a worker from the first line on: loading the web server's libraries would hold up the game's first frame.
    public Task<Uri> EnsureRunningAsync(CancellationToken cancellation = default) =>
        Task.Run(() => StartAsync(cancellation), cancellation);

    /// <summary>Ends all calls. The next one who needs the server starts it again.</summary>
    public Task StopAsync() => Task.Run(() => StopAsync(forGood: false));

    public ValueTask DisposeAsync() => new(Task.Run(() => StopAsync(forGood: true)));

    /// <summary>Writes the server's file again if somebody has taken it away.</summary>
    public void Restore()
    {
        if (_store is not { } store) return;
        lock (store) store.Restore();
    }

    async Task<Uri> StartAsync(CancellationToken cancellation)
    {
        await _gate.WaitAsync(cancellation);
        try
        {
            ObjectDisposedException.ThrowIf(_closed, this);
            if (_app is { } old)
            {
                if (!old.Lifetime.ApplicationStopping.IsCancellationRequested) return _address!;
                await CloseAsync(old);
            }

            var (routes, payPage, rooms) = Services(_store = new ServerStore(settings.DataFile));
            try
            {
                _app = await WebHost.StartAsync(settings.Port, routes, payPage, rooms, _journal);
            }
            catch (IOException e) when (e.InnerException is AddressInUseException)
            {
                _app = await WebHost.StartAsync(port: 0, routes, payPage, rooms, _journal);
            }

            return _address = new Uri($"http://{IPAddress.Loopback}:{WebHost.PortOf(_app)}");
        }
        finally
        {
            _gate.Release();
        }
    }

    async Task StopAsync(bool forGood)
    {
        await _gate.WaitAsync();
        try
        {
            _closed |= forGood;
            if (_app is { } app) await CloseAsync(app);
        }
        finally
        {
            _gate.Release();
        }
    }

    async Task CloseAsync(WebApplication app)
    {
        _app = null;
        await app.StopAsync();
        await app.DisposeAsync();
        Restore();
    }

    /// <summary>All that answers. Whoever has no need of a connection may ask the routes themselves.</summary>
    internal (RpcRoutes Routes, PayPage PayPage, RoomHost Rooms) Services(ServerStore store)
    {
        var sessions = new Sessions(store, settings.Clock);
        var routes = new RpcRoutes(store, sessions);
        var tables = new GameTables(settings.ContentFolder);
        var post = new Post(settings.Clock);
        var orders = new Orders(store, tables, settings.Clock);
        var cards = new Cards(store, orders, post, settings.Clock);
        var harbour = new Harbour(store);
        var boards = new Boards(store, new Rivals(tables), harbour, cards);
        var prizes = new Prizes(store, boards, harbour, tables, post, settings.Clock);
        var accounts = new AccountService(store, sessions, post, _journal, settings.Clock);
        accounts.Map(routes);
        new TokenService(sessions).Map(routes);
        new AppService(prizes, settings.Clock).Map(routes);
        new StorageService(store, _journal, settings.Clock).Map(routes);
        new LeagueService(store, tables, boards, prizes, harbour, settings.Clock).Map(routes);
        new MailboxService(store, prizes, settings.Clock).Map(routes);
        new PlayerService(store, accounts).Map(routes);
        new NoticeService(settings.NoticeFile).Map(routes);
        new ActivityService(store, orders, post, settings.Clock).Map(routes);
        cards.Map(routes, settings.IsDeveloper);
        new Tailor(store, orders, post).Map(routes);
        new GiftCodes(store, post, orders, settings.Clock).Map(routes);
        new OrderService(orders, order => new Uri(_address!, $"{PayPage.Path}/{order.Id}"), _journal, settings.IsDeveloper).Map(routes);
        return (routes, new PayPage(store, orders, new GameTexts(settings.ContentFolder)), new RoomHost(store, sessions, boards, cards, settings));
    }
}
