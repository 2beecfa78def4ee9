using System.Globalization;
using System.Numerics;

namespace Quellor.Game.MasterData;

/// <summary>The cells of one line, taken from left to right.</summary>
public sealed class Cells(params string[] cells)
{
    const NumberStyles Real = NumberStyles.Float | NumberStyles.AllowThousands;
    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    /// <summary>For a row made in code: every column starts at its default.</summary>
    public static Cells None => new();

    /// <summary>How many have been taken.</summary>
    internal int Taken { get; private set; }
    internal string Last => cells[Taken - 1];

    public string Text() => Take("");

    /// <summary>Only "1" is true.</summary>
    public bool Bool() => Take("0") == "1";

    public int Int() => ParseInt(Take("0"));

    public float Float() => float.Parse(Take("0"), Real, Invariant);

    public double Double() => ParseDouble(Take("0"));

    // The generic form would be compiled anew for every enum, which takes longer than reading all tables.
    public TEnum Enum<TEnum>() where TEnum : struct, Enum => (TEnum)System.Enum.Parse(typeof(TEnum), Take("0"));

    public IReadOnlyList<int> Ints() => Array.ConvertAll(Pieces(), ParseInt);

    public IReadOnlyList<double> Doubles() => Array.ConvertAll(Pieces(), ParseDouble);

    public IReadOnlyList<BigInteger> BigIntegers() =>
        Array.ConvertAll(Pieces(), piece => BigInteger.Parse(piece, NumberStyles.Integer, Invariant));

    public Range Range()
    {
        var ends = Take("0|0").Split('|');
        if (ends.Length < 2) throw new FormatException("a range is written as min|max");
        return new Range(ParseInt(ends[0]), ParseInt(ends[1]));
    }

    /// <summary>UTC, as in 2027-01-31 18:00:00; "none", "null" or "0" for no date.</summary>
    public DateTime? Date()
    {
        var cell = Take("0");
        return cell.ToLowerInvariant() is "none" or "null" or "0"
            ? null
            : DateTime.Parse(cell, Invariant, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
    }

    string Take(string blank)
    {
        var at = Taken++;
        return cells.Length == 0 ? blank : cells[at];
    }

    string[] Pieces() => Take("") is { Length: > 0 } cell ? cell.Split('|') : [];

    static int ParseInt(string cell) => int.Parse(cell, NumberStyles.Integer, Invariant);

    static double ParseDouble(string cell) => double.Parse(cell, Real, Invariant);
}
