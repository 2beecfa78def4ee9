namespace Quellor.Game.Foundation;

/// <summary>Walks and picks over sequences, beside those of LINQ.</summary>
public static partial class EngineExtension
{
    public static void ForEach<T>(this IEnumerable<T> source, Action<T> action)
    {
        foreach (var item in source) action(item);
    }

    /// <summary>With the position. Walks a copy, so that the action may change the source.</summary>
    public static void ForEach<T>(this IEnumerable<T> source, Action<T, int> action)
    {
        foreach (var (index, item) in source.ToList().Index()) action(item, index);
    }

    /// <summary>The first sequence sets the count; where the second is shorter, its default stands in.</summary>
    public static void ZipForEach<T, TOther>(this IEnumerable<T> source, IEnumerable<TOther> other, Action<T, TOther?> action)
    {
        using var others = other.GetEnumerator();
        foreach (var item in source) action(item, others.MoveNext() ? others.Current : default);
    }

    public static IEnumerable<(T Item, int Index)> WithIndex<T>(this IEnumerable<T> source) =>
        source.Select((item, index) => (item, index));

    public static bool IsNullOrEmpty<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(false)] this IEnumerable<T>? source) =>
        source is null || !source.Any();

    public static T Choice<T>(this IEnumerable<T> source) => Util.Choice(source as IReadOnlyList<T> ?? source.ToArray());

    /// <summary>A shuffled copy.</summary>
    public static List<T> Shuffle<T>(this IEnumerable<T> source)
    {
        var copy = source.ToArray();
        Util.Rng.Shuffle(copy);
        return [.. copy];
    }

    /// <summary>Takes the topmost occurrence out of a stack; the others keep their order.</summary>
    public static void Remove<T>(this Stack<T> stack, T item)
    {
        var rest = stack.ToList();
        if (!rest.Remove(item)) return;
        rest.Reverse();
        stack.Clear();
        rest.ForEach(stack.Push);
    }
}
