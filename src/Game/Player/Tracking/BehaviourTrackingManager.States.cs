/*
 * Keeps two sets of on/off marks in memory: one observable mark per TrackingType, and plain ones
 * under free text keys that callers add and turn off.
 */
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Player.Tracking;

// Beside the counts: marks for what the player hasn't looked at yet. They end with the visit.
public sealed partial class BehaviourTrackingManager
{
    /// <summary>
    /// Filled for every defined type at the start, so the methods below can index without a check.
    /// Two enum names with the same number would make ToDictionary throw.
    /// </summary>
    readonly Dictionary<TrackingType, ReactiveProperty<bool>> _trackingStateDict = Enum.GetValues<TrackingType>().ToDictionary(type => type, _ => new ReactiveProperty<bool>());
    readonly Dictionary<string, bool> _customTrackingStateDict = [];

    public IReadOnlyDictionary<TrackingType, ReactiveProperty<bool>> TrackingStateDict => _trackingStateDict;

    public bool GetTrackingState(TrackingType trackingType) => _trackingStateDict[trackingType].Value;

    public void ActiveTracking(TrackingType trackingType) => _trackingStateDict[trackingType].Value = true;

    public void InactiveTracking(TrackingType trackingType) => _trackingStateDict[trackingType].Value = false;

    /// <summary>
    /// An unknown key reads as false, just like one turned off.
    /// </summary>
    public bool GetCustomTrackingState(string key) => _customTrackingStateDict.GetValueOrDefault(key);

    /// <summary>
    /// Replaces the mark if the key is already there.
    /// </summary>
    public void AddCustomTracking(string key, bool defaultValue) => _customTrackingStateDict[key] = defaultValue;

    public void TurnOffCustomTracking(string key, bool autoRemove)
    {
        // Without this check, turning off an unknown key would create an entry for it.
        if (!_customTrackingStateDict.ContainsKey(key)) return;
        if (autoRemove) _customTrackingStateDict.Remove(key);
        else _customTrackingStateDict[key] = false;
    }
}
