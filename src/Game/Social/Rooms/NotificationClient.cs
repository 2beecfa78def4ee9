/*
 * Joins, leaves and sends on the player's own notification channel through CallAsync, which throws
 * when there is no connection.
 */
using Microsoft.AspNetCore.SignalR.Client;
using Quellor.Wire;

namespace Quellor.Game.Social.Rooms;

/// <summary>The way on which the server reaches this one player.</summary>
public sealed class NotificationClient(INotificationClient client, Func<Task<string>> getToken) : RoomConnection(nameof(NotificationClient), client, getToken)
{
    public Task JoinAsync(string veskoId) => CallAsync("JoinAsync", new NotificationJoinRequest { VeskoId = veskoId });

    public Task LeaveAsync() => CallAsync("LeaveAsync", null);

    public Task SendMessageAsync(string message) => CallAsync("SendMessageAsync", message);

    /// <summary>
    /// Handlers are registered before the connection starts; Post moves each response to the game's
    /// thread before the listener sees it.
    /// </summary>
    protected override void Listen(HubConnection connection) =>
        connection.On<NotificationMessageResponse>("OnMessageReceived", response => Post(() => client.OnMessageReceived(response)));
}
