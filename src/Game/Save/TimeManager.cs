using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Save;

/// <summary>
/// The clock of one visit to the game: what starts afresh with each day, week and month, alarms, and how long the player was here and
/// away.
/// </summary>
public sealed class TimeManager(TimeRepository timeRepository) : IDisposable
{
    const double AlarmStep = 0.1;

    /// <summary>A clock put back by less, just after a refresh, doesn't bring the next one.</summary>
    static readonly TimeSpan ClockCorrection = TimeSpan.FromHours(1);

    static readonly RefreshDurationType[] Refreshes = [RefreshDurationType.Daily, RefreshDurationType.Weekly, RefreshDurationType.Monthly];

    readonly HashSet<string> _alarms = [];
    readonly Dictionary<string, TimeCheckForRepeatModel> _timeCheckForRepeatlyModels = [];
    readonly List<IRefreshable> _refreshableContents = [];
    readonly List<TimeCheckForRepeatModel> _ringing = [];
    TimeBundle _timeBundle = null!;
    Presence _presence = null!;
    IDisposable? _ticks;
    double _countedSeconds;

    /// <summary>While the game is in the background: nothing rings and no time of play is noted.</summary>
    public bool Pause { get; set; }

    /// <summary>The player was away without closing the game, and hasn't been welcomed back: <see cref="CalculateLogOffSeconds"/> tells for how long.</summary>
    public bool IsBack => !Pause && _presence.IsBack;

    public DayOfWeek DayOfWeek => TimeHelper.UtcNow.DayOfWeek;

    public void RegistRefreshable(IRefreshable refreshable) => _refreshableContents.Add(refreshable);

    /// <summary>Seconds since the player was last seen.</summary>
    public double CalculateLogOffSeconds()
    {
        _timeBundle = ManagedBundleSystem.Default.GetBundle<TimeBundle>()!;
        _presence = new Presence(_timeBundle);
        var seconds = _presence.SecondsAway;
        Log.Debug(nameof(TimeManager), string.Create(CultureInfo.InvariantCulture,
            $"当前时间: {TimeHelper.UtcNow}, 上次游戏登录时间: {_timeBundle.LastLogOnTime}, 上次游戏时间: {_timeBundle.lastPlaySeconds}, 注销时间: {_timeBundle.LastSeen}, 注销时间: {seconds}"));
        return seconds;
    }

    /// <summary>Call once, after <see cref="CalculateLogOffSeconds"/>.</summary>
    /// <param name="trackingAction">Told of each second of play.</param>
    public void StartTimer(Action<TrackingType, double> trackingAction)
    {
        if (ConfigHelper.AccountFirstRun)
            foreach (var type in Refreshes) SetNextRefreshDate(type);
        if (IsDue(RefreshDurationType.Daily)) ConfigHelper.Welcome1 = ConfigHelper.Welcome2 = ConfigHelper.Welcome3 = false;
        _timeBundle.refreshTimeCheckLog = string.Create(CultureInfo.InvariantCulture, $"now: {TimeHelper.UtcNow}, next: {timeRepository.NextDailyRefreshUtcTime}");
        CheckRefreshTime();
        _ticks = Observable.EveryUpdate().Subscribe(_ => Tick(trackingAction));
    }

    /// <summary>The offline reward is counted from here on.</summary>
    public void ResetLastLogOnTime() => _presence.Begin();

    /// <summary>Refreshes what is due, each once however many dates were missed. Compared with the clock, so a faster game changes nothing.</summary>
    public void CheckRefreshTime()
    {
        foreach (var type in Refreshes)
        {
            if (!IsDue(type)) continue;
            SetNextRefreshDate(type);
            Refresh(type);
        }
    }

    public void Refresh(RefreshDurationType type)
    {
        foreach (var content in _refreshableContents.ToArray())
            try
            {
                content.Refresh(type);
            }
            catch (Exception error)
            {
                // The next date stands already: the others must not miss their day.
                Log.Error(nameof(TimeManager), $"{content.GetType().Name} failed to refresh: {error}");
            }
    }

