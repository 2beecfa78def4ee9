using System.Globalization;
using System.Numerics;

namespace Quellor.Game.App.Texts;

/// <summary>
/// Numbers that grow without bound, written short: 1.234a, 56.7b, 8c. The letter stands for thousands, millions and so on; after z
/// come aa, ab, ac.
/// </summary>
public static class BigIntegerExtension
{
    public static readonly BigInteger BaseValueForPercentToBigInteger = 10000;

    /// <summary>1, a thousand, a million ... as far as a double reaches. Parsed, as repeated products would drift.</summary>
    static readonly double[] Units =
        [.. Enumerable.Range(0, 103).Select(unit => double.Parse($"1e{unit * 3}", CultureInfo.InvariantCulture))];

    public static string ToPointString(this BigInteger amount) => ((double)amount).ToPointString();

    public static string ToPointString(this long amount) => ((double)amount).ToPointString();

    /// <summary>Small numbers are shown on small buttons: two decimals do.</summary>
    public static string ToPointString(this int amount) => Write(amount, "#.##");

    public static string ToPointString(this double amount) => Write(amount, "#.###");

    /// <summary>Three figures, for what is read in passing: 1.23a, 45.6a, 789a.</summary>
    public static string ToShortString(this BigInteger amount) => ((double)amount).ToShortString();

    public static string ToShortString(this double amount)
    {
        if (!double.IsFinite(amount)) return "∞";
        var unit = UnitOf(Math.Round(amount, MidpointRounding.AwayFromZero));
        var shown = amount / Units[unit];
        // Cut off instead of rounded, or 999.9a would become 1,000a.
        var scale = Math.Abs(shown) switch { >= 100 => 1, >= 10 => 10, _ => 100 };
        return unit == 0 ? amount.ToPointString() : (Math.Truncate(shown * scale + Math.Sign(shown) * 1e-6) / scale).ToString("0.##", CultureInfo.InvariantCulture) + Letters(unit);
    }

    /// <summary>A factor counts in steps of a ten-thousandth; what is smaller is cut off.</summary>
    public static BigInteger MultiplyWithRealNumber(this BigInteger value, double factor) =>
        value * new BigInteger(factor * 10000) / 10000;

    public static BigInteger MultiplyWithRealNumber(this BigInteger value, float factor) =>
        value * new BigInteger(factor * 10000f) / 10000;

    public static BigInteger Sum(this IEnumerable<BigInteger> numbers) => numbers.Aggregate(BigInteger.Zero, BigInteger.Add);

    static string Write(double amount, string decimals)
    {
        if (!double.IsFinite(amount)) return "∞";
        // Adding zero turns the "-0" of a small negative into 0.
        var whole = Math.Round(amount, MidpointRounding.AwayFromZero) + 0.0;
        var unit = UnitOf(whole);
        return unit == 0
            ? whole.ToString("N0", CultureInfo.InvariantCulture)
            : (amount / Units[unit]).ToString(decimals, CultureInfo.InvariantCulture) + Letters(unit);
    }

    static int UnitOf(double whole)
    {
        var unit = 0;
        while (unit + 1 < Units.Length && Math.Abs(whole) >= Units[unit + 1]) unit++;
        return unit;
    }

    static string Letters(int unit)
    {
        var (before, last) = Math.DivRem(unit - 1, 26);
        return (before > 0 ? Letters(before) : "") + (char)('a' + last);
    }
}
