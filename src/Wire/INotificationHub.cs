namespace Quellor.Wire;

/// <summary>Notices for a single player, as a hub of streams.</summary>
public interface INotificationHub
{
    Task JoinAsync(NotificationJoinRequest request);
    Task LeaveAsync();
    Task SendMessageAsync(NotificationMessageResponse response);
}

/// <inheritdoc cref="IChatHubReceiver"/>
public interface INotificationHubReceiver
{
    void OnJoin(string veskoId);
    void OnLeave(string veskoId);
    void OnMessageReceived(NotificationMessageResponse message);
}
