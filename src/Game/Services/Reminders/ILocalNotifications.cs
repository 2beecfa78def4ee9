namespace Quellor.Game.Services.Reminders;

/// <summary>Reminds the player of the game while it isn't in front.</summary>
public interface ILocalNotifications
{
    /// <summary>Whether reminders are shown at all, and whether at night too.</summary>
    void Allow(bool all, bool atNight);

    /// <summary>Replaces an earlier reminder of that id.</summary>
    void Register(Reminder reminder);

    void Cancel(int id);

    void CancelAll();

    /// <summary>Comes every day at that time, at night too.</summary>
    void AddEventNotification(TimeOnly time, string title, string text, string iconName);

    void ClearEventNotification();
}

/// <param name="Time">Local time.</param>
public sealed record Reminder(int Id, string Title, string Text, DateTime Time, string IconName);
