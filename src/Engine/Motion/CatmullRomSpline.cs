using System.Numerics;

namespace Quellor.Engine.Motion;

/// <summary>A smooth way through points.</summary>
public static class CatmullRomSpline
{
    /// <summary>Between p1 and p2; the two others tell from where the way comes and where it goes on.</summary>
    public static Vector2 GetCatmullRomPosition(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) =>
        0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (3 * p1 - p0 - 3 * p2 + p3) * t * t * t);

    /// <summary>A place on the way from the second to the last point: the first one only tells from where it comes.</summary>
    /// <param name="t">0 to 1.</param>
    public static Vector2 GetPath(IReadOnlyList<Vector2> points, float t)
    {
        var way = t * (points.Count - 2);
        var from = Math.Min((int)way, points.Count - 3);
        return GetCatmullRomPosition(way - from, points[from], points[from + 1], points[from + 2], points[(from + 3) % points.Count]);
    }

    /// <summary>The way from the first to the last point, cut into short straight lines.</summary>
    public static Vector2[] GetPath(IReadOnlyList<Vector2> points, int piecesBetweenPoints = 6)
    {
        var path = new Vector2[(points.Count - 1) * piecesBetweenPoints + 1];
        for (var i = 0; i < path.Length; i++)
        {
            var from = Math.Min(i / piecesBetweenPoints, points.Count - 2);
            var part = (float)i / piecesBetweenPoints - from;
            path[i] = GetCatmullRomPosition(part, points[Math.Max(0, from - 1)], points[from], points[from + 1], points[Math.Min(points.Count - 1, from + 2)]);
        }
        return path;
    }
}
