/*
 * Client of the chat hub: its methods send messages through HubConnection, and broadcasts coming
 * back reach the receiver through Tell. Normally a call ends with the hub's answer; on the view
 * from FireAndForget it ends once sent.
 */
using Grpc.Core;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server.Hubs;

public sealed class ChatHubClient : HubClient<IChatHub>, IChatHub
{
    /// <summary>
    /// Broadcasts carry a hash of the method's name, so renaming a receiver method changes the id
    /// this client listens for.
    /// </summary>
    static readonly int Join = HubConnection.IdOf(nameof(IChatHubReceiver.OnJoin)), Leave = HubConnection.IdOf(nameof(IChatHubReceiver.OnLeave)),
        Message = HubConnection.IdOf(nameof(IChatHubReceiver.OnMessageReceived));

    /// <summary>
    /// The connection starts listening as it is constructed, so the receiver must be ready by then.
    /// </summary>
    public ChatHubClient(CallInvoker invoker, IChatHubReceiver receiver)
        : this(new HubConnection(invoker, nameof(IChatHub), (method, body) => Tell(receiver, method, body)), isPosting: false)
    {
    }

    ChatHubClient(HubConnection connection, bool isPosting) : base(connection, isPosting)
    {
    }

    public Task JoinAsync(JoinRequest request) => CallAsync(request);

    public Task LeaveAsync() => CallAsync();

    public Task SendMessageAsync(string veskoId, string nickname, string message) => CallAsync((veskoId, nickname, message));

    /// <summary>
    /// The view shares this client's connection, which only the original may dispose.
    /// </summary>
    protected override IChatHub Posting(HubConnection connection) => new ChatHubClient(connection, isPosting: true);

    /// <summary>
    /// Runs inside the connection's listening loop, so a slow receiver delays later messages,
    /// answers included. An id that matches none of the three is ignored.
    /// </summary>
    static void Tell(IChatHubReceiver receiver, int method, byte[] body)
    {
        if (method == Join) receiver.OnJoin(WireSerializer.Deserialize<string>(body));
        else if (method == Leave) receiver.OnLeave(WireSerializer.Deserialize<string>(body));
        else if (method == Message) receiver.OnMessageReceived(WireSerializer.Deserialize<MessageResponse>(body));
    }
}
