using R3;

namespace Quellor.Game.Foundation;

/// <summary>Tells when a stretch of time is over, whoever counts it.</summary>
public sealed class ElapsedTimeHelper
{
    const float ShortDelay = 0.2f;

    float _duration, _elapsedTime;
    bool _isRepeat;

    /// <param name="duration">Seconds.</param>
    public ElapsedTimeHelper(float duration, bool repeat) => Setup(duration, repeat);

    /// <summary>Told with each update that finds the time over.</summary>
    public Subject<Unit> onTimeOver { get; } = new();

    /// <summary>Starts over, with another stretch.</summary>
    public void Setup(float duration, bool repeat) => (_duration, _isRepeat, _elapsedTime) = (duration, repeat, 0);

    /// <summary>Without repetition it stays true once the time is over.</summary>
    public bool Update(double seconds)
    {
        _elapsedTime += (float)seconds;
        if (_elapsedTime < _duration) return false;
        onTimeOver.OnNext(Unit.Default);
        if (_isRepeat) _elapsedTime = 0;
        return true;
    }

    /// <summary>No stretch at all: every update ends it until the next <see cref="Setup"/>.</summary>
    public void Reset() => (_duration, _elapsedTime) = (0, 0);

    /// <summary>The next update ends it.</summary>
    public void ForceEnd() => _elapsedTime = _duration;

    public void SetShortDelay() => _elapsedTime = _duration - ShortDelay;
}
