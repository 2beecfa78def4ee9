using System.Globalization;

namespace Quellor.Game.Save.Storage;

/// <summary>Dates and big numbers as texts that mean the same on every computer.</summary>
public static class SaveText
{
    /// <summary>"12/25/2026 06:30:00", without a zone: the game saves universal time.</summary>
    public static string OfDate(DateTime date) => date.ToString(CultureInfo.InvariantCulture);

    public static DateTime? ToDate(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;
}
