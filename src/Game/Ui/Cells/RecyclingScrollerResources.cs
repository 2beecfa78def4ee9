using Quellor.Engine.Templates;

namespace Quellor.Game.Ui.Cells;

/// <summary>The cells of the game's lists by name: a model names the one that draws it.</summary>
public static class RecyclingScrollerResources
{
    const string Category = "Cell/";

    /// <summary>Makes a cell known under its class's name.</summary>
    public static Template Add<T>() where T : BrinefoldCellView, new()
    {
        var path = Category + typeof(T).Name;
        if (Resources.Find(path) is { } known) return known;
        Resources.Add(path, () => new T());
        return Resources.Find(path)!;
    }

    public static Template GetCellTemplate(string identifier) =>
        Resources.Find(Category + identifier) ?? throw new KeyNotFoundException($"No list cell is called \"{identifier}\".");
}