    public void SetNextRefreshDate(RefreshDurationType type)
    {
        var now = TimeHelper.UtcNow;
        switch (type)
        {
            case RefreshDurationType.Daily:
                timeRepository.NextDailyRefreshUtcTime = now.Tomorrow(0, 0, 0);
                break;
            case RefreshDurationType.Weekly:
                timeRepository.NextWeeklyRefreshUtcTime = now.NextWeek(DayOfWeek.Monday, 0, 0, 0);
                ManagedBundleSystem.Default.GetBundle<DailyTaskBundle>()?.CrossWeekReset();
                break;
            case RefreshDurationType.Monthly:
                timeRepository.NextMonthlyRefreshUtcTime = now.NextMonthly(1, 0, 0, 0).Date;
                break;
            default:
                throw new ArgumentOutOfRangeException("refreshType", type, null);
        }
    }

    public TimeSpan GetRemainDateTime(RefreshDurationType type) => NextDate(type) - TimeHelper.UtcNow;

    public double GetElapsedSeconds(DateTime utcTime) => (TimeHelper.UtcNow - utcTime).TotalSeconds;

    /// <summary>The player's own clock at the daily refresh: "08:00".</summary>
    public string GetDailyResetTimeToLocal()
    {
        var offset = TimeSpan.FromTicks((TimeZoneInfo.Local.GetUtcOffset(TimeHelper.UtcNow).Ticks + TimeSpan.TicksPerDay) % TimeSpan.TicksPerDay);
        return $"{offset.Hours:00}:{offset.Minutes:00}";
    }

    /// <summary>Rings once. An alarm that counts already under the key starts over and keeps its first listeners.</summary>
    public void RegistAlarm(string key, double seconds, Action<double>? nextAction, Action? completeAction, double intervalTime = AlarmStep)
    {
        var isNew = _alarms.Add(key);
        TimeHelper.RegisterRemainingTimeEvent(new(key, seconds, nextAction, completeAction, intervalTime));
        if (isNew) TimeHelper.AddTimeCheckEvent(key, null, () => _alarms.Remove(key));
    }

    public void RemoveAlarmForOnce(string key)
    {
        TimeHelper.Unregister(key);
        _alarms.Remove(key);
    }

    /// <summary>A key that is taken keeps its alarm.</summary>
    public void RegistAlarmForRepeatly(string key, TimeCheckForRepeatModel model) => _timeCheckForRepeatlyModels.TryAdd(key, model);

    public TimeCheckForRepeatModel GetRepeatlyTimer(string key) => _timeCheckForRepeatlyModels[key];

    public void RemoveAlarmForRepeatly(string key) => _timeCheckForRepeatlyModels.Remove(key);

    /// <summary>Ends all that counts; the manager isn't used afterwards.</summary>
    public void Delete()
    {
        TimeHelper.RemoveAllTimeCheckEvent();
        _ticks?.Dispose();
    }

    public void Dispose() => _ticks?.Dispose();

    void Tick(Action<TrackingType, double> trackingAction)
    {
        if (Pause) return;
        _countedSeconds += GameLoop.Current.Clock.UnscaledDelta;
        while (_countedSeconds >= 1)
        {
            _countedSeconds--;
            trackingAction(TrackingType.PlaySeconds, 1);
        }
        _presence.Note();
        CheckRefreshTime();

        // An alarm may add and remove others.
        _ringing.Clear();
        foreach (var model in _timeCheckForRepeatlyModels.Values) _ringing.Add(model);
        foreach (var model in _ringing)
            if (model.Played) model.OnNext();
    }

    /// <summary>
    /// Also when the date lies further off than it ever can: it was set while the computer's clock was wrong, and nothing would be
    /// refreshed until then.
    /// </summary>
    bool IsDue(RefreshDurationType type)
    {
        var wait = NextDate(type) - TimeHelper.UtcNow;
        return wait <= TimeSpan.Zero || wait > LongestWait(type) + ClockCorrection;
    }

    static TimeSpan LongestWait(RefreshDurationType type) => TimeSpan.FromDays(type switch
    {
        RefreshDurationType.Daily => 1,
        RefreshDurationType.Weekly => 7,
        _ => 31,
    });

    DateTime NextDate(RefreshDurationType type) => type switch
    {
        RefreshDurationType.Daily => timeRepository.NextDailyRefreshUtcTime,
        RefreshDurationType.Weekly => timeRepository.NextWeeklyRefreshUtcTime,
        RefreshDurationType.Monthly => timeRepository.NextMonthlyRefreshUtcTime,
        _ => throw new ArgumentOutOfRangeException("durationType", type, null),
    };
}
