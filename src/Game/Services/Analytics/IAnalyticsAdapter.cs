namespace Quellor.Game.Services.Analytics;

public enum AnalyticsType { Facebook, GameAnalytics, Adjust }

/// <summary>Names the service that an adapter speaks to.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AnalyticsNameAttribute(AnalyticsType type) : Attribute
{
    public AnalyticsType Type => type;
}

/// <summary>A service that counts what players do.</summary>
public interface IAnalyticsAdapter
{
    Task InitializeAsync();

    void LogEvent(string eventName);

    void LogEvent(string eventName, int value);

    void Level(int level);

    void Purchased(float amount, string currency, string itemType, string itemId);
}

/// <summary>A service that also hands out settings.</summary>
public interface IRemoteConfigAdapter
{
    void InitializeRemoteConfig(IReadOnlyDictionary<string, object> defaults);

    /// <summary>False when the defaults, or what came last, have to do.</summary>
    Task<bool> FetchRemoteConfigData();

    int GetRemoteConfigIntValue(string key);

    long GetRemoteConfigLongValue(string key);

    double GetRemoteConfigDoubleValue(string key);

    string GetRemoteConfigStringValue(string key);

    bool GetRemoteConfigBoolValue(string key);
}
