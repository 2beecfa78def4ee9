/*
 * Tests TimeManager's daily and weekly refreshes, play time, time away and repeating alarms
 * against a clock that moves only when told. Pass moves that clock and the game loop together in
 * steps of 0.1 seconds, while a direct change of _time.Now plays a sleeping computer or a
 * corrected date. The manager reports back through IRefreshable into _refreshed and through the
 * timer callback into _played. Clock, first-run flag and bundle system are static, so the
 * constructor sets them before it builds the manager, and Dispose puts the clock and the flag
 * back.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Save;

public sealed class TimeManagerTests : IDisposable, IRefreshable
{
    readonly GameLoop _loop = new();
    readonly SteppedTime _time = new();
    readonly TimeManager _manager;
    readonly TimeBundle _record;
    readonly List<RefreshDurationType> _refreshed = [];
    double _played;

    public TimeManagerTests()
    {
        TimeHelper.Clock = new GameClock(_time);
        ConfigHelper.AccountFirstRun = false;
        ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(Directory.CreateTempSubdirectory("quellor-time-").FullName));
        ManagedBundleSystem.Default.Register(typeof(TimeBundle));
        ManagedBundleSystem.Default.Load();
        _record = ManagedBundleSystem.Default.GetBundle<TimeBundle>()!;
        var repository = new TimeRepository();
        repository.Initialize();
        _manager = new TimeManager(repository);
        // Registered ahead of the test itself, so each expected refresh also shows that an
        // exception in one listener doesn't keep the next from being called.
        _manager.RegistRefreshable(new Broken());
        _manager.RegistRefreshable(this);
    }

    void IRefreshable.Refresh(RefreshDurationType durationType) => _refreshed.Add(durationType);

    public void Dispose()
    {
        _manager.Delete();
        _loop.Dispose();
        TimeHelper.Clock = new GameClock(TimeProvider.System);
        ConfigHelper.AccountFirstRun = false;
    }

    [Fact]
    public void A_new_account_refreshes_first_at_the_next_midnight_however_fast_the_game_runs()
    {
        _time.Now = new DateTime(2026, 12, 25, 23, 59, 50, DateTimeKind.Utc);
        ConfigHelper.AccountFirstRun = true;
        _loop.Clock.Scale = 1.5;
        Start();
        // Nine seconds reach 23:59:59 on the clock but 13.5 at the loop's scale of 1.5, so a
        // refresh that went by game time would come too early here. Play time is unscaled as well:
        // 69 seconds, not 103.5.
        Pass(9);
        Assert.Empty(_refreshed);
        Pass(60);
        Assert.Equal([RefreshDurationType.Daily], _refreshed);
        Assert.Equal(69, _played, 1.0);
    }

    [Fact]
    public void Days_missed_refresh_each_kind_once()
    {
        _time.Now = new DateTime(2026, 12, 20, 12, 0, 0, DateTimeKind.Utc);
        ConfigHelper.AccountFirstRun = true;
        Start();
        _manager.Delete();
        ConfigHelper.AccountFirstRun = false;

        // Ten midnights and two Mondays, the 21st and the 28th, have gone by since the first
        // start, yet each kind fires once. The next dates are counted from the present day, a
        // Wednesday, and not from the missed ones.
        _time.Now = new DateTime(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc);
        Start();
        Pass(5);
        Assert.Equal([RefreshDurationType.Daily, RefreshDurationType.Weekly], _refreshed);
        Assert.Equal(new DateTime(2026, 12, 31), _record.NextDailyRefreshUtcTime);
        Assert.Equal(new DateTime(2027, 1, 4), _record.NextWeeklyRefreshUtcTime);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(30)]
    [InlineData(400)]
    public void A_start_with_a_date_in_the_future_costs_no_daily_refresh(int daysAhead)
    {
        var today = _time.Now;
        _time.Now += TimeSpan.FromDays(daysAhead);
        Start();
        _manager.Delete();
        // Drops what the start under the wrong date raised, so that the Daily found below can only
        // come from after the correction.
        _refreshed.Clear();

        _time.Now = today + TimeSpan.FromMinutes(5);
        Start();
        _time.Now = today + TimeSpan.FromDays(1);
        Pass(1);
        Assert.Contains(RefreshDurationType.Daily, _refreshed);
        Assert.Equal(today.Date.AddDays(2), _record.NextDailyRefreshUtcTime);
    }

    [Fact]
    public void A_clock_put_right_just_after_midnight_brings_no_second_day()
    {
        Start();
        _time.Now = _time.Now.Date.AddDays(1).AddSeconds(1);
        Pass(1);
        _refreshed.Clear();
        // Goes back to about 23:59:32 of the day before, so the midnight already served lies ahead
        // once more.
        _time.Now -= TimeSpan.FromSeconds(30);
        Pass(1);
        Assert.Empty(_refreshed);
    }

    [Fact]
    public void Time_in_the_background_is_no_play()
    {
        Start();
        _manager.Pause = true;
        Pass(60);
        Assert.Equal(0, _played);
    }

    [Fact]
    public void The_time_away_counts_from_when_the_player_was_last_seen()
    {
        Start();
        _manager.ResetLastLogOnTime();
        Pass(30);
        // The 30 seconds just played are not in the 600, so the last-seen time moves on with the
        // frames and doesn't stay at the reset. A clock set to before that time gives 0, not a
        // negative absence.
        _time.Now += TimeSpan.FromMinutes(10);
        Assert.Equal(600, _manager.CalculateLogOffSeconds(), 0.1);
        _time.Now -= TimeSpan.FromDays(1);
        Assert.Equal(0, _manager.CalculateLogOffSeconds());
    }

    /// <summary>Closed for ten minutes, and opened with a date that is off until the computer has asked somebody.</summary>
    [Theory]
    [InlineData(-10_000)]
    [InlineData(-1)]
    [InlineData(1)]
    [InlineData(400)]
    public void Time_played_never_counts_as_absence_because_the_date_was_wrong(int days)
    {
        Start();
        _manager.ResetLastLogOnTime();
        Pass(3000);
        _manager.Delete();
        _time.Now += TimeSpan.FromMinutes(10) + TimeSpan.FromDays(days);
        Start();
        var paid = Welcome();
        Pass(30);
        _time.Now -= TimeSpan.FromDays(days);
        Pass(1);
        // With an early date the total is 630: the ten minutes closed plus the 30 seconds played
        // before the correction. With a date one day ahead it is 600 + 86400 = 87000. The 3000
        // seconds played at first must show up in neither.
        if (_manager.IsBack) paid += Welcome();
        // A date in the future can't be told from a long absence.
        Assert.Equal(days > 0 ? 600 + days * 86400.0 : 630, paid, 2.0);

        Pass(30);
        // A real absence after the correction still has to be noticed between two frames and paid
        // in full.
        _time.Now += TimeSpan.FromHours(2);
        Pass(1);
        Assert.True(_manager.IsBack);
        Assert.Equal(7200, Welcome(), 2.0);
    }

    [Fact]
    public void Putting_the_date_to_and_fro_brings_one_absence()
    {
        Start();
        _manager.ResetLastLogOnTime();
        var paid = 0.0;
        for (var i = 0; i < 10; i++)
        {
            // Only the first of the ten jumps may pay. If each one did, the sum would be 864000
            // instead of 86400.
            _time.Now += TimeSpan.FromDays(1);
            Pass(1);
            if (_manager.IsBack) paid += Welcome();
            _time.Now -= TimeSpan.FromDays(1);
            Pass(1);
        }
        Assert.Equal(86400, paid, 30.0);
    }

    [Fact]
    public void A_date_put_right_neither_rings_for_years_nor_stops_ringing()
    {
        Start();
        var rings = 0;
        var alarm = new TimeCheckForRepeatModel(3600, null, () => rings++);
        _manager.RegistAlarmForRepeatly("tank", alarm);
        alarm.Start();
        // An hourly alarm would owe 240,000 rings for this jump, but the catch-up ends after about
        // a day's worth.
        _time.Now += TimeSpan.FromDays(10_000);
        Pass(0.1);
        Assert.InRange(rings, 24, 25);
        _time.Now -= TimeSpan.FromDays(10_000);
        Pass(0.1);
        Assert.InRange(alarm.RemainToNextSeconds, 0, 3600);
    }

    [Fact]
    public void A_repeating_alarm_catches_up_and_keeps_what_had_passed_while_paused()
    {
        Start();
        var rings = 0;
        var alarm = new TimeCheckForRepeatModel(3600, null, () => rings++);
        _manager.RegistAlarmForRepeatly("tank", alarm);
        alarm.Start();
        // 130 minutes hold two full hours, so it rings twice, and the ten minutes left over leave
        // 50 until the next ring. The two days spent paused change neither number.
        _time.Now += TimeSpan.FromMinutes(130);
        Pass(0.1);
        Assert.Equal(2, rings);
        Assert.Equal(50 * 60, alarm.RemainToNextSeconds, 1.0);
        alarm.Pause();
        _time.Now += TimeSpan.FromDays(2);
        Pass(0.1);
        alarm.Resume();
        Assert.Equal(2, rings);
        Assert.Equal(50 * 60, alarm.RemainToNextSeconds, 1.0);
    }

    /// <summary>
    /// Called again after Delete, it stands for the next launch on the same record.
    /// </summary>
    void Start()
    {
        _manager.CalculateLogOffSeconds();
        _manager.StartTimer((_, seconds) => _played += seconds);
    }

    /// <summary>
    /// Reads before it resets, because the reset makes now the new starting point and the absence
    /// would be lost.
    /// </summary>
    double Welcome()
    {
        var away = _manager.CalculateLogOffSeconds();
        _manager.ResetLastLogOnTime();
        return away;
    }

    /// <summary>
    /// Taking off 0.1 again and again isn't exact, so there can be one step too many: Pass(1) makes
    /// eleven. Expected times therefore need some tolerance.
    /// </summary>
    void Pass(double seconds)
    {
        for (; seconds > 0; seconds -= 0.1)
        {
            _time.Now += TimeSpan.FromSeconds(0.1);
            _loop.Step(0.1);
        }
    }

    sealed class Broken : IRefreshable
    {
        public void Refresh(RefreshDurationType durationType) => throw new InvalidOperationException("broken on purpose");
    }

    sealed class SteppedTime : TimeProvider
    {
        public DateTime Now { get; set; } = new(2026, 12, 25, 12, 0, 0, DateTimeKind.Utc);

        /// <summary>
        /// The conversion to DateTimeOffset goes by the DateTime's Kind, so Now has to stay Utc or
        /// the machine's time zone would slip in. Date and the Add methods keep the Kind.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => Now;
    }
}
