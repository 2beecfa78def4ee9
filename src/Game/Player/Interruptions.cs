using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Player;

/// <summary>
/// Paces the popups that nobody has asked for. It counts the play of all visits together: whoever comes often and stays briefly is no
/// newcomer for ever.
/// </summary>
public sealed class Interruptions
{
    /// <summary>Seconds of play: none of them comes before, and offers keep as long a distance.</summary>
    public const double Rest = 1800;

    /// <summary>Seconds of play between two lost fights after which help is offered. The first one may be lost at once.</summary>
    public const double RestOfHelp = 600;

    readonly TimeRepository _times;

    public Interruptions(TimeRepository times, BehaviourTrackingManager tracking)
    {
        _times = times;
        tracking.OnBehaviourValueAdded += counted =>
        {
            if (counted.TrackingType == TrackingType.PlaySeconds) _times.PlayedSeconds += counted.Value;
        };
    }

    public bool IsNewcomer => _times.PlayedSeconds < Rest;

    public bool MayOffer => !IsNewcomer && _times.PlayedSeconds >= _times.NextOffer;

    public bool MayHelp => _times.PlayedSeconds >= _times.NextHelp;

    /// <summary>Call when something was shown that nobody needs.</summary>
    public void NoteOffer() => _times.NextOffer = _times.PlayedSeconds + Rest;

    public void NoteHelp() => _times.NextHelp = _times.PlayedSeconds + RestOfHelp;
}
