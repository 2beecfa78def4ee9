/*
 * Stands in for the game's tracking with a dictionary in memory, so that tests can read back what
 * was counted. The overloads turn their identifier into a string and end in the string versions of
 * get and set, which alone touch the dictionary.
 */
using Quellor.Game.Lobby.Tracking;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tests.Growth;

/// <summary>Remembers what was counted.</summary>
sealed class CountingStub : ITrackingManageable
{
    /// <summary>
    /// An enum is keyed by its name and a table row by its global index in digits, so index 1 is
    /// read back with "1".
    /// </summary>
    readonly Dictionary<(TrackingType, string), double> _values = [];

    public double GetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType) => GetBehaviourValue(trackingType, $"{customIdentifierType}");

    /// <summary>
    /// A key that was not counted yet reads as 0, which lets the first add start from nothing.
    /// </summary>
    public double GetBehaviourValue(TrackingType trackingType, string customType) => _values.GetValueOrDefault((trackingType, customType));

    public void AddBehaviourValue(TrackingType trackingType, string customIdTypeString, double value) =>
        SetBehaviourValue(trackingType, customIdTypeString, GetBehaviourValue(trackingType, customIdTypeString) + value);

    public void AddBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        AddBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void AddBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        AddBehaviourValue(trackingType, $"{globalIndexForCustom.GlobalIndex}", value);

    public void SetBehaviourValue(TrackingType trackingType, string customIdTypeString, double value) => _values[(trackingType, customIdTypeString)] = value;

    public void SetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        SetBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void SetBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        SetBehaviourValue(trackingType, $"{globalIndexForCustom.GlobalIndex}", value);
}
