using System.Globalization;
using System.Numerics;

namespace Quellor.Game.App.Texts;

/// <summary>
/// Numbers that grow without bound. What players can still read at a glance is written whole, on every screen alike; larger ones are
/// written short: 123a, 56.7b, 8c. The letter stands for thousands, millions and so on; after z come aa, ab, ac.
/// </summary>
public static class BigIntegerExtension
{
    /// <summary>Up to here numbers are written whole.</summary>
    const double Whole = 100_000;

    public static readonly BigInteger BaseValueForPercentToBigInteger = 10000;

    /// <summary>Keeps the faults of binary fractions out of the rounding.</summary>
    const double Hair = 1e-6;

    /// <summary>1, a thousand, a million ... as far as a double reaches. Parsed, as repeated products would drift.</summary>
    static readonly double[] Units =
        [.. Enumerable.Range(0, 103).Select(unit => double.Parse($"1e{unit * 3}", CultureInfo.InvariantCulture))];

    public static string ToPointString(this BigInteger amount) => ((double)amount).ToPointString();

    public static string ToPointString(this long amount) => ((double)amount).ToPointString();

    /// <summary>Small numbers are shown on small buttons: two decimals do.</summary>
    public static string ToPointString(this int amount) => Write(amount, "#.##");

    public static string ToPointString(this double amount) => Write(amount, "#.###");

    /// <summary>What is owned or dealt, read in passing: 12,345, then three figures. The rest is cut off: nobody has more than is shown.</summary>
    public static string ToShortString(this BigInteger amount) => ((double)amount).ToShortString();

    public static string ToShortString(this int amount) => ((double)amount).ToShortString();

    public static string ToShortString(this double amount) => WriteShort(amount, amount => Math.Truncate(amount + Math.Sign(amount) * Hair));

    /// <summary>The same for prices, rounded up: whoever seems to have enough can pay.</summary>
    public static string ToPriceString(this int amount) => ((double)amount).ToPriceString();

    public static string ToPriceString(this double amount) => WriteShort(amount, amount => Math.Ceiling(amount - Hair));

    /// <summary>For stats, where each step shall be seen: large ones keep their decimals.</summary>
    public static string ToStatString(this BigInteger amount) => IsShort((double)amount) ? amount.ToPointString() : amount.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>Whether an amount is written with a letter.</summary>
    public static bool IsShort(double amount) => Math.Abs(amount) >= Whole;

    /// <summary>A factor counts in steps of a ten-thousandth; what is smaller is cut off.</summary>
    public static BigInteger MultiplyWithRealNumber(this BigInteger value, double factor) =>
        value * new BigInteger(factor * 10000) / 10000;

    public static BigInteger MultiplyWithRealNumber(this BigInteger value, float factor) =>
        value * new BigInteger(factor * 10000f) / 10000;

    /// <summary>Rounded down.</summary>
    public static BigInteger Sqrt(this BigInteger number)
    {
        if (number < 4) return number.IsZero ? 0 : 1;
        // Newton's way from above: it falls until it is there.
        var root = BigInteger.One << (int)(number.GetBitLength() / 2 + 1);
        while ((root + number / root) / 2 is var closer && closer < root) root = closer;
        return root;
    }

    public static BigInteger Sum(this IEnumerable<BigInteger> numbers) => numbers.Aggregate(BigInteger.Zero, BigInteger.Add);

    static string WriteShort(double amount, Func<double, double> round)
    {
        if (!double.IsFinite(amount)) return "∞";
        var whole = round(amount) + 0.0;
        if (!IsShort(whole)) return whole.ToString("N0", CultureInfo.InvariantCulture);
        var unit = UnitOf(whole);
        var shown = Figures(unit);
        // 999.9a, rounded up, is 1b.
        if (Math.Abs(shown) >= 1000 && unit + 1 < Units.Length) shown = Figures(++unit);
        return shown.ToString("0.##", CultureInfo.InvariantCulture) + Letters(unit);

        double Figures(int unit)
        {
            var part = amount / Units[unit];
            var scale = Math.Abs(part) switch { >= 100 => 1, >= 10 => 10, _ => 100 };
            return round(part * scale) / scale;
        }
    }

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
