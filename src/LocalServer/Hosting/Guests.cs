using Microsoft.AspNetCore.Connections;
using Quellor.Wire;

namespace Quellor.LocalServer.Hosting;

/// <summary>One connection.</summary>
/// <param name="isOwn">Made by the game in whose process the server runs.</param>
sealed class Guest(ConnectionContext connection, bool isOwn)
{
    public ConnectionContext Connection => connection;
    public bool IsOwn => isOwn;

    /// <summary>Has asked for something.</summary>
    public bool HasSpoken { get; set; }

    /// <summary>For the calls of one stranger, so that nobody can pile up large ones.</summary>
    public OneByOne Calls { get; } = new();
}

/// <summary>
/// The server's door. The game itself always gets in. All others share so many places, far fewer than the files a process may open;
/// when they are taken, whoever has sat there for longest makes room, the silent ones first.
/// </summary>
sealed class Guests(Journal journal)
{
    public const int Places = 64;

    readonly List<Guest> _strangers = [];
    readonly OneByOne _listening = new();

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

    /// <summary>
    /// Somebody asks for something. Strangers are heard one after the other, a moment apart: what they ask for may stay in memory for a
    /// while, and thousands a second would fill it.
    /// </summary>
    public async Task ListenAsync(Guest guest, CancellationToken cancellation)
    {
        guest.HasSpoken = true;
        if (!guest.IsOwn) await _listening.RunAsync(() => Task.Delay(2, cancellation), cancellation);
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
