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

    public Template GetTemplate(string category, string templateName)
    {
        var path = GetPath(category, templateName);
        return Resources.Find(path) ?? throw new KeyNotFoundException("找不到" + path);
    }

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

    void Tell(SceneObject instance, bool spawned)
    {
        _receivers.Clear();
        instance.GetAllInChildren(_receivers, includeInactive: true);
        foreach (var receiver in _receivers)
            if (spawned) receiver.OnSpawned();
            else receiver.OnDespawned();
    }
}
