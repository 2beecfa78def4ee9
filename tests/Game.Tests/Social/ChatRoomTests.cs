/*
 * Lets test devices talk in a chat room on a real server and checks what is heard, what is refused
 * and how they find their way back. Ear joins the parts of one angler: it listens for the
 * ChatClient, and the RoomKeeper brings that client in and calls JoinAsync. Lost connections come
 * back as events, which Ear answers by joining or entering again and counting it in Returns. The
 * tests run in the FrameLoop and wait frame by frame until something was heard or somebody has
 * returned.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Quellor.Engine.Loop;
using Quellor.Game.Social.Rooms;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Social;

/// <summary>Real anglers in the real room.</summary>
public sealed class ChatRoomTests
{
    [Fact]
    public void Anglers_hear_each_other_and_learn_nobodys_account() => FrameLoop.Run(async () =>
    {
        await using var harbour = new TestDevice();
        // Shares the first device's host, so both anglers sit in one room.
        await using var visitor = new TestDevice(harbour: harbour.Host);
        var (ann, bo) = (await Ear.JoinAsync(harbour, "Ann"), await Ear.JoinAsync(visitor, "Bo"));

        await ann.SayAsync("  <b>Hello</b>\u202E,\n\tcat\0.  ");
        var (own, heard) = (await ann.HearAsync("Ann"), await bo.HearAsync("Ann"));

        // The outer spaces, the direction mark and the null character are gone, and the line break
        // with its tab has become one space. The tags stay as plain text.
        Assert.Equal("<b>Hello</b>, cat.", heard.Message);
        // Both hear the same message by its id, but only Ann's own copy carries her account id.
        // HearAsync finding it under "Ann" shows that the room ignored the name SayAsync sent
        // along.
        Assert.Equal((own.Id, harbour.Account.VeskoId), (heard.Id, own.VeskoId));
        Assert.NotEqual(harbour.Account.VeskoId, heard.VeskoId);
        await ann.LeaveAsync();
        await bo.LeaveAsync();
    });

    [Fact]
    public void Who_leaves_on_the_way_in_leaves_no_connection_behind() => FrameLoop.Run(async () =>
    {
        await using var harbour = new TestDevice();
        var ann = await Ear.ComeAsync(harbour, "Ann");
        // Not awaited yet, so that leaving falls into the middle of entering.
        var way = ann.EnterAsync();
        await ann.LeaveAsync();
        // Entering has to end without an exception though it was called off; the failing message
        // afterwards shows that no connection stayed open.
        await way;
        await Assert.ThrowsAsync<InvalidOperationException>(() => ann.SayAsync("Still here"));
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_room_bears_shouting_and_goes_on(bool comesAnew) => FrameLoop.Run(async () =>
    {
        await using var harbour = new TestDevice();
        await using var visitor = new TestDevice(harbour: harbour.Host);
        var (ann, bo) = (await Ear.JoinAsync(harbour, "Ann"), await Ear.JoinAsync(visitor, "Bo"));

        for (var i = 0; i < 40; i++)
        {
            // Joining again before each line must not win the right to shout more.
            if (comesAnew) await ann.JoinAsync();
            await ann.SayAsync($"spam {i}");
        }
        // 1 << 20 is 1,048,576 letters, far more than the room takes. ThrowsAny accepts whatever
        // kind of exception the sending ends with.
        await Assert.ThrowsAnyAsync<Exception>(() => ann.SayAsync(new string('a', 1 << 20)));
        await bo.SayAsync("Quiet at last");
        // Waits until Bo's own line has come round, so that the lines sent before it had their
        // chance to arrive before they are counted.
        await bo.HearAsync("Bo");

        // Of 40 lines at least one and at most ten get through, so the limit neither silences Ann
        // nor lets the flood pass.
        Assert.InRange(bo.Heard.Count(line => line.Nickname == "Ann"), 1, 10);
        await ann.LeaveAsync();
        await bo.LeaveAsync();
    });

    [Fact]
    public void Who_was_there_is_there_again_when_the_server_comes_back() => FrameLoop.Run(async () =>
    {
        // A port chosen beforehand lets the server come back at the address Ann already knows.
        await using var harbour = new TestDevice(port: FreePort());
        var ann = await Ear.JoinAsync(harbour, "Ann");
        await harbour.Host.StopAsync();
        await Frame.Until(() => ann.Returns > 0);
        await ann.SayAsync("Still here");
        await ann.HearAsync("Ann");
        await ann.LeaveAsync();
    });

    [Fact]
    public void A_room_that_comes_back_at_another_door_is_found_soon() => FrameLoop.Run(async () =>
    {
        var port = FreePort();
        await using var harbour = new TestDevice(port: port);
        var ann = await Ear.JoinAsync(harbour, "Ann");
        await harbour.Host.StopAsync();
        // Somebody else, who never answers, lives there now.
        using var stranger = new TcpListener(IPAddress.Loopback, port);
        stranger.Start();
        var start = Stopwatch.GetTimestamp();
        // Gives up after 15 seconds, so that a failure shows in the next line instead of a test
        // that never ends.
        await Frame.Until(() => ann.Returns > 0 || Stopwatch.GetElapsedTime(start).TotalSeconds > 15);
        Assert.Equal(1, ann.Returns);
        // Nobody has knocked at the old port: Ann must have asked for the new address instead of
        // trying the one she knew.
        Assert.False(stranger.Pending());
        await ann.SayAsync("Still here");
        await ann.HearAsync("Ann");
        await ann.LeaveAsync();
    });

    static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        // Port 0 lets the system choose a free one, which is known only after Start. Leaving the
        // method closes the listener and frees the port for the server.
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    /// <summary>An angler at the radio.</summary>
    sealed class Ear(TestDevice device) : IChatClient
    {
        readonly CancellationTokenSource _end = new();
        /// <summary>
        /// Empty until ComeAsync fills it, since the client needs the Ear as its listener and so
        /// can't be made before it.
        /// </summary>
        ChatClient _client = null!;
        RoomKeeper _keeper = null!;

        public List<MessageResponse> Heard { get; } = [];
        public int Returns { get; private set; }

        public static async Task<Ear> JoinAsync(TestDevice device, string name)
        {
            var ear = await ComeAsync(device, name);
            await ear.EnterAsync();
            return ear;
        }

        /// <summary>As far as the door.</summary>
        public static async Task<Ear> ComeAsync(TestDevice device, string name)
        {
            await device.EnterAsync(name);
            var ear = new Ear(device);
            ear._client = new(ear, device.Client.GetRoomTokenAsync);
            // Built last, because it needs the finished client. It gets JoinAsync to call once the
            // connection stands.
            ear._keeper = new(device.Client, ear._client, ChatClient.Path, ear.JoinAsync, name);
            return ear;
        }

        public Task EnterAsync() => _keeper.EnterAsync(_end.Token);

        /// <summary>Names and ids in it are somebody else's: the room must not believe them.</summary>
        public Task SayAsync(string words) => _client.SendMessageAsync(new() { Nickname = "Somebody Else", VeskoId = "0", VIP = 2, Message = words });

        public async Task<MessageResponse> HearAsync(string speaker)
        {
            // Searches everything heard so far, so a line that came before the call counts too,
            // and the first one of that speaker is returned.
            await Frame.Until(() => Heard.Exists(line => line.Nickname == speaker));
            return Heard.First(line => line.Nickname == speaker);
        }

        public Task LeaveAsync()
        {
            // Cancelled before the connection is closed: should OnClosed follow, its EnterAsync
            // gets a token that has already ended and doesn't bring the angler back.
            _end.Cancel();
            return _client.DisconnectAsync();
        }

        public void OnMessageReceived(MessageResponse message) => Heard.Add(message);

        /// <summary>
        /// The connection itself has recovered, so joining the room again is enough.
        /// </summary>
        public void OnReconnected() => ReturnAsync(JoinAsync()).Forget();

        /// <summary>
        /// Here the connection is gone for good, so the keeper has to go the whole way again.
        /// </summary>
        public void OnClosed() => ReturnAsync(EnterAsync()).Forget();

        public void OnConnected() { }

        public void OnReconnecting() { }

        public void OnJoin(string nickname) { }

        public void OnLeave(string nickname) { }

        public Task JoinAsync() => _client.JoinAsync(device.Account.VeskoId, device.Account.Nickname, "");

        async Task ReturnAsync(Task way)
        {
            // Counts only a way that was finished; if it fails, Returns stays and the waiting test
            // notices.
            await way;
            Returns++;
        }
    }
}
