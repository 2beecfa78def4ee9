namespace Quellor.Engine.Loop;

/// <summary>For what follows a goal that keeps moving: fast from afar, slow when near.</summary>
public static class Glide
{
    /// <summary>Where the value is in this frame. Call it once in each.</summary>
    /// <param name="pace">After 1 / pace seconds two thirds of the way are done.</param>
    public static float To(float value, float goal, float pace) => To(value, goal, pace, (float)GameLoop.Current.Clock.Delta);

    /// <summary>For those with a time of their own.</summary>
    public static float To(float value, float goal, float pace, float seconds) => value + (goal - value) * (1 - MathF.Exp(-pace * seconds));
}
