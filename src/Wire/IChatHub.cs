namespace Quellor.Wire;

/// <summary>The ship's radio as a hub of streams. The game itself listens to the same room by its other door.</summary>
public interface IChatHub
{
    Task JoinAsync(JoinRequest request);
    Task LeaveAsync();
    Task SendMessageAsync(string veskoId, string nickname, string message);
}

/// <summary>What the hub tells its listeners.</summary>
public interface IChatHubReceiver
{
    void OnJoin(string name);
    void OnLeave(string name);
    void OnMessageReceived(MessageResponse message);
}
