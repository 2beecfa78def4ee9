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
        catch (Exception failure) when (!token.IsCancellationRequested)
        {
            Log.Warning(category, failure.Message);
            await EnterAsync(token);
            return false;
        }
    }

    async Task TryAsync(CancellationToken token)
    {
        while (!token.IsCancellationRequested)
        {
            Log.Info(category, "Connecting to the server...");
            try
            {
                await server.GetRoomTokenAsync(); // also finds a server that was started again elsewhere
                await room.ConnectAsync(() => server.RoomUrl + path);
                await join();
                Log.Info(category, "Connection is established.");
                return;
            }
            catch (Exception failure) when (!token.IsCancellationRequested)
            {
                Log.Warning(category, failure.Message);
                Log.Info(category, "Failed to connect to the server. Retry after 5 seconds...");
            }
            await Frame.DelayUnscaled(SecondsBetween, token);
        }
    }
}
