namespace Quellor.Game.App.Clocks;

/// <summary>The next date of the daily, weekly and monthly refreshes.</summary>
public static class DateTimeExtension
{
    /// <summary>Today, while its hour is still to come; else tomorrow.</summary>
    public static DateTime Tomorrow(this DateTime time, int hour, int minute, int second) =>
        time.Date.AddDays(time.Hour < hour ? 0 : 1).Add(new TimeSpan(hour, minute, second));

    public static DateTime NextWeek(this DateTime time, DayOfWeek day, int hour, int minute, int second)
    {
        var days = (day - time.DayOfWeek + 7) % 7;
        if (days == 0 && time.Hour >= hour) days = 7;
        return time.Date.AddDays(days).Add(new TimeSpan(hour, minute, second));
    }

    /// <summary>Always in the month to come, whatever the day is now.</summary>
    public static DateTime NextMonthly(this DateTime time, int day, int hour, int minute, int second)
    {
        var month = time.AddMonths(1);
        return new DateTime(month.Year, month.Month, day, hour, minute, second, time.Kind);
    }
}
