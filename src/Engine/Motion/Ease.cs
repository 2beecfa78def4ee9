namespace Quellor.Engine.Motion;

/// <summary>Maps the part of the time that has passed to the part of the way that is done; both run from 0 to 1.</summary>
public delegate float Ease(float t);

public static class Easing
{
    public static readonly Ease Linear = t => t;
    public static readonly Ease OutQuad = t => t * (2 - t);
    public static readonly Ease InCubic = t => t * t * t;
    public static readonly Ease OutCubic = t => 1 - MathF.Pow(1 - t, 3);
    public static readonly Ease InOutSine = t => (1 - MathF.Cos(t * MathF.PI)) / 2;
    public static readonly Ease InCirc = t => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t));
    public static readonly Ease OutBack = t => 1 + 2.70158f * MathF.Pow(t - 1, 3) + 1.70158f * MathF.Pow(t - 1, 2);
}
