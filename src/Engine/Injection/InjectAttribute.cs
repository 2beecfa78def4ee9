namespace Quellor.Engine.Injection;

/// <summary>
/// Marks a field or property that the container fills. Nobody uses an injected member before its <c>Initialize</c> or, on scene
/// objects and components, before the created step: what it holds may still be under construction.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute(string? id = null) : Attribute
{
    public string? Id { get; } = id;
    public bool Optional { get; init; }
}
