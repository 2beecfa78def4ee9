using System.Numerics;

namespace Quellor.Engine.Objects;

/// <summary>
/// A node of the scene tree. Trees are written as nested initialisers and come alive when they are added to the stage or to a
/// living parent; until then they can be injected and changed without any step running.
/// </summary>
public class SceneObject : Lifecycle
{
    readonly List<SceneObject> _children = [];
    readonly List<Component> _components = [];
    bool _active = true;

    public SceneObject() => Name = GetType().Name;

    public SceneObject(string name) => Name = name;

    public string Name { get; set; }
    public SceneObject? Parent { get; private set; }
    public Stage? Stage { get; private set; }

    /// <summary>Placement against the parent, in world units that grow upwards.</summary>
    public Vector2 LocalPosition { get; set; }
    /// <summary>Degrees, counter-clockwise.</summary>
    public float LocalRotation { get; set; }
    public Vector2 LocalScale { get; set; } = Vector2.One;

    /// <summary>For nested initialisers: adds the given ones behind those already there.</summary>
    public IReadOnlyList<SceneObject> Children
    {
        get => _children;
        init
        {
            foreach (var child in value) child.SetParent(this);
        }
    }

    public IReadOnlyList<Component> Components
    {
        get => _components;
        init
        {
            foreach (var component in value) Add(component);
        }
    }

    /// <summary>The object's own flag; whether it runs also depends on its parents.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            RefreshActivity();
        }
    }

    public bool ActiveInHierarchy => _active && IsAlive && (Parent is { } parent ? parent.ActiveInHierarchy : Stage is not null);

    public Vector2 WorldPosition
    {
        get => Parent is { } parent ? Vector2.Transform(LocalPosition, parent.ToWorld) : LocalPosition;
        set => LocalPosition = Parent is { } parent && Matrix3x2.Invert(parent.ToWorld, out var back) ? Vector2.Transform(value, back) : value;
    }

    public float WorldRotation
    {
        get => LocalRotation + (Parent?.WorldRotation ?? 0);
        set => LocalRotation = value - (Parent?.WorldRotation ?? 0);
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            var own = Matrix3x2.CreateScale(LocalScale) * Matrix3x2.CreateRotation(LocalRotation * MathF.PI / 180) * Matrix3x2.CreateTranslation(LocalPosition);
            return Parent is { } parent ? own * parent.ToWorld : own;
        }
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Owner = this;
        _components.Add(component);
        if (Stage is { } stage)
        {
            component.Create();
            // While its object is still being set up, the component is enabled together with it.
            if (IsRunning && component.Enabled) component.Enable(stage);
        }
        return component;
    }

    /// <summary>The first component of a type; a subclass of the object itself counts too.</summary>
    public T? Get<T>() where T : class
    {
        if (this is T self) return self;
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>Depth first, this object first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !_active) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public void GetAllInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !_active) return;
        if (this is T self) found.Add(self);
        foreach (var component in _components)
            if (component is T match) found.Add(match);
        for (var i = 0; i < _children.Count; i++) _children[i].GetAllInChildren(found, includeInactive);
    }

    /// <summary>The object below this one at a path of names such as "Content/Title".</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (var name in path.Split('/')) at = at?._children.Find(c => c.Name == name);
        return at;
    }

    public void AddChild(SceneObject child) => child.SetParent(this);

    /// <summary>Moves this object, with all that is below it, under another parent or, with none, to the top of the scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlacement = false)
    {
        if (parent == Parent && (parent is not null || Stage is not null)) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Name} can't lie below itself.");
        var (position, rotation) = keepWorldPlacement ? (WorldPosition, WorldRotation) : default;
        var stage = parent?.Stage ?? (parent is null ? Stage : null);
        Detach();
        Parent = parent;
        if (parent is not null) parent._children.Add(this);
        else stage?.AddRoot(this);
        if (keepWorldPlacement) (WorldPosition, WorldRotation) = (position, rotation);
        if (stage is not null) Join(stage);
        else RefreshActivity();
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent) return;
            parent._children.Remove(this);
            parent._children.Insert(Math.Clamp(value, 0, parent._children.Count), this);
        }
    }

    public void MoveToLast() => SiblingIndex = int.MaxValue;

    /// <summary>Takes effect at the end of the frame, for all that is below too. May be asked for twice.</summary>
    public void Destroy()
    {
        if (IsAlive) Loop.GameLoop.Current.Stage.EndLater(this);
    }

    public override string ToString() => Name;

    internal void Join(Stage stage)
    {
        CreateAll(stage);
        RefreshActivity();
    }

    internal void RefreshActivity()
    {
        if (Stage is { } stage) Apply(stage, _active && IsAlive && (Parent?.IsRunning ?? true));
    }

    internal void EndAll()
    {
        if (!IsAlive) return;
        // First all below is disabled, then all of it destroyed: nobody reacts to the end of a neighbour that goes with him.
        Active = false;
        while (_children.Count > 0)
        {
            var last = _children[^1];
            last.EndAll();
            _children.Remove(last);
        }
        foreach (var component in _components) component.End();
        End();
        Detach();
    }

    void CreateAll(Stage stage)
    {
        Stage = stage;
        Create();
        for (var i = 0; i < _components.Count; i++) _components[i].Create();
        for (var i = 0; i < _children.Count; i++) _children[i].CreateAll(stage);
    }

    void Apply(Stage stage, bool active)
    {
        if (active) Enable(stage);
        else Disable();
        // Any of these steps may switch this object off again, so its present state counts for those that follow.
        for (var i = 0; i < _components.Count; i++)
            if (active && IsRunning && _components[i].Enabled) _components[i].Enable(stage);
            else _components[i].Disable();
        for (var i = 0; i < _children.Count; i++) _children[i].Apply(stage, active && IsRunning && _children[i]._active);
    }

    void Detach()
    {
        if (Parent is { } parent) parent._children.Remove(this);
        else Stage?.RemoveRoot(this);
        Parent = null;
    }
}
