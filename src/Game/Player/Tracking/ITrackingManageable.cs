/*
 * Lets callers count without knowing where counters are kept. Add puts an amount on top of a
 * counter, Set moves it to a mark, and Get reads it. In BehaviourTrackingManager the overloads end
 * in the one that takes a string sub-key.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Player.Tracking;

/// <summary>Counts what the player does; goals and daily tasks follow the counts.</summary>
public interface ITrackingManageable
{
    double GetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType);

    double GetBehaviourValue(TrackingType trackingType, string customType);

    void AddBehaviourValue(TrackingType trackingType, string customIdTypeString, double value);

    void AddBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value);

    void AddBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value);

    void SetBehaviourValue(TrackingType trackingType, double value);

    /// <summary>
    /// In BehaviourTrackingManager a lower mark leaves the counter alone: 7 after 10 stays 10.
    /// </summary>
    void SetBehaviourValue(TrackingType trackingType, string customIdTypeString, double value);

    void SetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value);

    void SetBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value);
}
