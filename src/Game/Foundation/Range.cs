namespace Quellor.Game.Foundation;

/// <summary>Whole numbers from min to max, both included.</summary>
public readonly record struct Range(int min, int max)
{
    public bool Contains(int value) => min <= value && value <= max;

    public override string ToString() => $"({min}, {max})";
}
