using Quellor.Game.Services.Analytics;

namespace Quellor.Game.Tests.Services.Analytics;

/// <summary>Notes which events the game tells of.</summary>
sealed class Events : IEventSink
{
    public List<string> Names { get; } = [];

    public void SetUser(string userId, string name) { }

    public void Track(GameEvent gameEvent) => Names.Add(gameEvent.EventName);
}
