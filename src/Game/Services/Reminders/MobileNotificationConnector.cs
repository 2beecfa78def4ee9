using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;

namespace Quellor.Game.Services.Reminders;

/// <summary>
/// Shows what is due while the game is minimised, and never during play. Nights are quiet: without the player's leave only the first
/// reminder of a night comes, and in the morning. Once the game is closed nobody is there to remind.
/// </summary>
public sealed class MobileNotificationConnector(Action<string, string> show) : ILocalNotifications
{
    const int StartNightHour = 22, EndNightHour = 10;
    const int EventIdentifier = 100000;

    // By id, in the order in which they were first registered.
    readonly OrderedDictionary<int, Reminder> _reminders = [];
    readonly List<(TimeOnly Time, string Title, string Text, string IconName)> _events = [];
    readonly List<Reminder> _planned = [];
    CancellationTokenSource? _watch;
    bool _all = true, _atNight;

    public MobileNotificationConnector() : this(HostSystem.Notify) => AppHelper.BackgroundChanged += SetBackground;

    public IReadOnlyCollection<Reminder> Reminders => _reminders.Values;

    /// <summary>For how many days, today included, the daily ones go on while nobody looks in.</summary>
    public int EventDurationDays { get; set; } = 7;

    public void Allow(bool all, bool atNight) => (_all, _atNight) = (all, atNight);

    public void Register(Reminder reminder) => _reminders[reminder.Id] = reminder;

    public void Cancel(int id) => _reminders.Remove(id);

    public void CancelAll() => _reminders.Clear();

    public void AddEventNotification(TimeOnly time, string title, string text, string iconName) => _events.Add((time, title, text, iconName));

    public void ClearEventNotification() => _events.Clear();

    public void SetBackground(bool inBackground)
    {
        _watch?.Cancel();
        _watch = null;
        _planned.Clear();
        if (!inBackground || !_all) return;
        Plan();
        PlanEvents();
        _watch = new CancellationTokenSource();
        WatchAsync(_watch.Token).Forget();
    }

    void Plan()
    {
        var isNightTaken = false;
        foreach (var reminder in _reminders.Values.Where(r => !TimeHelper.ExpiredLocalTime(r.Time)).ToArray())
            if (_atNight || !IsNight(reminder.Time)) _planned.Add(reminder);
            else if (!isNightTaken)
            {
                isNightTaken = true;
                // Kept, so that a player who looks in at night still gets it in the morning.
                _planned.Add(_reminders[reminder.Id] = reminder with { Time = EndOfNight(reminder.Time) });
            }
    }

    void PlanEvents()
    {
        var id = EventIdentifier;
        for (var day = 0; day < EventDurationDays; day++)
            foreach (var (time, title, text, icon) in _events)
                if (TimeHelper.Now.Date.AddDays(day) + time.ToTimeSpan() is var due && due > TimeHelper.Now) _planned.Add(new Reminder(id++, title, text, due, icon));
    }

    async Task WatchAsync(CancellationToken token)
    {
        while (_planned.Count > 0)
        {
            await Frame.DelayUnscaled(1, token);
            foreach (var due in _planned.Where(r => TimeHelper.ExpiredLocalTime(r.Time)).ToArray())
            {
                _planned.Remove(due);
                Log.Debug(nameof(MobileNotificationConnector), "SendGeneralPush " + due.Title);
                show(due.Title, due.Text);
            }
        }
    }

    static bool IsNight(DateTime time) => time.Hour is >= StartNightHour or < EndNightHour;

    static DateTime EndOfNight(DateTime time) => time.Date.AddDays(time.Hour >= StartNightHour ? 1 : 0).AddHours(EndNightHour);
}
