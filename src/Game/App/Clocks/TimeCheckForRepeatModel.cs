namespace Quellor.Game.App.Clocks;

/// <summary>
/// An alarm that comes back every so many seconds. It keeps to the game's clock: after a time away it rings once for each round that
/// was missed, of the last day at most.
/// </summary>
public class TimeCheckForRepeatModel(double intervalSeconds, Action? onNextAction, Action? alarmAction)
{
    const double LongestCatchUp = 24 * 60 * 60;

    double _elapsedSeconds;
    DateTime _nextTime;

    public bool Played { get; private set; }
    public double IntervalSeconds { get; private set; } = Positive(intervalSeconds);
    public double RemainToNextSeconds => (_nextTime - TimeHelper.UtcNow).TotalSeconds;
    public double ElapseToNextSeconds => IntervalSeconds - RemainToNextSeconds;

    public void SetInterval(double seconds) => IntervalSeconds = Positive(seconds);

    public void SetElapsedSeconds(double seconds) => _elapsedSeconds = seconds;

    public void SetNextTime(double seconds) => _nextTime = _nextTime.AddSeconds(seconds);

    public void SetNextFromNow(double seconds) => _nextTime = TimeHelper.UtcNow.AddSeconds(seconds);

    public virtual void OnNext()
    {
        // The date was put right: from the past, it would ring for years, and from the future, not for years.
        if (Played && RemainToNextSeconds < -LongestCatchUp) SetNextFromNow(-LongestCatchUp);
        if (Played && RemainToNextSeconds > IntervalSeconds) SetNextFromNow(IntervalSeconds);
        while (Played && TimeHelper.UtcNow >= _nextTime)
        {
            _nextTime = _nextTime.AddSeconds(IntervalSeconds);
            alarmAction?.Invoke();
        }
        onNextAction?.Invoke();
    }

    public virtual void Start()
    {
        SetNextFromNow(IntervalSeconds - _elapsedSeconds);
        Played = true;
    }

    public virtual void Pause()
    {
        if (!Played) return;
        Played = false;
        _elapsedSeconds = ElapseToNextSeconds;
    }

    public virtual void Resume()
    {
        if (Played) return;
        Start();
        _elapsedSeconds = 0;
    }

    public virtual void Restart()
    {
        _elapsedSeconds = 0;
        Start();
    }

    public virtual void Stop()
    {
        _elapsedSeconds = 0;
        Played = false;
    }

    static double Positive(double seconds) =>
        seconds > 0 ? seconds : throw new ArgumentOutOfRangeException(nameof(seconds), seconds, "An alarm needs time between two rings.");
}
