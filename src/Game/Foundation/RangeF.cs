namespace Quellor.Game.Foundation;

/// <summary>From min to max, such as the seconds that something may take.</summary>
public readonly record struct RangeF(float min, float max)
{
    public float Draw() => Util.RandomRange(min, max);

    public override string ToString() => FormattableString.Invariant($"({min:F1}, {max:F1})");
}
