namespace Quellor.LocalServer.Rooms;

/// <summary>How much somebody can say in a row: a few lines, then one every two seconds.</summary>
sealed class Breath
{
    const double Most = 3, LinesASecond = 0.5;

    double _left = Most;
    DateTimeOffset _last;

    public bool TryTake(DateTimeOffset now)
    {
        _left = Math.Min(Most, _left + Math.Max(0, (now - _last).TotalSeconds) * LinesASecond);
        _last = now;
        if (_left < 1) return false;
        _left--;
        return true;
    }
}
