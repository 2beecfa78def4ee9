using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Server;

namespace Quellor.Game.Social.Rooms;

/// <summary>Brings the player into a room, however often that takes. Nobody is bothered with it: the game goes on without.</summary>
/// <param name="path">Of the room, after the server's address.</param>
sealed class RoomKeeper(ServerClient server, RoomConnection room, string path, Func<Task> join, string category)
{
    const double SecondsBetween = 5;

    Task _entering = Task.CompletedTask;

    /// <summary>Whoever asks while the player is on the way in waits for the same door.</summary>
    public Task EnterAsync(CancellationToken token)
    {
        if (_entering.IsCompleted) _entering = TryAsync(token);
        return _entering;
    }

    /// <summary>The connection is there again, but the room has forgotten who this is. Where that fails too, everything starts over.</summary>
    /// <returns>False when it had to start over.</returns>
    public async Task<bool> TryRejoinAsync(CancellationToken token)
    {
        try
        {
            await join();
            return true;
        }
        catch (Exception failure)
        {
            Log.Warning(category, failure.Message);
            if (!token.IsCancellationRequested) await EnterAsync(token);
            return false;
        }
    }

    async Task TryAsync(CancellationToken token)
    {
        while (!await TryOnceAsync(token)) await Frame.DelayUnscaled(SecondsBetween, token);
    }

    async Task<bool> TryOnceAsync(CancellationToken token)
    {
        Log.Info(category, "Connecting to the server...");
        try
        {
            await server.GetRoomTokenAsync(); // also finds a server that was started again elsewhere
            await room.ConnectAsync(() => server.RoomUrl + path);
            // Whoever has left meanwhile had no connection yet that could be ended.
            if (token.IsCancellationRequested) await room.DisconnectAsync();
            else await join();
            return true;
        }
        catch (Exception failure)
        {
            Log.Warning(category, $"No connection to the server: {failure.Message}");
            return false;
        }
    }
}
