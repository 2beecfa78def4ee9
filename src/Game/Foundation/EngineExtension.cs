namespace Quellor.Game.Foundation;

/// <summary>Walks and picks over sequences, beside those of LINQ.</summary>
public static partial class EngineExtension
{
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
