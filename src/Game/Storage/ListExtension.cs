namespace Quellor.Game.Storage;

static class ListExtension
{
    /// <summary>Lengthens a list that follows a table, so that its new rows can be read and written; never shortens it.</summary>
    public static void GrowTo<T>(this List<T> list, int count, T value)
    {
        while (list.Count < count) list.Add(value);
    }

    public static T[] GrownTo<T>(this T[] array, int count, T value) =>
        array.Length >= count ? array : [.. array, .. Enumerable.Repeat(value, count - array.Length)];
}
