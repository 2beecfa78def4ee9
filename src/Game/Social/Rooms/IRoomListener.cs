using Quellor.Wire;

namespace Quellor.Game.Social.Rooms;

/// <summary>Hears how a room's connection fares, always on the game's own thread.</summary>
public interface IRoomListener
{
    void OnConnected();

    /// <summary>The connection was lost, and is being made again.</summary>
    void OnReconnecting();

    void OnReconnected();

    /// <summary>It was lost for good: only a new one helps.</summary>
    void OnClosed();
}

public interface IChatClient : IRoomListener
{
    void OnJoin(string nickname);

    void OnLeave(string nickname);

    void OnMessageReceived(MessageResponse message);
}

public interface INotificationClient : IRoomListener
{
    void OnMessageReceived(NotificationMessageResponse response);
}
