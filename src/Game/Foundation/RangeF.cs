using System.Globalization;

namespace Quellor.Game.Foundation;

/// <summary>From min to max, such as the seconds that something may take.</summary>
public readonly record struct RangeF(float min, float max)
{
    public float Draw() => Util.RandomRange(min, max);

    /// <summary>0 is min, 1 is max.</summary>
    public float this[int index] => index switch { 0 => min, 1 => max, _ => throw new IndexOutOfRangeException("Invalid Range index!") };

    public override string ToString() => FormattableString.Invariant($"({min:F1}, {max:F1})");

    public string ToString(string format) => $"({min.ToString(format, CultureInfo.InvariantCulture)}, {max.ToString(format, CultureInfo.InvariantCulture)})";
}
