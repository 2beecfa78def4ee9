using Quellor.Engine.Objects;

namespace Quellor.Engine.Templates;

/// <summary>A pool of one template's instances. The one parked last is handed out first.</summary>
public sealed class TemplateDesc(string path, string templateName)
{
    public string Path { get; } = path;
    public string TemplateName { get; } = templateName;
    public Template? Template { get; internal set; }
    public Stack<SceneObject> InactiveItems { get; } = new();
    /// <summary>Every instance that still lives, idle or handed out.</summary>
    public List<SceneObject> AllItems { get; } = [];

    public string GetFullPath() => $"{Path}/{TemplateName}";
}
