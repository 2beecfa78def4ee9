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
}
