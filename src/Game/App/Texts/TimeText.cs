namespace Quellor.Game.App.Texts;

/// <summary>How long something takes.</summary>
public static class TimeText
{
    /// <summary>"04:51"; hours count on as minutes.</summary>
    public static string Clock(double seconds) => $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";

    /// <summary>"5 h 12 min"</summary>
    public static string Words(TimeSpan left)
    {
        var minutes = Math.Max(1, (int)Math.Ceiling(left.TotalMinutes));
        if (minutes < 60) return LocalizeHelper.FromDescription("DESC_MINUTE", minutes);
        var hours = LocalizeHelper.FromDescription("DESC_HOUR", minutes / 60);
        return minutes % 60 == 0 ? hours : $"{hours} {LocalizeHelper.FromDescription("DESC_MINUTE", minutes % 60)}";
    }
}
