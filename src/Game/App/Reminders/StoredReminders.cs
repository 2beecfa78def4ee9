namespace Quellor.Game.App.Reminders;

/// <summary>A desktop has nobody who could remind once the game is closed: what is registered is kept, and nothing is shown.</summary>
public sealed class StoredReminders : ILocalNotifications
{
    readonly SortedDictionary<int, Reminder> _reminders = [];

    public IReadOnlyCollection<Reminder> Reminders => _reminders.Values;

    public void Allow(bool all, bool atNight)
    {
    }

    public void Register(Reminder reminder) => _reminders[reminder.Id] = reminder;

    public void Cancel(int id) => _reminders.Remove(id);

    public void CancelAll() => _reminders.Clear();
}
