namespace Quellor.Engine.Objects;

/// <summary>All that is alive: the roots of the present scene and those that outlive scenes.</summary>
public sealed class Stage
{
    readonly List<SceneObject> _roots = [];
    readonly HashSet<SceneObject> _lasting = [];
    readonly List<Lifecycle> _running = [];
    readonly List<SceneObject> _doomed = [];

    public IReadOnlyList<SceneObject> Roots => _roots;

    /// <summary>Brings a tree to life.</summary>
    /// <param name="outlivesScenes">Stays when the next scene is loaded.</param>
    public T Add<T>(T root, bool outlivesScenes = false) where T : SceneObject
    {
        if (outlivesScenes) _lasting.Add(root);
        AddRoot(root);
        root.Join(this);
        return root;
    }

    /// <summary>Marks the top of the object's tree as outliving scenes.</summary>
    public void Keep(SceneObject part)
    {
        while (part.Parent is { } parent) part = parent;
        _lasting.Add(part);
    }

    /// <summary>Destroys every root that doesn't outlive its scene, at once.</summary>
    public void ClearScene()
    {
        foreach (var root in _roots.ToArray())
            if (!_lasting.Contains(root)) root.EndAll();
    }

    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in _roots)
            if (root.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    internal void AddRoot(SceneObject root)
    {
        if (!_roots.Contains(root)) _roots.Add(root);
    }

    internal void RemoveRoot(SceneObject root)
    {
        _roots.Remove(root);
        _lasting.Remove(root);
    }

    internal void Enlist(Lifecycle part)
    {
        if (part.IsListed || part.IsStarted && !part.HasUpdate && !part.HasLateUpdate) return;
        part.IsListed = true;
        _running.Add(part);
    }

    internal void EndLater(SceneObject root) => _doomed.Add(root);

    /// <summary>First frames, then updates, in the order in which things became active.</summary>
    internal void Update()
    {
        // What an update activates gets its first frame now and its first update now too, like everything before it.
        for (var i = 0; i < _running.Count; i++)
        {
            var part = _running[i];
            part.StartOnce();
            if (part.HasUpdate) part.Update();
        }
    }

    internal void LateUpdate()
    {
        for (var i = 0; i < _running.Count; i++)
            if (_running[i].HasLateUpdate) _running[i].LateUpdate();
    }

    internal void EndFrame()
    {
        for (var i = 0; i < _doomed.Count; i++) _doomed[i].EndAll();
        _doomed.Clear();

        var kept = 0;
        for (var i = 0; i < _running.Count; i++)
        {
            var part = _running[i];
            part.IsListed = part.IsRunning && (!part.IsStarted || part.HasUpdate || part.HasLateUpdate);
            if (part.IsListed) _running[kept++] = part;
        }
        _running.RemoveRange(kept, _running.Count - kept);
    }
}
