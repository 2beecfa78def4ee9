namespace Quellor.Wire;

public interface INotificationService
{
    /// <summary>The state of the player's account, each time it changes.</summary>
    IAsyncEnumerable<PlayerState> UpdateState();
}
