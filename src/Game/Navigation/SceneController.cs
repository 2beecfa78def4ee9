using Quellor.Engine.Injection;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>The root of a scene: binds what the scene needs, starts it, and names its first page.</summary>
public abstract class SceneController : UiObject
{
    protected SceneController() => Anchor = Anchor.Fill;

    /// <summary>The scene's own container, below the project's.</summary>
    public Container Container { get; internal set; } = null!;

    /// <summary>Runs before anything of the scene is injected or comes alive.</summary>
    public virtual void InstallBindings() { }

    /// <summary>The scene's start, behind the transition. Must not wait for a push or pop.</summary>
    public virtual Task InitializeAsync(Parameters? parameters) => Task.CompletedTask;

    public virtual Configuration? GetRootViewConfiguration() => null;

    /// <summary>The root page is shown and the transition is over.</summary>
    public virtual void FinishTransition() { }

    protected override void OnDestroyed() => Container.Dispose();
}
