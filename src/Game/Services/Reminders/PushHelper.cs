using Quellor.Engine;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;

namespace Quellor.Game.Services.Reminders;

/// <summary>Turns the reminders that features ask for into texts of the player's language. When they are due, the features decide.</summary>
public static class PushHelper
{
    const string First7DaysKey = "First7DaysKey";
    const int WelcomeDays = 7;

    static Dictionary<PushType, Push> _rows = [];
    static PrefsFacade _preferences = PrefsFacade.Default;

    public static ILocalNotifications Notifications { get; set; } = new MobileNotificationConnector();

    /// <summary>Needs the tables.</summary>
    public static void Init(PrefsFacade? preferences = null)
    {
        _preferences = preferences ?? PrefsFacade.Default;
        _rows = Push.Manager.Where(row => row.PushType != PushType.DayOfWeek).ToDictionary(row => row.PushType);
        ApplySwitches();
        SetLocalPush_First7Days();
        SetEvents();
    }

    /// <summary>Takes over the player's switches; call it whenever they have changed.</summary>
    public static void ApplySwitches() => Notifications.Allow(ConfigHelper.AllPush, ConfigHelper.NightPush);

    public static Push GetPush(PushType type) => _rows[type];

    /// <summary>Does nothing in a visit that was never set up to remind anybody.</summary>
    /// <param name="pushTime">Local time.</param>
    public static void Send(PushType type, DateTime pushTime)
    {
        if (_rows.TryGetValue(type, out var row)) Send(row, row.PushId, pushTime);
    }

    public static void Cancel(PushType type)
    {
        if (_rows.TryGetValue(type, out var row)) Notifications.Cancel(row.PushId);
    }

    public static void CancelAll() => Notifications.CancelAll();

    /// <summary>
    /// One a day through the first week. Reminders don't outlive the game, so each start registers those that are still to come.
    /// </summary>
    static void SetLocalPush_First7Days()
    {
        var today = DateOnly.FromDateTime(TimeHelper.Now);
        var firstDay = _preferences.GetInt(First7DaysKey);
        if (firstDay == 0)
        {
            firstDay = today.DayNumber + 1;
            _preferences.SetInt(First7DaysKey, firstDay);
            _preferences.Save();
        }

        var row = GetPush(PushType.First7Days);
        for (var i = 0; i < WelcomeDays; i++)
        {
            var time = DateOnly.FromDayNumber(firstDay + i).ToDateTime(new TimeOnly(row.PushTime, 0));
            if (time > TimeHelper.Now) Send(row, row.PushId + i, time);
        }
    }

    /// <summary>What the table wants to say every day.</summary>
    static void SetEvents()
    {
        Notifications.ClearEventNotification();
        foreach (var row in Push.Manager.Where(row => row is { PushType: PushType.DayOfWeek, PushDayType: PushDayType.Everyday }))
        {
            var (title, text) = Say(row);
            Notifications.AddEventNotification(new TimeOnly(row.PushTime, 0), title, text, row.PushIconName);
        }
    }

    static void Send(Push row, int id, DateTime time)
    {
        var (title, text) = Say(row);
        Notifications.Register(new Reminder(id, title, text, time, row.PushIconName));
        Log.Debug("PushHelper", $"SetLocalPush pushId: {id}, pushTitle: {title}, pushInfo: {text}, pushTime: {time}");
    }

    static (string Title, string Text) Say(Push row) => (LocalizeHelper.FromName(Draw(row.TitleIndex)), LocalizeHelper.FromDescription(Draw(row.DescIndex)));

    static string Draw(string terms) => terms.Split('|').Choice();
}
