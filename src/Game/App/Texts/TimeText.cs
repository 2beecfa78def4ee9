namespace Quellor.Game.App.Texts;

/// <summary>How long something takes.</summary>
public static class TimeText
{
    /// <summary>"04:51", or "1:04:51" from an hour on.</summary>
    public static string Clock(double seconds)
    {
        var whole = (int)seconds;
        return whole < 3600 ? $"{whole / 60:00}:{whole % 60:00}" : $"{whole / 3600}:{whole / 60 % 60:00}:{whole % 60:00}";
    }

    /// <summary>"5 h 12 min"</summary>
    public static string Words(TimeSpan left)
    {
        var minutes = Math.Max(1, (int)Math.Ceiling(left.TotalMinutes));
        if (minutes < 60) return LocalizeHelper.FromDescription("DESC_MINUTE", minutes);
        return minutes % 60 == 0 ? LocalizeHelper.FromDescription("DESC_HOUR", minutes / 60) : LocalizeHelper.FromDescription("DESC_HOUR_MINUTE", minutes / 60, minutes % 60);
    }

    /// <summary>"6 h", or "3 d" from a day on: when something is back for certain.</summary>
    public static string RoundedUp(TimeSpan left) => left.TotalDays >= 1
        ? LocalizeHelper.FromDescription("DESC_DAY", (int)Math.Ceiling(left.TotalDays))
        : LocalizeHelper.FromDescription("DESC_HOUR", Math.Max(1, (int)Math.Ceiling(left.TotalHours)));

    /// <summary>The largest unit that isn't 0; nothing once the time is up.</summary>
    public static string? LargestUnit(TimeSpan left) => left switch
    {
        { TotalDays: >= 1 } => LocalizeHelper.FromDescription("DESC_DAY", left.Days),
        { TotalHours: >= 1 } => LocalizeHelper.FromDescription("DESC_HOUR", left.Hours),
        { TotalMinutes: >= 1 } => LocalizeHelper.FromDescription("DESC_MINUTE", left.Minutes),
        { TotalSeconds: >= 1 } => LocalizeHelper.FromDescription("DESC_SECOND", left.Seconds),
        _ => null,
    };
}
