using Quellor.Engine;

namespace Quellor.Game.Services.Analytics;

/// <summary>Sends the game's events. Nothing here may disturb the game: an event that can't be written is lost.</summary>
public static partial class TapDBHelper
{
    static IEventSink? _sink;

    /// <summary>Until then, and in tests, events go nowhere.</summary>
    public static void Init(IEventSink sink) => _sink = sink;

    public static void SetUser(string userId, string name) => _sink?.SetUser(userId, name);

    public static void Forget() => _sink?.Forget();

    public static void TrackEvent(GameEvent gameEvent)
    {
        Log.Debug("TapDBHelper", $"TrackEvent {gameEvent.EventName}");
        try
        {
            _sink?.Track(gameEvent);
        }
        catch (IOException e)
        {
            Log.Warning("TapDBHelper", e.Message);
        }
    }
}
