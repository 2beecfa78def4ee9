/*
 * Checks that AnalyticsManager passes each call on to the adapters that its factory made and copes
 * with a kind for which the factory has none. Both fake adapters write to one shared list, so its
 * length and order show which calls arrived. Adjust adds remote config to what Counter does, which
 * lets the test tell a service with it from one without.
 */
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.Tests.Services.Analytics;

public class AnalyticsManagerTests
{
    [Fact]
    public async Task Every_service_that_there_is_hears_the_same()
    {
        var lines = new List<string>();
        // Facebook gets null, as a service that isn't there, Adjust gets the adapter with remote
        // config and any other kind a plain Counter.
        var manager = new AnalyticsManager(type => type == AnalyticsType.Facebook ? null : type == AnalyticsType.Adjust ? new Adjust(lines) : new Counter(lines));
        manager.AddAnalytics(Enum.GetValues<AnalyticsType>());
        await manager.InitializeAsync(AnalyticsType.Adjust);
        await manager.InitializeAsync();
        manager.Level(3);
        manager.Purchased(6, "CNY", "pig", "7");

        // Two adapters hear each event. The first "ready" comes from the call for Adjust alone and
        // the next two from the call for all, which makes three.
        string[] each = ["ready", "ready", "ready", "3", "3", "6 CNY pig 7", "6 CNY pig 7"];
        Assert.Equal(each, lines);
        Assert.IsType<Adjust>(manager.GetRemoteConfig(AnalyticsType.Adjust));
        // This adapter exists and has just heard the events, but a Counter is no
        // IRemoteConfigAdapter, so the answer is null.
        Assert.Null(manager.GetRemoteConfig(AnalyticsType.GameAnalytics));
    }

    [AnalyticsName(AnalyticsType.GameAnalytics)]
    class Counter(List<string> lines) : IAnalyticsAdapter
    {
        public Task InitializeAsync()
        {
            lines.Add("ready");
            return Task.CompletedTask;
        }

        public void LogEvent(string eventName) => lines.Add(eventName);

        public void LogEvent(string eventName, int value) => lines.Add($"{eventName} {value}");

        public void Level(int level) => lines.Add($"{level}");

        public void Purchased(float amount, string currency, string itemType, string itemId) => lines.Add($"{amount} {currency} {itemType} {itemId}");
    }

    [AnalyticsName(AnalyticsType.Adjust)]
    sealed class Adjust(List<string> lines) : Counter(lines), IRemoteConfigAdapter
    {
        public void InitializeRemoteConfig(IReadOnlyDictionary<string, object> defaults) { }

        public Task<bool> FetchRemoteConfigData() => Task.FromResult(false);

        public int GetRemoteConfigIntValue(string key) => 0;

        public long GetRemoteConfigLongValue(string key) => 0;

        public double GetRemoteConfigDoubleValue(string key) => 0;

        public string GetRemoteConfigStringValue(string key) => "";

        public bool GetRemoteConfigBoolValue(string key) => false;
    }
}
