namespace Quellor.Engine.Objects;

/// <summary>A piece of behaviour on a scene object.</summary>
public abstract class Component : Lifecycle
{
    bool _enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public bool IsActiveAndEnabled => IsRunning;

    /// <summary>A component switched off stays on its object, but gets no frames.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            Owner?.RefreshActivity();
        }
    }
}
