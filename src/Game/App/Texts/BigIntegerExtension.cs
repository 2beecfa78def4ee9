using System.Globalization;
using System.Numerics;

namespace Quellor.Game.App.Texts;

/// <summary>
/// Numbers that grow without bound, written short: 1.234a, 56.7b, 8c. The letter stands for thousands, millions and so on; after z come
/// aa, ab, ac. Strengths and damage keep their figures as long as players can read them at a glance.
/// </summary>
public static class BigIntegerExtension
{
    /// <summary>Up to here numbers are written whole.</summary>
    const double Whole = 100_000;

    public static readonly BigInteger BaseValueForPercentToBigInteger = 10000;

    /// <summary>Keeps the faults of binary fractions out of the rounding.</summary>
    const double Hair = 1e-6;

    /// <summary>As far as a double reaches. Parsed, as repeated products would drift.</summary>
    static readonly double[] PowersOfTen =
        [.. Enumerable.Range(0, 309).Select(power => double.Parse($"1e{power}", CultureInfo.InvariantCulture))];

    /// <summary>What stands behind a number: nothing, then one letter for each unit.</summary>
    public static IReadOnlyList<string> PointString { get; private set; } = ["", .. Enumerable.Range('a', 26).Select(letter => $"{(char)letter}")];

    /// <summary>Digits from one unit to the next.</summary>
    public static int NumericLength { get; set; } = new PointStringSetting().NumberOfDigitsForPointStr;

    /// <summary>Decimals before a letter, at most.</summary>
    public static int DecimalPointLength { get; set; } = new PointStringSetting().NumberOfDigitsForDecimalPoint;

    static int Units => (PowersOfTen.Length - 1) / NumericLength + 1;

    /// <summary>Other letters, the first for numbers without one.</summary>
    public static void OverridePointString(IReadOnlyList<string> pointString) => PointString = pointString;

    public static string ToPointString(this BigInteger amount) => ((double)amount).ToPointString();

    public static string ToPointString(this long amount) => ((double)amount).ToPointString();

    /// <summary>Small numbers are shown on small buttons: two decimals do.</summary>
    public static string ToPointString(this int amount) => Write(amount, 2);

    public static string ToPointString(this double amount) => Write(amount, DecimalPointLength);

    /// <summary>Whole units, for those who count in them: 1,999,999 is 1b.</summary>
    public static string ToOriginPointString(this BigInteger amount)
    {
        var unit = UnitOf((double)amount);
        return (amount / BigInteger.Pow(10, unit * NumericLength)).ToString("N0", CultureInfo.InvariantCulture) + Letters(unit);
    }

    /// <summary>What is owned or dealt, read in passing: 12,345, then three figures. The rest is cut off: nobody has more than is shown.</summary>
    public static string ToShortString(this BigInteger amount) => ((double)amount).ToShortString();

    public static string ToShortString(this int amount) => ((double)amount).ToShortString();

    /// <param name="whole">Up to here it is written whole.</param>
    public static string ToShortString(this double amount, double whole = Whole) => WriteShort(amount, whole, amount => Math.Truncate(amount + Math.Sign(amount) * Hair));

    /// <summary>The same for prices, rounded up: whoever seems to have enough can pay.</summary>
    public static string ToPriceString(this int amount) => ((double)amount).ToPriceString();

    public static string ToPriceString(this double amount, double whole = Whole) => WriteShort(amount, whole, amount => Math.Ceiling(amount - Hair));

    /// <summary>For stats, where each step shall be seen: large ones keep their decimals.</summary>
    public static string ToStatString(this BigInteger amount) => BigInteger.Abs(amount) >= (BigInteger)Whole ? amount.ToPointString() : amount.ToString("N0", CultureInfo.InvariantCulture);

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

    static string WriteShort(double amount, double mostWhole, Func<double, double> round)
    {
        if (!double.IsFinite(amount)) return "∞";
        var whole = round(amount) + 0.0;
        if (Math.Abs(whole) < mostWhole) return whole.ToString("N0", CultureInfo.InvariantCulture);
        var unit = UnitOf(whole);
        var shown = Figures(unit);
        // 999.9a, rounded up, is 1b.
        if (Math.Abs(shown) >= PowersOfTen[NumericLength] && unit + 1 < Units) shown = Figures(++unit);
        return shown.ToString("0.##", CultureInfo.InvariantCulture) + Letters(unit);

        double Figures(int unit)
        {
            var part = amount / PowersOfTen[unit * NumericLength];
            var scale = Math.Abs(part) switch { >= 100 => 1, >= 10 => 10, _ => 100 };
            return round(part * scale) / scale;
        }
    }

    static string Write(double amount, int decimals)
    {
        if (!double.IsFinite(amount)) return "∞";
        // Adding zero turns the "-0" of a small negative into 0.
        var whole = Math.Round(amount, MidpointRounding.AwayFromZero) + 0.0;
        var unit = UnitOf(whole);
        return unit == 0
            ? whole.ToString("N0", CultureInfo.InvariantCulture)
            : Math.Round(amount / PowersOfTen[unit * NumericLength], decimals, MidpointRounding.AwayFromZero).ToString(CultureInfo.InvariantCulture) + Letters(unit);
    }

    static int UnitOf(double whole)
    {
        var unit = 0;
        while (unit + 1 < Units && Math.Abs(whole) >= PowersOfTen[(unit + 1) * NumericLength]) unit++;
        return unit;
    }

    static string Letters(int unit)
    {
        if (unit < PointString.Count) return PointString[unit];
        var (before, last) = Math.DivRem(unit - 1, PointString.Count - 1);
        return Letters(before) + PointString[last + 1];
    }
}
