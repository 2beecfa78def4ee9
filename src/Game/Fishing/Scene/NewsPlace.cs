using Quellor.Engine.Loop;

namespace Quellor.Game.Fishing.Scene;

/// <summary>The place below the wave strip, where the last catch and a boss's health are shown. Other news moves down meanwhile.</summary>
public sealed class NewsPlace
{
    const float Below = 150;
    const float SlideSeconds = 0.3f;

    double _takenFrom = double.MinValue, _takenUntil = double.MinValue;

    /// <summary>How far down other news stands now, in units of the screen.</summary>
    public float Shift
    {
        get
        {
            var now = GameLoop.Current.Clock.Time;
            var part = Math.Min(now - _takenFrom, _takenUntil - now) / SlideSeconds;
            return Below * (float)Math.Clamp(part, 0, 1);
        }
    }

    public void Take(double seconds)
    {
        var now = GameLoop.Current.Clock.Time;
        if (_takenUntil < now) _takenFrom = now;
        _takenUntil = now + seconds;
    }

    public void Leave() => _takenUntil = Math.Min(_takenUntil, GameLoop.Current.Clock.Time + SlideSeconds);
}
