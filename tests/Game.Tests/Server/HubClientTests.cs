/*
 * Tests ChatHubClient over an in-memory stream, with no server. Line plays the far end: the
 * client's frames are read with TakeAsync, and Say sends frames back. A frame is a call number, a
 * method id and a body; number 0 marks a broadcast or a call that wants no answer, and other
 * numbers tie an answer to its call. Broadcasts reach the test through IChatHubReceiver and are
 * gathered in _heard.
 */
using System.Threading.Channels;
using Grpc.Core;
using Quellor.Game.Server.Hubs;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Tests.Server;

public sealed class HubClientTests : IChatHubReceiver
{
    // FNV-1a of the names, from outside.
    const int JoinAsync = unchecked((int)0xD4492763), SendMessageAsync = unchecked((int)0xDC22EED2), OnMessageReceived = unchecked((int)0xF0DB4BE8), OnLeave = unchecked((int)0x1FBBEEEF);

    readonly Line _line = new();
    readonly List<string?> _heard = [];

    [Fact]
    public async Task A_call_ends_with_its_own_answer_and_broadcasts_are_heard_meanwhile()
    {
        await using var hub = new ChatHubClient(_line, this);
        // Neither call is awaited yet, so both are open at once and their frames can be taken in
        // the order they were sent.
        var joining = hub.JoinAsync(new() { GroupName = "quay", Nickname = "Ann", VeskoId = "1" });
        var talking = hub.SendMessageAsync("1", "Ann", "Fog");
        var (join, talk) = (await _line.TakeAsync(), await _line.TakeAsync());
        Assert.Equal(("IChatHub/Connect", JoinAsync, SendMessageAsync), (_line.Path, join.Method, talk.Method));
        Assert.Equal(("quay", ("1", "Ann", "Fog")), (WireSerializer.Deserialize<JoinRequest>(join.Body).GroupName, WireSerializer.Deserialize<(string, string, string)>(talk.Body)));

        _line.Say(0, OnMessageReceived, WireSerializer.Serialize(new MessageResponse { Message = "Land!" }));
        _line.Say(0, OnMessageReceived, [0xC0]); // no message at all
        _line.Say(0, 4711, [0xC0]);
        // It carries the join's number but another method's id, so it must not end the join.
        // Frames are read in order, so once talking has ended this one has been dealt with, and
        // the check that joining is still open means something.
        _line.Say(join.Call, SendMessageAsync, [0xC0]); // somebody else's answer
        _line.Say(talk.Call, SendMessageAsync, [0xC0]);
        await talking;
        Assert.False(joining.IsCompleted);
        _line.Say(0, OnLeave, WireSerializer.Serialize("Bo"));
        _line.Say(join.Call, JoinAsync, [0xC0]);
        await joining;
        // The broadcast without a message and the one with an unknown method left no entry and
        // didn't stop the reading.
        Assert.Equal(["Land!", "Bo left"], _heard);
    }

    [Fact]
    public async Task Who_does_not_wait_has_no_say_over_the_connection()
    {
        await using var hub = new ChatHubClient(_line, this);
        var posting = (ChatHubClient)hub.FireAndForget();
        await posting.LeaveAsync();
        // LeaveAsync has already ended although nobody answered, and the 0 tells the hub that no
        // answer is wanted.
        Assert.Equal(0, (await _line.TakeAsync()).Call);
        Assert.Throws<NotSupportedException>(() => posting.FireAndForget());
        await Assert.ThrowsAsync<NotSupportedException>(async () => await posting.WaitForDisconnect());
        await Assert.ThrowsAsync<NotSupportedException>(async () => await posting.DisposeAsync());

        // A call still waiting when the stream ends has to fail with an RpcException instead of
        // waiting for ever.
        var waiting = hub.LeaveAsync();
        _line.HangUp();
        await hub.WaitForDisconnect();
        await Assert.ThrowsAsync<RpcException>(() => waiting);
    }

    void IChatHubReceiver.OnJoin(string name) => _heard.Add($"{name} joined");

    void IChatHubReceiver.OnLeave(string name) => _heard.Add($"{name} left");

    void IChatHubReceiver.OnMessageReceived(MessageResponse message) => _heard.Add(message.Message);

    /// <summary>The hub's end of the stream.</summary>
    sealed class Line : CallInvoker, IClientStreamWriter<byte[]>, IAsyncStreamReader<byte[]>
    {
        /// <summary>
        /// _there carries frames from the client to the test, _back from the test to the client.
        /// Both are unbounded, so writing never waits for a reader.
        /// </summary>
        readonly Channel<byte[]> _there = Channel.CreateUnbounded<byte[]>(), _back = Channel.CreateUnbounded<byte[]>();

        public string Path { get; private set; } = "";
        public byte[] Current { get; private set; } = [];
        public WriteOptions? WriteOptions { get; set; }

        /// <summary>
        /// Waits until the client has sent something, so a frame that never comes hangs the test
        /// instead of failing it.
        /// </summary>
        public async Task<(int Call, int Method, byte[] Body)> TakeAsync() => WireSerializer.Deserialize<(int, int, byte[])>(await _there.Reader.ReadAsync());

        public void Say(int call, int method, byte[] body) => _back.Writer.TryWrite(WireSerializer.Serialize((call, method, body)));

        /// <summary>
        /// Runs both from a test and when the call is disposed. TryComplete allows the second time,
        /// where Complete would throw.
        /// </summary>
        public void HangUp() => _back.Writer.TryComplete();

        public Task WriteAsync(byte[] message) => _there.Writer.WriteAsync(message).AsTask();

        public Task CompleteAsync() => Task.CompletedTask;

        public async Task<bool> MoveNext(CancellationToken cancellation)
        {
            // Turns false only when _back is completed and empty, so frames said before HangUp are
            // still delivered.
            if (!await _back.Reader.WaitToReadAsync(cancellation)) return false;
            Current = await _back.Reader.ReadAsync(cancellation);
            return true;
        }

        /// <summary>
        /// The casts go by way of object because the compiler knows no conversion to the open type
        /// parameters. They succeed only when requests and responses are both byte[].
        /// </summary>
        public override AsyncDuplexStreamingCall<TRequest, TResponse> AsyncDuplexStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string? host, CallOptions options)
        {
            Path = $"{method.ServiceName}/{method.Name}";
            return new((IClientStreamWriter<TRequest>)(object)this, (IAsyncStreamReader<TResponse>)(object)this, Task.FromResult(new Metadata()), () => Status.DefaultSuccess, () => [], HangUp);
        }

        /// <summary>
        /// This and the other kinds of call throw, so a client that opened anything but a duplex
        /// stream would fail at once.
        /// </summary>
        public override AsyncClientStreamingCall<TRequest, TResponse> AsyncClientStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string? host, CallOptions options) => throw new NotSupportedException();

        public override AsyncServerStreamingCall<TResponse> AsyncServerStreamingCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request) => throw new NotSupportedException();

        public override AsyncUnaryCall<TResponse> AsyncUnaryCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request) => throw new NotSupportedException();

        public override TResponse BlockingUnaryCall<TRequest, TResponse>(Method<TRequest, TResponse> method, string? host, CallOptions options, TRequest request) => throw new NotSupportedException();
    }
}
