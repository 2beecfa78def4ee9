using System.Reflection;
using Quellor.Engine;

namespace Quellor.Game.Services.Analytics;

/// <summary>Tells every service that counts the same. This game comes with none: what it notes for itself goes to <see cref="TapDBHelper"/>.</summary>
/// <param name="create">Makes the adapter of a service, or nothing where it isn't supported.</param>
public sealed class AnalyticsManager(Func<AnalyticsType, IAnalyticsAdapter?>? create = null)
{
    readonly List<IAnalyticsAdapter> _adapters = [];

    public void AddAnalytics(params AnalyticsType[] types)
    {
        foreach (var type in types)
        {
            Log.Info(nameof(AnalyticsManager), $"Create Analytics : {type}");
            if (create?.Invoke(type) is { } adapter) _adapters.Add(adapter);
            else Log.Warning(nameof(AnalyticsManager), $"{type} is not supported!");
        }
    }

    public async Task InitializeAsync()
    {
        foreach (var adapter in _adapters) await adapter.InitializeAsync();
    }

    /// <summary>Only those of the named services.</summary>
    public async Task InitializeAsync(params AnalyticsType[] types)
    {
        foreach (var adapter in _adapters.Where(adapter => TypeOf(adapter) is { } type && types.Contains(type)))
        {
            Log.Info(nameof(AnalyticsManager), $"{adapter.GetType().Name} Initializing...");
            await adapter.InitializeAsync();
        }
    }

    public void LogEvent(string eventName) => _adapters.ForEach(adapter => adapter.LogEvent(eventName));

    public void LogEvent(string eventName, int value) => _adapters.ForEach(adapter => adapter.LogEvent(eventName, value));

    public void Level(int level) => _adapters.ForEach(adapter => adapter.Level(level));

    public void Purchased(float amount, string currency, string itemType, string itemId) =>
        _adapters.ForEach(adapter => adapter.Purchased(amount, currency, itemType, itemId));

    /// <summary>The settings that a service hands out, if it is there and does so.</summary>
    public IRemoteConfigAdapter? GetRemoteConfig(AnalyticsType type) =>
        _adapters.Find(adapter => TypeOf(adapter) == type) as IRemoteConfigAdapter;

    static AnalyticsType? TypeOf(IAnalyticsAdapter adapter) => adapter.GetType().GetCustomAttribute<AnalyticsNameAttribute>()?.Type;
}
