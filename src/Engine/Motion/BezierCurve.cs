using System.Numerics;

namespace Quellor.Engine.Motion;

/// <summary>A cubic curve from A to D, which B and C pull to themselves.</summary>
public readonly record struct BezierCurve(Vector2 A, Vector2 B, Vector2 C, Vector2 D)
{
    /// <param name="t">0 at A, 1 at D.</param>
    public Vector2 GetPath(float t)
    {
        var middle = Vector2.Lerp(B, C, t);
        return Vector2.Lerp(Vector2.Lerp(Vector2.Lerp(A, B, t), middle, t), Vector2.Lerp(middle, Vector2.Lerp(C, D, t), t), t);
    }
}
