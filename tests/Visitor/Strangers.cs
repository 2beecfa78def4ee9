/*
 * Puts load on the server at a loopback port in three separate ways: idle connections, many
 * accounts storing bytes, and a chat client that rejoins before each line. The last two get an
 * access token from SignUpAsync over a channel of their own, and a refused call reaches them as
 * null through TryAsync. Only the idle sockets outlive their method, so Dispose must come after
 * whatever is to be tried while they are held.
 */
using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;
using Quellor.Game.Server;
using Quellor.Game.Server.Clients;
using Quellor.Game.Server.Filters;
using Quellor.Game.Social.Rooms;
using Quellor.Wire;

namespace Quellor.Visitor;

/// <summary>Other programs at the game's server, with bad manners.</summary>
sealed class Strangers(int port) : IDisposable
{
    readonly Uri _server = new($"http://{IPAddress.Loopback}:{port}");
    readonly List<Socket> _silent = [];

    /// <summary>Connect and never say a word. Returns how many got through the door.</summary>
    public async Task<int> CrowdInAsync(int count)
    {
        var connected = 0;
        for (var i = 0; i < count; i++)
        {
            var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            // Listed before it connects, so Dispose also closes a socket whose attempt failed or
            // timed out.
            _silent.Add(socket);
            try
            {
                await socket.ConnectAsync(IPAddress.Loopback, port).WaitAsync(TimeSpan.FromSeconds(2));
                connected++;
            }
            catch (Exception error) when (error is SocketException or TimeoutException)
            {
                // As good as gone.
            }
        }
        return connected;
    }

    /// <summary>Each signs up, and keeps as much as it is allowed to. Returns the accounts, and the bytes that were taken.</summary>
    public async Task<(int Accounts, long Bytes)> FillUpAsync(int accounts, int records, int size)
    {
        using var channel = new RpcChannel(_ => Task.FromResult(_server));
        var (made, taken) = (0, 0L);
        for (var i = 0; i < accounts; i++)
        {
            // An account without a token is skipped and not counted, and the loop goes on to the
            // next.
            if (await SignUpAsync(channel) is not { } token) continue;
            made++;
            var storage = new StorageServiceClient(new RpcPipe(channel, new Bearer(token)));
            // Only an Ok answer adds to the sum: two accounts with three records of 1000 bytes
            // reach 6000 at most. A refused call gives null, which doesn't match the pattern.
            for (var record = 0; record < records; record++)
                if (await TryAsync(() => storage.CreateStorageAsync(new() { Name = $"{record}", Bytes = new byte[size] })) is { StatusCode: ServiceStatusCode.Ok }) taken += size;
        }
        return (made, taken);
    }

    /// <summary>Joins anew before each line. Returns how many of them were heard.</summary>
    public async Task<int> ShoutAsync(int lines)
    {
        using var channel = new RpcChannel(_ => Task.FromResult(_server));
        if (await SignUpAsync(channel) is not { } token) return 0;
        // The null naming policy keeps property names as they are declared, where SignalR's JSON
        // would otherwise use camel case.
        await using var radio = new HubConnectionBuilder()
            .WithUrl(new Uri(_server, ChatClient.Path), options => options.AccessTokenProvider = () => Task.FromResult<string?>(token))
            .AddJsonProtocol(options => options.PayloadSerializerOptions.PropertyNamingPolicy = null).Build();
        var heard = 0;
        // Registered before the start, so no line can arrive without a listener. The prefix keeps
        // other messages out of the count.
        radio.On<MessageResponse>("OnMessageReceived", line => heard += line.Message?.StartsWith("BUY", StringComparison.Ordinal) == true ? 1 : 0);
        await radio.StartAsync();
        for (var i = 0; i < lines; i++)
        {
            await radio.InvokeAsync("JoinAsync", new JoinRequest());
            await radio.InvokeAsync("SendMessageAsync", new MessageRequest { Message = $"BUY {i}" });
        }
        return heard;
    }

    public void Dispose() => _silent.ForEach(socket => socket.Dispose());

    static async Task<string?> SignUpAsync(RpcChannel channel)
    {
        var accounts = new AccountServiceClient(new RpcPipe(channel));
        var made = await TryAsync(() => accounts.SignUpWithGuestAsync(new() { Nickname = "Nobody" }));
        // Signing up yields only an id; signing in with it yields the token. Null if either call
        // is refused.
        return made?.VeskoId is { } id ? (await TryAsync(() => accounts.SignInWithGuestAsync(new() { VeskoId = id })))?.AccessToken : null;
    }

    /// <summary>
    /// Only an RpcException becomes null; other errors reach the caller. The class constraint lets
    /// null stand for the refusal.
    /// </summary>
    static async Task<T?> TryAsync<T>(Func<Task<T>> call) where T : class
    {
        try
        {
            return await call();
        }
        catch (Grpc.Core.RpcException)
        {
            return null;
        }
    }

    sealed class Bearer(string token) : IClientFilter
    {
        public Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
        {
            // The header must be there before next runs, as that passes the call on.
            call.Headers.Add("authorization", $"Bearer {token}");
            return next(call);
        }
    }
}
