namespace Quellor.Game.Services.Analytics;

/// <summary>Where the game's events go.</summary>
public interface IEventSink
{
    void SetUser(string userId, string name);

    void Track(GameEvent gameEvent);

    /// <summary>The player is gone, and with them what was kept.</summary>
    void Forget() { }
}
