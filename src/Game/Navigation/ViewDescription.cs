/*
 * Ties a view to its layer and name, all fixed at creation, and prints as the name alone.
 */
namespace Quellor.Game.Navigation;

/// <summary>An entry of the navigator's stacks.</summary>
public sealed class ViewDescription(ContentLayer layer, string name, ViewController view)
{
    public ContentLayer Layer { get; } = layer;
    public string Name { get; } = name;
    public ViewController View { get; } = view;

    public override string ToString() => Name;
}
