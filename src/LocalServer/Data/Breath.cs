namespace Quellor.LocalServer.Data;

/// <summary>How much somebody can do in a row: a few times, then once in so many seconds.</summary>
sealed class Breath(double most, double secondsEach)
{
    double _used;
    DateTimeOffset _last;

    public bool TryTake(DateTimeOffset now)
    {
        _used = Math.Max(0, _used - Math.Max(0, (now - _last).TotalSeconds) / secondsEach);
        _last = now;
        if (_used > most - 1) return false;
        _used++;
        return true;
    }
}
