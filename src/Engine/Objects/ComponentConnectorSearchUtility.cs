namespace Quellor.Engine.Objects;

/// <summary>Finds objects by name in a tree: the top first, then all below each child in turn.</summary>
public static class ComponentConnectorSearchUtility
{
    /// <summary>Whatever the case of the letters.</summary>
    public static SceneObject? Search(this SceneObject target, string name)
    {
        if (IsCalled(target, name)) return target;
        foreach (var child in target.Children)
            if (child.Search(name) is { } found) return found;
        return null;
    }

    /// <summary>The one below a parent of that name, where others are called the same.</summary>
    public static SceneObject? SearchWithParentName(this SceneObject target, string name, string parentName) =>
        All(target).Where(parent => IsCalled(parent, parentName)).SelectMany(parent => parent.Children).Select(child => child.Search(name)).FirstOrDefault(found => found is not null);

    /// <summary>The first with all these words in its name that carries, or is, a T.</summary>
    public static T? SmartSearch<T>(this SceneObject target, params string[] words) where T : class =>
        All(target).Where(at => words.All(word => at.Name.Contains(word, StringComparison.OrdinalIgnoreCase))).Select(at => at.Get<T>()).FirstOrDefault(found => found is not null);

    public static SceneObject[] SearchAllStartsWith(this SceneObject target, string keyword) =>
        [.. All(target).Where(at => at.Name.StartsWith(keyword, StringComparison.Ordinal))];

    static IEnumerable<SceneObject> All(SceneObject top) => top.Children.SelectMany(All).Prepend(top);

    static bool IsCalled(SceneObject at, string name) => at.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
}
