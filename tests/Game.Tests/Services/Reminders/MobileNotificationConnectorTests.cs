/*
 * Lets hours go by on a clock of its own and checks which reminders MobileNotificationConnector
 * shows and when. Time hands _now to the static TimeHelper.Clock, Pass moves _now on and runs the
 * loop so that the connector can act, and its callback writes title, day and time to _shown.
 * Dispose puts the system clock back for other tests.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.Services.Reminders;

namespace Quellor.Game.Tests.Services.Reminders;

public sealed class MobileNotificationConnectorTests : IDisposable
{
    static readonly DateTime Evening = new(2026, 12, 31, 21, 0, 0, DateTimeKind.Utc);

    readonly GameLoop _loop = new();
    readonly List<string> _shown = [];
    readonly MobileNotificationConnector _reminders;
    DateTime _now = Evening;

    public MobileNotificationConnectorTests()
    {
        // _now is read when the reminder is shown, so the text tells when it really came and not
        // when it was due.
        _reminders = new MobileNotificationConnector((title, _) => _shown.Add($"{title} {_now:dd HH:mm}"));
        TimeHelper.Clock = new GameClock(new Time(this));
        _loop.Step(0);
        // Counted from 21:00 these are 21:30, 23:00, midnight and 10:30 the next morning.
        double[] hoursFromNow = [0.5, 2, 3, 13.5];
        foreach (var (id, hours) in hoursFromNow.Index()) _reminders.Register(new Reminder(id, $"{id}", "", Evening.AddHours(hours), ""));
    }

    public void Dispose()
    {
        TimeHelper.Clock = new GameClock(TimeProvider.System);
        _loop.Dispose();
    }

    /// <summary>
    /// With quiet nights, reminders 1 and 2 both fall into the night: 1 is put off to 10:00 and 2
    /// is dropped. Reminder 3 is due at 10:30 and keeps its time.
    /// </summary>
    [Theory]
    [InlineData(false, "0 31 21:30|1 01 10:00|3 01 10:30")]
    [InlineData(true, "0 31 21:30|1 31 23:00|2 01 00:00|3 01 10:30")]
    public void Nights_are_quiet_unless_the_player_allows_them(bool atNight, string expected)
    {
        _reminders.Allow(all: true, atNight);
        _reminders.SetBackground(true);
        Pass(hours: 15);
        Assert.Equal(expected, string.Join('|', _shown));
    }

    [Fact]
    public void The_first_registered_reminder_of_a_night_comes_in_the_morning_also_to_who_looks_in_before()
    {
        _reminders.CancelAll();
        // The ids run against the order of registration, so choosing the lowest id would bring up
        // "second" and fail.
        _reminders.Register(new Reminder(7, "first", "", Evening.AddHours(2), ""));
        _reminders.Register(new Reminder(1, "second", "", Evening.AddHours(2.5), ""));
        _reminders.Allow(all: true, atNight: false);
        _reminders.SetBackground(true);
        Pass(hours: 3);
        // It is midnight now and both reminders were due. Opening the game and leaving it again
        // must not lose the one that waits for the morning.
        _reminders.SetBackground(false);
        _reminders.SetBackground(true);
        Pass(hours: 12);
        Assert.Equal(["first 01 10:00"], _shown);
    }

    [Fact]
    public void Nothing_comes_during_play_or_against_the_players_will()
    {
        Pass(hours: 1);
        _reminders.SetBackground(true);
        _reminders.SetBackground(false);
        Pass(hours: 15);
        // Back to the evening, so that the reminders' times lie ahead once more and only the
        // player's refusal can keep them away.
        _now = Evening;
        _reminders.Allow(all: false, atNight: true);
        _reminders.SetBackground(true);
        Pass(hours: 15);
        Assert.Empty(_shown);
    }

    [Fact]
    public void Daily_ones_come_for_as_many_days_as_wanted()
    {
        _reminders.CancelAll();
        _reminders.EventDurationDays = 2;
        _reminders.AddEventNotification(new TimeOnly(12, 0), "noon", "", "");
        _reminders.AddEventNotification(new TimeOnly(23, 0), "night", "", "");
        _reminders.SetBackground(true);
        // 50 hours reach 23:00 on 2 January. Noon of that day lies within them and still brings
        // nothing, because the two days wanted are 31 December and 1 January.
        Pass(hours: 50);
        Assert.Equal(["night 31 23:00", "noon 01 12:00", "night 01 23:00"], _shown);
    }

    void Pass(double hours)
    {
        // One minute at a time, since the expected times are exact to the minute. Each gets 1.1
        // seconds of the loop for the connector to notice it.
        for (var minute = 0; minute < hours * 60; minute++)
        {
            _now = _now.AddMinutes(1);
            _loop.Run(1.1);
        }
    }

    sealed class Time(MobileNotificationConnectorTests test) : TimeProvider
    {
        /// <summary>
        /// Fixed to UTC, so that the hours of the night don't depend on the time zone of the
        /// machine.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => test._now;
    }
}
