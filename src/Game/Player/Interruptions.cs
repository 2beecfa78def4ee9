using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Player;

/// <summary>Paces the popups that nobody has asked for: none in the first half hour, and half an hour of play between any two.</summary>
public sealed class Interruptions(BehaviourTrackingManager tracking)
{
    /// <summary>Seconds of play.</summary>
    public const double Rest = 1800;

    double _notBefore = Rest;

    double Played => tracking.GetBehaviourValue(TrackingType.PlaySeconds);

    public bool MayCome => Played >= _notBefore;

    /// <summary>Call when one is shown.</summary>
    public void Note() => _notBefore = Played + Rest;
}
