/*
 * Checks which reminders PushHelper registers for a new player's first week, and that a kind has
 * only one reminder at a time. The constructor reads the push table and puts its own connector
 * into the static PushHelper. StartAt plays a start of the game by setting the clock and calling
 * Init, always with the same preferences, so what an earlier start stored there is found again.
 */
using Quellor.Engine;
using Quellor.Game.App.Clocks;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Reminders;

namespace Quellor.Game.Tests.Services.Reminders;

public sealed class PushHelperTests : IDisposable
{
    readonly MobileNotificationConnector _reminders = new((_, _) => { });
    readonly PrefsFacade _preferences = new(Path.Combine(Directory.CreateTempSubdirectory("quellor-").FullName, "preferences.json"));
    /// <summary>
    /// Taken before StartAt replaces the static clock, so that Dispose can give it back.
    /// </summary>
    readonly GameClock _clock = TimeHelper.Clock;

    public PushHelperTests()
    {
        Push.Manager.Read(new LoadFromResources(Path.Combine(AppContext.BaseDirectory, "content", "tables")))();
        PushHelper.Notifications = _reminders;
    }

    public void Dispose()
    {
        PushHelper.Notifications = new MobileNotificationConnector((_, _) => { });
        TimeHelper.Clock = _clock;
    }

    [Fact]
    public void The_first_week_has_a_reminder_a_day_also_after_restarts()
    {
        var start = new DateTime(2026, 3, 30, 12, 0, 0, DateTimeKind.Local);
        StartAt(start);
        var first = PushHelper.GetPush(PushType.First7Days).PushId;
        Assert.Equal(Enumerable.Range(first, 7), _reminders.Reminders.Select(r => r.Id));
        Assert.Equal(new DateTime(2026, 3, 31), _reminders.Reminders.First().Time.Date);

        // Empties the list, so what is counted next comes from the second start alone.
        _reminders.CancelAll();
        StartAt(start.AddDays(3));
        // 6 April is seven days after 30 March, so the week still counts from the first start and
        // not from this one on 2 April.
        Assert.Equal(new DateTime(2026, 4, 6), _reminders.Reminders.Last().Time.Date);
        // 3 to 6 April make four. The fifth is the one of 2 April itself, which counts only if its
        // hour is later than noon.
        Assert.InRange(_reminders.Reminders.Count, 4, 5);

        _reminders.CancelAll();
        StartAt(start.AddDays(30));
        Assert.Empty(_reminders.Reminders);
    }

    [Fact]
    public void A_reminder_of_the_same_kind_replaces_the_one_before()
    {
        StartAt(new DateTime(2026, 3, 30, 12, 0, 0, DateTimeKind.Local));
        // The start has registered the first week, which would get in the way of Single below.
        _reminders.CancelAll();
        var later = new DateTime(2026, 5, 1, 9, 0, 0);

        PushHelper.Send(PushType.LeagueEnd, later.AddDays(-1));
        PushHelper.Send(PushType.LeagueEnd, later);
        // Single throws if the first of the two is still there, and the time shows that the later
        // call won.
        Assert.Equal(later, _reminders.Reminders.Single().Time);

        PushHelper.Cancel(PushType.LeagueEnd);
        Assert.Empty(_reminders.Reminders);
    }

    void StartAt(DateTime now)
    {
        TimeHelper.Clock = new GameClock(new Server.TestClock { Now = now });
        PushHelper.Init(_preferences);
    }
}
