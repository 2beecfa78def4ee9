namespace Quellor.Engine.Ui;

/// <summary>The nine places where contents can lie in their room.</summary>
public enum Alignment
{
    UpperLeft, UpperCenter, UpperRight,
    MiddleLeft, MiddleCenter, MiddleRight,
    LowerLeft, LowerCenter, LowerRight,
}

public static class AlignmentExtensions
{
    /// <summary>0 at the left, 1 at the right.</summary>
    public static float Across(this Alignment alignment) => (int)alignment % 3 / 2f;

    /// <summary>0 at the top, 1 at the bottom.</summary>
    public static float Down(this Alignment alignment) => (int)alignment / 3 / 2f;
}
