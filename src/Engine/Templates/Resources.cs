using Quellor.Engine.Objects;

namespace Quellor.Engine.Templates;

/// <summary>The templates of the game by path, and the files of its content folder.</summary>
public static class Resources
{
    static readonly Dictionary<string, Template> Templates = [];

    /// <summary>Where tables, texts and sounds lie.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Registers a template. A later one under the same path replaces it.</summary>
    public static void Add(string path, Func<SceneObject> build) => Templates[path] = new Template(path, build);

    /// <summary>None when there is no such template.</summary>
    public static Template? Find(string path) => Templates.GetValueOrDefault(path);
}
