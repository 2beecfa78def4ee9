namespace Quellor.Game.Foundation;

/// <summary>Tells when a stretch of time is over, whoever counts it.</summary>
/// <param name="duration">Seconds.</param>
public sealed class ElapsedTimeHelper(float duration, bool repeat)
{
    const float ShortDelay = 0.2f;

    float _elapsedTime;

    /// <summary>Without repetition it stays true once the time is over.</summary>
    public bool Update(double seconds)
    {
        _elapsedTime += (float)seconds;
        if (_elapsedTime < duration) return false;
        if (repeat) _elapsedTime = 0;
        return true;
    }

    /// <summary>The next update ends it.</summary>
    public void ForceEnd() => _elapsedTime = duration;

    public void SetShortDelay() => _elapsedTime = duration - ShortDelay;
}
