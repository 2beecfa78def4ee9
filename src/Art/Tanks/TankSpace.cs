namespace Quellor.Art.Tanks;

/// <summary>Where in a tank things can be: its water, and the ground from the back wall to the glass.</summary>
/// <param name="Ceiling">Fish keep below it: the head of the page covers what lies above.</param>
public readonly record struct TankSpace(SKRect Water, float Ceiling, float Back, float Front)
{
    /// <summary>The whole screen is the glass; the menu at the lower edge covers only ground.</summary>
    public static readonly TankSpace Grand = new(new(0, 0, 1920, 1080), 118, 730, 872);

    public float Ground(float depth) => Ease.Lerp(Back, Front, depth);

    /// <summary>Things at the back look smaller.</summary>
    public static float Near(float depth) => Ease.Lerp(0.7f, 1.08f, depth);
}
