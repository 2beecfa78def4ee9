using System.Numerics;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Templates;

/// <summary>
/// Makes instances of templates. Categories registered with <see cref="Load"/> are pooled under this object; everything else is
/// built afresh and destroyed when it is despawned.
/// </summary>
public sealed class TemplateSystem : Component
{
    readonly Dictionary<string, List<TemplateDesc>> _templateDict = [];
    readonly List<IPooled> _receivers = [];

    /// <summary>Runs on each new copy before it comes alive: the present scene's container injects it here.</summary>
    public Action<SceneObject>? InstantiateDelegates { get; set; }

    /// <summary>Forgets every category; no instance is destroyed.</summary>
    public void Initialize() => _templateDict.Clear();

    public void Load(string category, IEnumerable<TemplateDesc> list)
    {
        if (!_templateDict.TryGetValue(category, out var entries)) _templateDict[category] = entries = [];
        foreach (var entry in list)
        {
            entry.Template = Resources.Find(entry.GetFullPath());
            if (entry.Template is null) Log.Error(nameof(TemplateSystem), $"No template stands at {entry.GetFullPath()}");
            entries.Add(entry);
        }
    }

    /// <summary>Destroys every instance of a category, those in use too.</summary>
    public void Unload(string category)
    {
        if (!_templateDict.Remove(category, out var entries)) return;
        foreach (var instance in entries.SelectMany(e => e.AllItems)) instance.Destroy();
    }

    public Template GetTemplate(string category, string templateName)
    {
        var path = GetPath(category, templateName);
        return Resources.Find(path) ?? throw new KeyNotFoundException("找不到" + path);
    }

    /// <summary>An instance at a world position below the parent. None when a registered category lacks the name.</summary>
    public SceneObject? Spawn(string category, string templateName, SceneObject parent, Vector2 position = default, float rotation = 0)
    {
        if (!_templateDict.TryGetValue(category, out var entries))
            return Place(Copy(GetTemplate(category, templateName)), parent, position, rotation);
        var entry = entries.Find(e => e.TemplateName == templateName);
        if (entry?.Template is not { } template)
        {
            Log.Error(nameof(TemplateSystem), templateName + "不存在");
            return null;
        }
        SceneObject? instance = null;
        // Instances that died with their scene are passed over.
        while (entry.InactiveItems.Count > 0 && !(instance = entry.InactiveItems.Pop()).IsAlive) entry.AllItems.Remove(instance);
        if (instance is not { IsAlive: true }) entry.AllItems.Add(instance = Copy(template));
        Place(instance, parent, position, rotation);
        instance.Active = true;
        Tell(instance, spawned: true);
        return instance;
    }

    public T? Spawn<T>(string category, string templateName, SceneObject parent, Vector2 position = default, float rotation = 0) where T : class =>
        Spawn(category, templateName, parent, position, rotation)?.Get<T>();

    /// <summary>A fresh instance, pooled category or not.</summary>
    public SceneObject SpawnNew(string category, string templateName, SceneObject parent, bool defaultActive = true)
    {
        var copy = Copy(GetTemplate(category, templateName));
        copy.Active = defaultActive;
        copy.SetParent(parent);
        return copy;
    }

    /// <summary>Back to its pool, or destroyed when it belongs to none.</summary>
    public void Despawn(SceneObject instance)
    {
        foreach (var entries in _templateDict.Values)
            foreach (var entry in entries)
            {
                if (!entry.AllItems.Contains(instance)) continue;
                if (entry.InactiveItems.Contains(instance))
                {
                    Log.Warning(nameof(TemplateSystem), $"{instance.Name} is in its pool already");
                    return;
                }
                Tell(instance, spawned: false);
                instance.Active = false;
                instance.SetParent(Owner);
                entry.InactiveItems.Push(instance);
                return;
            }
        Log.Verbose(nameof(TemplateSystem), "立即删除 : " + instance.Name + " ");
        instance.Destroy();
    }

    static string GetPath(string category, string templateName) =>
        string.IsNullOrWhiteSpace(category) ? templateName : $"{category}/{templateName}";

    SceneObject Copy(Template template)
    {
        Log.Verbose(nameof(TemplateSystem), template.Name);
        var copy = template.Copy();
        InstantiateDelegates?.Invoke(copy);
        return copy;
    }

    static SceneObject Place(SceneObject instance, SceneObject parent, Vector2 position, float rotation)
    {
        instance.SetParent(parent);
        (instance.WorldPosition, instance.WorldRotation) = (position, rotation);
        return instance;
    }

    void Tell(SceneObject instance, bool spawned)
    {
        _receivers.Clear();
        instance.GetAllInChildren(_receivers, includeInactive: true);
        foreach (var receiver in _receivers)
            if (spawned) receiver.OnSpawned();
            else receiver.OnDespawned();
    }
}
