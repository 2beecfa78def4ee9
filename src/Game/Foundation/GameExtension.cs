using System.Numerics;

namespace Quellor.Game.Foundation;

/// <summary>Picks and measures that come up in games.</summary>
public static class GameExtension
{
    /// <summary>Digits of a whole number; 0 has none.</summary>
    public static int GetLength(this int value) => value == 0 ? 0 : (int)Math.Log10(Math.Abs((double)value)) + 1;

    /// <summary>A place around the middle, between two circles.</summary>
    public static Vector2 RandomDoughnutShapeCircle(float lim, float ex)
    {
        if (lim <= ex) return Vector2.Zero;
        var (sin, cos) = MathF.SinCos(Util.RandomRange(0, MathF.Tau));
        return new Vector2(cos, sin) * (ex + MathF.Sqrt(Util.RandomRange(0f, 1)) * (lim - ex));
    }

    public static Vector2 CenterOfVectors(this IReadOnlyCollection<Vector2> points) => points.Aggregate(Vector2.Zero, Vector2.Add) / points.Count;

    /// <summary>Some of them, none twice; all, in their order, when there aren't more.</summary>
    public static IReadOnlyList<T> RandomSources<T>(this IReadOnlyList<T> source, int count) => count >= source.Count ? source : EngineExtension.Shuffle(source)[..Math.Max(0, count)];

    /// <summary>All that share the smallest key.</summary>
    public static IEnumerable<T> MinSources<T, TKey>(this IReadOnlyCollection<T> source, Func<T, TKey> key)
    {
        var least = source.Min(key);
        return source.Where(item => EqualityComparer<TKey>.Default.Equals(key(item), least));
    }

    /// <summary>The next few, or as many as there are.</summary>
    public static T[] Dequeues<T>(this Queue<T> queue, int count)
    {
        var next = new T[Math.Clamp(count, 0, queue.Count)];
        for (var i = 0; i < next.Length; i++) next[i] = queue.Dequeue();
        return next;
    }
}
