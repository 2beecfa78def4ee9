using System.Numerics;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;

namespace Quellor.Engine.Templates;

/// <summary>
/// A stored way to make an object: a builder method under a path such as "View/LobbyPage". To copy a template is to run it.
/// </summary>
public sealed class Template(string path, Func<SceneObject> build)
{
    Vector2? _size;

    public string Path { get; } = path;

    /// <summary>What the objects made from this are called: the last part of the path.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>Size of what this makes, known without keeping one.</summary>
    public Vector2 Size => _size ??= build() is UiObject ui ? ui.SizeDelta : Vector2.Zero;

    /// <summary>A new tree, not yet alive: inject it, then add it to a parent.</summary>
    public SceneObject Copy()
    {
        var copy = build();
        copy.Name = Name;
        return copy;
    }
}
