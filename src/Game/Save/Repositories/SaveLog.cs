using System.Globalization;

namespace Quellor.Game.Save.Repositories;

/// <summary>Logs kept with the save: lines that begin with the day of the year, gone after three days.</summary>
static class SaveLog
{
    const int DaysKept = 3;

    /// <summary>The first line of a day clears away the old ones: the game may stay open for days.</summary>
    public static void Add(List<string> lines, string line, DateTime today)
    {
        if (lines.Count > 0 && AgeOf(lines[^1], today) != 0) RemoveOld(lines, today);
        lines.Add(line);
    }

    public static void RemoveOld(List<string> lines, DateTime today) => lines.RemoveAll(line => AgeOf(line, today) is not (>= 0 and <= DaysKept));

    static int? AgeOf(string line, DateTime today)
    {
        if (!int.TryParse(line.Split('_')[0], NumberStyles.None, CultureInfo.InvariantCulture, out var day)) return null;
        var age = today.DayOfYear - day;
        return age < 0 ? age + 365 : age;
    }
}
