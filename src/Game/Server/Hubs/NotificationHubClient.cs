/*
 * Joins, leaves and posts to the notification hub over a HubConnection, and hands what the server
 * sends back to a receiver. Outgoing calls go through the base class's CallAsync; incoming ones
 * reach Tell, which picks the receiver's method by a numeric id.
 */
using Grpc.Core;
using Quellor.Wire;
using Quellor.Wire.Serialisation;

namespace Quellor.Game.Server.Hubs;

public sealed class NotificationHubClient : HubClient<INotificationHub>, INotificationHub
{
    /// <summary>
    /// Derived from the receiver's method names, so renaming a method there also changes the name
    /// its id is made from.
    /// </summary>
    static readonly int Join = HubConnection.IdOf(nameof(INotificationHubReceiver.OnJoin)), Leave = HubConnection.IdOf(nameof(INotificationHubReceiver.OnLeave)),
        Message = HubConnection.IdOf(nameof(INotificationHubReceiver.OnMessageReceived));

    public NotificationHubClient(CallInvoker invoker, INotificationHubReceiver receiver)
        : this(new HubConnection(invoker, nameof(INotificationHub), (method, body) => Tell(receiver, method, body)), isPosting: false)
    {
    }

    NotificationHubClient(HubConnection connection, bool isPosting) : base(connection, isPosting)
    {
    }

    public Task JoinAsync(NotificationJoinRequest request) => CallAsync(request);

    public Task LeaveAsync() => CallAsync();

    public Task SendMessageAsync(NotificationMessageResponse response) => CallAsync(response);

    /// <summary>
    /// Shares the given connection, whose callback already holds the receiver, so none is passed
    /// here.
    /// </summary>
    protected override INotificationHub Posting(HubConnection connection) => new NotificationHubClient(connection, isPosting: true);

    static void Tell(INotificationHubReceiver receiver, int method, byte[] body)
    {
        // An id that matches none of the three is dropped silently, its body unread.
        if (method == Join) receiver.OnJoin(WireSerializer.Deserialize<string>(body));
        else if (method == Leave) receiver.OnLeave(WireSerializer.Deserialize<string>(body));
        else if (method == Message) receiver.OnMessageReceived(WireSerializer.Deserialize<NotificationMessageResponse>(body));
    }
}
