using Quellor.Engine.Loop;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// The place below the wave strip. A boss's health stands there while it is fought, else the card of the last catch; never both. Other
/// news moves down meanwhile.
/// </summary>
public sealed class NewsPlace
{
    /// <summary>Seconds in which one goes and the next may come.</summary>
    public const float SlideSeconds = 0.3f;

    const float Below = 176;

    double _takenFrom = double.MinValue, _takenUntil = double.MinValue, _bossUntil = double.MinValue;

    /// <summary>1 while something stands there, 0 when it is free, between them while other news makes room or comes back.</summary>
    public float PartTaken => (float)Math.Clamp(Math.Min(Now - _takenFrom, _takenUntil - Now) / SlideSeconds, 0, 1);

    /// <summary>How far down other news stands now, in units of the screen.</summary>
    public float Shift => Below * PartTaken;

    /// <summary>A boss's bar is there, or still on its way out.</summary>
    public bool HasBoss => Now < _bossUntil;

    /// <summary>A picture of a great occasion stands there, or is about to.</summary>
    public bool HasPicture { get; set; }

    /// <summary>There is something to be read or looked at.</summary>
    public bool IsTaken => HasPicture || Now < _takenUntil;

    static double Now => GameLoop.Current.Clock.Time;

    public void Take(double seconds)
    {
        if (_takenUntil < Now) _takenFrom = Now;
        _takenUntil = Now + seconds;
    }

    /// <summary>The card that may still be there goes at once.</summary>
    /// <returns>When there is room for the bar.</returns>
    public double TakeForBoss()
    {
        var free = Now < _takenUntil && !HasBoss ? Now + SlideSeconds : Now;
        Take(double.MaxValue);
        _bossUntil = double.MaxValue;
        return free;
    }

    public void Leave() => _takenUntil = _bossUntil = Now + SlideSeconds;
}
