/*
 * Sets callers that aren't the game against the server and checks that the game keeps its place.
 * The first test opens real sockets; the others call route handlers directly through Ask, which
 * says itself whether the caller is a stranger. Those work on a ServerStore of their own, so they
 * can count its accounts or measure its data file.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.LocalServer.Tests.Hosting;

/// <summary>Other programs on the player's machine may do their worst: they only hurt themselves.</summary>
public sealed class StrangersTests : IDisposable
{
    /// <summary>
    /// Has to exceed Guests.Places, or the loop that waits for closed connections would have
    /// nothing to wait for.
    /// </summary>
    const int Many = 400;

    readonly string _folder = Directory.CreateTempSubdirectory("quellor-").FullName;
    readonly List<string> _warnings = [];

    LocalServerSettings Settings => new(Path.Combine(_folder, "server.json")) { Port = 0, Warn = _warnings.Add };

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Silent_connections_take_few_places_and_none_of_the_games()
    {
        await using var server = new LocalGameServer(Settings);
        var address = await server.EnsureRunningAsync();
        using var game = new ClientWebSocket();
        var door = new UriBuilder(address) { Scheme = "ws", Path = "/rpc" }.Uri;
        await game.ConnectAsync(door, OwnSockets.ForWebSockets, default);

        var crowd = new List<TcpClient>();
        for (var i = 0; i < Many; i++)
        {
            crowd.Add(new TcpClient());
            await crowd[^1].ConnectAsync(IPAddress.Loopback, address.Port);
        }
        // Who asks for something isn't sent away for those who don't, and the next one finds room, too.
        using var second = new ClientWebSocket();
        await second.ConnectAsync(door, default);
        // ToList starts one read for each client and keeps the tasks. A bare query would start new
        // reads on the same streams with each pass of the loop below.
        var ends = crowd.Select(EndOf).ToList();

        for (var i = 0; i < Many - Guests.Places; i++)
        {
            var end = await Task.WhenAny(ends).WaitAsync(TimeSpan.FromSeconds(20));
            // WhenAny doesn't throw when the task it found has failed; awaiting that task brings
            // its failed assertion to light.
            await end;
            ends.Remove(end);
        }
        Assert.Equal(WebSocketState.Open, game.State);
        // Hundreds of connections were turned away, but the player's log gets one line, not
        // hundreds.
        Assert.Single(_warnings);
        crowd.ForEach(client => client.Dispose());
    }

    [Fact]
    public void Sign_ups_of_strangers_have_an_end_and_the_game_has_none()
    {
        var store = new ServerStore(Settings.DataFile);
        var routes = new LocalGameServer(Settings).Services(store).Routes;
        var player = SignUp("Mara", isStranger: false);
        for (var i = 0; i < Many; i++) Assert.NotNull(SignUp($"Nobody {i}").VeskoId);

        // All 401 sign-ups were answered with an id, yet at most 50 accounts remain, so accounts
        // of strangers must have given way to later ones.
        Assert.InRange(store.Data.Accounts.Count, 2, 50);
        Assert.NotNull(SignUp("Second Mara", isStranger: false).VeskoId);
        Assert.Contains(store.Data.Accounts, account => account.VeskoId == player.VeskoId);

        // Those who play keep their places.
        foreach (var account in store.Data.Accounts) account.Scores[1] = new Score();
        // With a score on each account none may be given up any more, so the stranger is refused,
        // while the game's own player still gets in on the next line.
        Assert.Equal(RpcStatus.ResourceExhausted, Assert.Throws<RpcFailure>(() => SignUp("Latecomer")).Status);
        Assert.NotNull(SignUp("Third Mara", isStranger: false).VeskoId);

        SignUpResponse SignUp(string name, bool isStranger = true) =>
            Ask<SignUpWithGuestRequest, SignUpResponse>(routes, "/IAccountService/SignUpWithGuestAsync", new() { Nickname = name }, null, isStranger);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_games_own_player_keeps_large_records(bool isStranger)
    {
        var store = new ServerStore(Settings.DataFile);
        var routes = new LocalGameServer(Settings).Services(store).Routes;
        // Signing up and signing in use the same isStranger as the uploads, so the whole life of
        // the account belongs to one kind of caller.
        var id = Ask<SignUpWithGuestRequest, SignUpResponse>(routes, "/IAccountService/SignUpWithGuestAsync", new() { Nickname = "Mara" }, null, isStranger).VeskoId;
        var token = Ask<SignInWithGuestRequest, SignInResponse>(routes, "/IAccountService/SignInWithGuestAsync", new() { VeskoId = id }, null, isStranger).AccessToken;

        var answers = Enumerable.Range(0, 4).Select(i => Ask<StorageDto, StorageCreateResponse>(routes, "/IStorageService/CreateStorageAsync",
            new() { Name = $"{i}", Bytes = new byte[200_000] }, $"Bearer {token}", isStranger).StatusCode).ToArray();

        // A stranger gets one of the four records of 200,000 bytes accepted, the game's own player
        // gets them all.
        Assert.Equal(isStranger ? 1 : 4, answers.Count(code => code == ServiceStatusCode.Ok));
        // The lower bound shows that the accepted record has reached the disk. The upper one
        // leaves a stranger no room for a second record with anything around it.
        Assert.InRange(new FileInfo(Settings.DataFile).Length, 200_000, isStranger ? 400_000 : 2_000_000);
    }

    /// <summary>
    /// Goes the way of a real call without a socket: the request is turned into bytes, the handler
    /// found by its path, and the answer read back from bytes.
    /// </summary>
    static TResponse Ask<TRequest, TResponse>(RpcRoutes routes, string path, TRequest request, string? authorization, bool isStranger) =>
        WireSerializer.Deserialize<TResponse>(routes.Find(path).Handler(WireSerializer.Serialize(request), authorization, isStranger))!;

    /// <summary>Closed politely or not.</summary>
    static async Task EndOf(TcpClient client)
    {
        try
        {
            // Reading 0 bytes means that the server has closed the connection; a byte received
            // would fail the test. A reset shows as an IOException and counts as closed, too.
            Assert.Equal(0, await client.GetStream().ReadAsync(new byte[1]));
        }
        catch (IOException)
        {
        }
    }
}
