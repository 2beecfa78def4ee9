using Microsoft.AspNetCore.Connections;
using Quellor.Wire;

namespace Quellor.LocalServer.Hosting;

/// <summary>One connection.</summary>
/// <param name="isOwn">Made by the game in whose process the server runs.</param>
sealed class Guest(ConnectionContext connection, bool isOwn)
{
    readonly SemaphoreSlim _turn = new(1);

    public ConnectionContext Connection => connection;
    public bool IsOwn => isOwn;

    /// <summary>Has asked for something.</summary>
    public bool HasSpoken { get; set; }

    /// <summary>One call after the other, so that nobody can pile up large ones.</summary>
    public async Task InTurnAsync(Func<Task> call, CancellationToken cancellation)
    {
        await _turn.WaitAsync(cancellation);
        try
        {
            await call();
        }
        finally
        {
            _turn.Release();
        }
    }
}

/// <summary>
/// The server's door. The game itself always gets in. All others share so many places, far fewer than the files a process may open;
/// when they are taken, whoever has sat there for longest makes room, the silent ones first.
/// </summary>
sealed class Guests(Journal journal)
{
    public const int Places = 64;

    readonly List<Guest> _strangers = [];

    public async Task ReceiveAsync(ConnectionContext connection, ConnectionDelegate next)
    {
        var guest = new Guest(connection, OwnSockets.Has(connection.RemoteEndPoint));
        connection.Features.Set(guest);
        if (!guest.IsOwn) Seat(guest);
        try
        {
            await next(connection);
        }
        finally
        {
            if (!guest.IsOwn) Leave(guest);
        }
    }

    void Seat(Guest guest)
    {
        Guest? leaving = null;
        lock (_strangers)
        {
            if (_strangers.Count >= Places)
            {
                leaving = _strangers.Find(other => !other.HasSpoken) ?? _strangers[0];
                _strangers.Remove(leaving);
            }
            _strangers.Add(guest);
        }
        if (leaving is null) return;
        journal.Warn($"More than {Places} connections from other programs: the oldest are closed");
        leaving.Connection.Abort();
    }

    void Leave(Guest guest)
    {
        lock (_strangers) _strangers.Remove(guest);
    }
}
