using System.Globalization;
using System.Numerics;

namespace Quellor.Game.MasterData;

/// <summary>The cells of one line, taken from left to right.</summary>
public sealed class Cells(params string[] cells)
{
    const NumberStyles Real = NumberStyles.Float | NumberStyles.AllowThousands;
    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    int _next;

    /// <summary>For a row made in code: every column starts at its default.</summary>
    public static Cells None => new();

    /// <summary>Where the cell taken last stands, from 0.</summary>
    internal int Position => _next - 1;
    internal string Last => cells[Position];

    public string Text() => cells.Length == 0 ? "" : cells[_next++];

    /// <summary>Only "1" is true.</summary>
    public bool Bool() => Text() == "1";

    public int Int() => Read(ParseInt);

    public float Float() => Read(cell => float.Parse(cell, Real, Invariant));

    public double Double() => Read(ParseDouble);

    public TEnum Enum<TEnum>() where TEnum : struct, Enum => Read(System.Enum.Parse<TEnum>);

    public IReadOnlyList<int> Ints() => List(ParseInt);

    public IReadOnlyList<double> Doubles() => List(ParseDouble);

    public IReadOnlyList<BigInteger> BigIntegers() => List(cell => BigInteger.Parse(cell, NumberStyles.Integer, Invariant));

    public Range Range() => Read(cell =>
    {
        var ends = cell.Split('|');
        if (ends.Length < 2) throw new FormatException("a range is written as min|max");
        return new Range(ParseInt(ends[0]), ParseInt(ends[1]));
    });

    /// <summary>UTC, as in 2027-01-31 18:00:00; "none", "null" or "0" for no date.</summary>
    public DateTime? Date() => Read<DateTime?>(cell => cell.ToLowerInvariant() is "none" or "null" or "0"
        ? null
        : DateTime.Parse(cell, Invariant, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal));

    static int ParseInt(string cell) => int.Parse(cell, NumberStyles.Integer, Invariant);

    static double ParseDouble(string cell) => double.Parse(cell, Real, Invariant);

    T? Read<T>(Func<string, T> parse) => cells.Length == 0 ? default : parse(Text());

    IReadOnlyList<T> List<T>(Func<string, T> parse) =>
        Text() is { Length: > 0 } cell ? Array.ConvertAll(cell.Split('|'), piece => parse(piece)) : [];
}
