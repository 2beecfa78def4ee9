using System.Globalization;
using Quellor.Engine;
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Tracking;

/// <summary>
/// Counts what the player does during one visit to the game. Each count has a kind and a sub-key such as "Rod" or an item's number;
/// what is counted under a sub-key of its own counts under "All" too. The save keeps only what goals still to come will ask for.
/// </summary>
public sealed partial class BehaviourTrackingManager(UserBehaviourRepository userBehaviourRepository) : ITrackingManageable
{
    public const string EmptyCustomIdentifier = nameof(CustomIdentifierType.None);
    const string AllIdentifiers = nameof(CustomIdentifierType.All);

    Dictionary<string, double> _userBehaviourDict = [];

    /// <summary>After every change, with the amount that was added or the mark that was reached.</summary>
    public event Action<RequirementForAchievement>? OnBehaviourValueAdded;

    public static string ToTrackingAndCustomIdentifierKey(TrackingType trackingType, string customIdType) =>
        UserBehaviourRepository.ToKey(trackingType, customIdType);

    /// <summary>Once, after the repositories and before anything is counted.</summary>
    public void LoadDataFromBundle() => _userBehaviourDict = userBehaviourRepository.ReadAll().ToDictionary(saved => saved.Key, saved => saved.Value);

    public double GetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType) =>
        GetBehaviourValue(trackingType, $"{customIdentifierType}");

    public double GetBehaviourValue(TrackingType trackingType, string customType = EmptyCustomIdentifier)
    {
        var key = ToTrackingAndCustomIdentifierKey(trackingType, customType);
        if (!_userBehaviourDict.TryGetValue(key, out var value)) return 0;
        Log.Debug(nameof(BehaviourTrackingManager), $"GetBehaviourValue: {key}, {value}");
        return value;
    }

    public void AddBehaviourValue(TrackingType trackingType, double value) => AddBehaviourValue(trackingType, EmptyCustomIdentifier, value);

    public void AddBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        AddBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void AddBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        AddBehaviourValue(trackingType, ToIdentifier(globalIndexForCustom), value);

    public void AddBehaviourValue(TrackingType trackingType, string customIdTypeString, double value)
    {
        var key = ToTrackingAndCustomIdentifierKey(trackingType, customIdTypeString);
        Store(key, _userBehaviourDict.GetValueOrDefault(key) + value);
        OnBehaviourValueAdded?.Invoke(new(trackingType, customIdTypeString, value));
        if (customIdTypeString is not ("" or EmptyCustomIdentifier or AllIdentifiers)) AddBehaviourValue(trackingType, AllIdentifiers, value);
    }

    public void SetBehaviourValue(TrackingType trackingType, double value) => SetBehaviourValue(trackingType, EmptyCustomIdentifier, value);

    public void SetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        SetBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void SetBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        SetBehaviourValue(trackingType, ToIdentifier(globalIndexForCustom), value);

    /// <summary>A mark was reached. Going back to an earlier one doesn't undo it.</summary>
    public void SetBehaviourValue(TrackingType trackingType, string customIdTypeString, double value)
    {
        var key = ToTrackingAndCustomIdentifierKey(trackingType, customIdTypeString);
        Store(key, Math.Max(_userBehaviourDict.GetValueOrDefault(key), value));
        OnBehaviourValueAdded?.Invoke(new(trackingType, customIdTypeString, value, IsTotal: true));
    }

    static string ToIdentifier(IContainGlobalIndex thing) => thing.GlobalIndex.ToString(CultureInfo.InvariantCulture);

    void Store(string key, double value)
    {
        _userBehaviourDict[key] = value;
        userBehaviourRepository.Update(new(key, value));
    }
}
