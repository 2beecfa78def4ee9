using System.Reflection;

namespace Quellor.Engine.Objects;

/// <summary>
/// The steps that objects and components go through: created once when they join the stage (inactive ones too, parents before
/// children), enabled and disabled with their activity, started before their first frame, updated each frame, destroyed once.
/// </summary>
public abstract class Lifecycle
{
    static readonly Dictionary<Type, (bool Update, bool Late)> Overrides = [];

    CancellationTokenSource? _life;

    /// <summary>False once destruction has taken effect, at the end of the frame in which it was asked for.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>Cancelled when this is destroyed.</summary>
    public CancellationToken Life => IsAlive ? (_life ??= new CancellationTokenSource()).Token : new CancellationToken(true);

    internal bool IsCreated { get; private set; }
    internal bool IsRunning { get; private set; }
    internal bool IsStarted { get; private set; }
    /// <summary>Whether the stage's list of those that get frames holds this already.</summary>
    internal bool IsListed { get; set; }
    internal bool HasUpdate { get; }
    internal bool HasLateUpdate { get; }

    protected Lifecycle()
    {
        var type = GetType();
        if (!Overrides.TryGetValue(type, out var own))
            Overrides[type] = own = (IsOverridden(type, nameof(OnUpdate)), IsOverridden(type, nameof(OnLateUpdate)));
        (HasUpdate, HasLateUpdate) = own;
    }

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    internal void Create()
    {
        if (IsCreated || !IsAlive) return;
        IsCreated = true;
        Run(Step.Created);
    }

    internal void Enable(Stage stage)
    {
        if (IsRunning || !IsAlive) return;
        IsRunning = true;
        stage.Enlist(this);
        Run(Step.Enabled);
    }

    internal void Disable()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Run(Step.Disabled);
    }

    internal void StartOnce()
    {
        if (IsStarted || !IsRunning) return;
        IsStarted = true;
        Run(Step.Start);
    }

    internal void Update()
    {
        if (IsRunning) Run(Step.Update);
    }

    internal void LateUpdate()
    {
        // What became active after this frame's updates has its first frame still to come.
        if (IsRunning && IsStarted) Run(Step.LateUpdate);
    }

    internal void End()
    {
        if (!IsAlive) return;
        Disable();
        IsAlive = false;
        if (IsCreated) Run(Step.Destroyed);
        if (_life is not { } life) return;
        try
        {
            life.Cancel();
        }
        catch (Exception error)
        {
            Log.Error(GetType().Name, $"What waited for its life failed at its end: {error}");
        }
        life.Dispose();
    }

    /// <summary>One faulty component is named in the log and doesn't stop the frame.</summary>
    void Run(Step step)
    {
        try
        {
            switch (step)
            {
                case Step.Created: OnCreated(); break;
                case Step.Enabled: OnEnabled(); break;
                case Step.Start: OnStart(); break;
                case Step.Update: OnUpdate(); break;
                case Step.LateUpdate: OnLateUpdate(); break;
                case Step.Disabled: OnDisabled(); break;
                case Step.Destroyed: OnDestroyed(); break;
            }
        }
        catch (Exception error)
        {
            Log.Error(GetType().Name, $"{step} failed: {error}");
        }
    }

    enum Step { Created, Enabled, Start, Update, LateUpdate, Disabled, Destroyed }

    static bool IsOverridden(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Lifecycle);
}
