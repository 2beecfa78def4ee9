using System.Globalization;
using System.Numerics;

namespace Quellor.Game.Storage;

/// <summary>Dates and big numbers as texts that mean the same on every computer.</summary>
public static class SaveText
{
    /// <summary>"12/25/2026 06:30:00", without a zone: the game saves universal time.</summary>
    public static string OfDate(DateTime date) => date.ToString(CultureInfo.InvariantCulture);

    public static DateTime? ToDate(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;

    public static string OfNumber(BigInteger number) => number.ToString(CultureInfo.InvariantCulture);

    public static BigInteger ToNumber(string text) =>
        BigInteger.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : BigInteger.Zero;
}
