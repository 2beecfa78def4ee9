using Quellor.Engine.Objects;

namespace Quellor.Game.Navigation;

/// <summary>Keeps its object, and all below it, out of the sub-views that a view finds by itself.</summary>
public sealed class ViewControllerElement : Component
{
    public bool IgnoreManaged { get; set; }
}
