using System.Globalization;

namespace Quellor.Game.Foundation;

/// <summary>Whole numbers from min to max, both included.</summary>
public readonly record struct Range(int min, int max)
{
    public bool Contains(int value) => min <= value && value <= max;

    /// <summary>0 is min, 1 is max.</summary>
    public int this[int index] => index switch { 0 => min, 1 => max, _ => throw new IndexOutOfRangeException("Invalid Range index!") };

    public override string ToString() => $"({min}, {max})";

    public string ToString(string format) => $"({min.ToString(format, CultureInfo.InvariantCulture)}, {max.ToString(format, CultureInfo.InvariantCulture)})";
}
