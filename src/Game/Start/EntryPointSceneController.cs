/*
 * Opens the entry-point page as the scene's root view and makes this scene's container the project
 * installer's target while the scene lasts. InitializeAsync hands the container over, and
 * OnDestroyed releases the same one before the base class cleans up.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Start;

/// <summary>The first scene that the player sees: it loads what all others need.</summary>
public sealed class EntryPointSceneController : SceneController
{
    [Inject] readonly ProjectInstaller _projectInstaller = null!;

    public override Configuration GetRootViewConfiguration() =>
        new Configuration.Builder().SetName(nameof(Page.EntryPointPage)).SetLayer(ContentLayer.Page).Build();

    public override Task InitializeAsync(Parameters? parameters)
    {
        _projectInstaller.ChangeTargetSceneContainer(Container);
        return Task.CompletedTask;
    }

    protected override void OnDestroyed()
    {
        _projectInstaller.ReleaseTargetSceneContainer(Container);
        base.OnDestroyed();
    }
}
