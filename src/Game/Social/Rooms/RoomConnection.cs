using System.Net.WebSockets;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Wire;

namespace Quellor.Game.Social.Rooms;

/// <summary>
/// A connection to one of the server's rooms. It comes back by itself after 0, 2, 10 and 30 seconds, and closes when all of that fails.
/// A room that has moved meanwhile closes at once. What it hears on other threads is handed over to the game's, in order.
/// </summary>
/// <param name="getToken">Asked for before each attempt: the one before may have expired.</param>
public abstract class RoomConnection(string category, IRoomListener listener, Func<Task<string>> getToken)
{
    readonly GameLoop _loop = GameLoop.Current;
    HubConnection? _connection;

    /// <summary>Takes the place of a connection from before.</summary>
    /// <param name="findUrl">Where the room is now; called on any thread.</param>
    public async Task ConnectAsync(Func<string> findUrl)
    {
        await DisconnectAsync();
        // Its libraries are large: loading them must not hold up a frame.
        var connection = await Task.Run(() => Make(findUrl));
        _connection = connection;
        await Task.Run(() => connection.StartAsync());
        if (connection == _connection) listener.OnConnected();
    }

    public async Task DisconnectAsync()
    {
        if (_connection is not { } connection) return;
        _connection = null;
        await connection.DisposeAsync();
    }

    protected abstract void Listen(HubConnection connection);

    /// <summary>Ends once the server has done it; fails without a connection.</summary>
    protected Task CallAsync(string method, object? argument) =>
        _connection?.InvokeCoreAsync(method, argument is null ? [] : [argument]) ?? throw new InvalidOperationException($"{category} isn't connected");

    protected void Post(Action work) => _loop.Post(work);

    HubConnection Make(Func<string> findUrl)
    {
        var url = findUrl();
        var connection = new HubConnectionBuilder()
            .WithUrl(url, options =>
            {
                options.AccessTokenProvider = () => GetTokenAsync(HasMoved);
                options.HttpMessageHandlerFactory = _ => OwnSockets.CreateHandler();
                options.WebSocketFactory = async (context, cancellation) =>
                {
                    var socket = new ClientWebSocket();
                    socket.Options.SetRequestHeader("Authorization", $"Bearer {await GetTokenAsync(HasMoved)}");
                    await socket.ConnectAsync(context.Uri, OwnSockets.ForWebSockets, cancellation);
                    return socket;
                };
            })
            .AddJsonProtocol(options => options.PayloadSerializerOptions.PropertyNamingPolicy = null)
            .WithAutomaticReconnect(new ReturnPlan(HasMoved))
            .Build();
        connection.Reconnecting += error => Tell(connection, $"OnReconnecting {error?.Message}", listener.OnReconnecting);
        connection.Reconnected += _ => Tell(connection, "OnReconnected", listener.OnReconnected);
        connection.Closed += error =>
        {
            if (error is not null) Log.Error(category, error.Message);
            return Tell(connection, "OnClose", listener.OnClosed);
        };
        Listen(connection);
        return connection;

        bool HasMoved() => findUrl() != url;
    }

    Task Tell(HubConnection connection, string line, Action work)
    {
        Post(() =>
        {
            Log.Debug(category, line);
            if (connection == _connection) work();
        });
        return Task.CompletedTask;
    }

    Task<string?> GetTokenAsync(Func<bool> hasMoved)
    {
        var answer = new TaskCompletionSource<string?>(TaskCreationOptions.RunContinuationsAsynchronously);
        Post(() => AnswerAsync().Forget());
        return answer.Task;

        async Task AnswerAsync()
        {
            try
            {
                var token = await getToken();
                // Whoever lives at the old address now must not get to see it.
                if (hasMoved()) throw new IOException("the room has moved");
                answer.TrySetResult(token);
            }
            catch (Exception failure)
            {
                answer.TrySetException(failure);
            }
        }
    }
}
