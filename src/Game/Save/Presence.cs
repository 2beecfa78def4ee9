using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Save;

/// <summary>
/// Each second of the player's time counts once: as play, when frames went by in it, or else as absence. It makes no difference why there
/// were none: the game was closed or minimised, or the computer slept.
/// </summary>
public sealed class Presence(TimeBundle record)
{
    /// <summary>Anything shorter is a hiccup.</summary>
    public const double ShortestAbsence = Constants.LEAST_OFFLINE_STACK_REWARD_SECONDS;

    /// <summary>The player was away and is back, but that time hasn't been counted yet.</summary>
    public bool IsBack => Since(record.LastSeen) >= ShortestAbsence;

    /// <summary>Seconds since the player was last seen.</summary>
    public double SecondsAway
    {
        get
        {
            var isCounted = record.CountedUntil > record.LastSeen && record.CountedUntil <= TimeHelper.UtcNow;
            return Math.Max(0, Since(isCounted ? record.CountedUntil : record.LastSeen));
        }
    }

    /// <summary>For each frame of play. It doesn't cover up an absence.</summary>
    public void Note()
    {
        if (HasDateGoneBack) Begin();
        else if (!IsBack) record.SaveLastPlaySeconds((float)Since(record.LastLogOnTime));
    }

    /// <summary>The time away has been counted; the next one begins now at the earliest.</summary>
    /// <remarks>
    /// A date that goes back was wrong before, or is now. In the second case it will jump over days which were counted already: they must
    /// not count as absence as well. In the first case the next absence ends long before that day, and does away with it.
    /// </remarks>
    public void Begin()
    {
        if (IsBack) record.SaveCountedUntil(default);
        else if (HasDateGoneBack && record.LastSeen > record.CountedUntil) record.SaveCountedUntil(record.LastSeen);
        record.SaveLastLogOnTime();
    }

    bool HasDateGoneBack => Since(record.LastSeen) < -1;

    static double Since(DateTime time) => (TimeHelper.UtcNow - time).TotalSeconds;
}
