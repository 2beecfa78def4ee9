using Quellor.Engine;
using Quellor.Engine.Loop;

namespace Quellor.Game.Navigation;

/// <summary>The change of the scene, which is alone on the stage from the release of the old views to the end of the transition.</summary>
public sealed partial class SingleNavigation
{
    public async Task ChangeSceneAsync(Configuration sceneConfig)
    {
        Log.Verbose(Category, "ChangeScene : " + sceneConfig.Name);
        await WaitUntilFreeAsync("正在执行其他任务(", ")，请等待...");
        SetTransitionLocks(0);
        SceneController? controller = null;
        try
        {
            await ChangeAsync(sceneConfig.Name, sceneConfig.TransitionType, async () =>
            {
                ReleaseAll();
                // The old scene's views are destroyed, and the cover is on the screen, before the work begins.
                await Frame.Next(Life);
                controller = Scenes.Load(sceneConfig.Name);
                if (controller is null) return;
                await controller.InitializeAsync(sceneConfig.Parameters);
                if (controller.GetRootViewConfiguration() is { } root) await OpenRootAsync(root, sceneConfig.Parameters);
            });
        }
        finally
        {
            ParametersPool.Release(sceneConfig.Parameters);
        }
        if (controller is { IsAlive: true }) controller.FinishTransition();
    }

    async Task OpenRootAsync(Configuration root, Parameters sceneParameters)
    {
        foreach (var (key, value) in sceneParameters) root.Parameters.Add(key, value);
        var view = await OpenAsync(root, root.Parameters, ContentLayer.None);
        view.TransitionComplete();
    }

    /// <summary>The waiters of popups that go with their scene are cancelled: what they would do next is gone too.</summary>
    void ReleaseAll()
    {
        while (_viewStack.Count > 0)
        {
            var entry = _viewStack[^1];
            _viewStack.RemoveAt(_viewStack.Count - 1);
            try
            {
                entry.View.ForceHide();
                Release(entry);
            }
            catch (Exception error)
            {
                Log.Error(Category, error);
            }
            _leaving.Remove(entry);
            DespawnView(entry.View);
        }
    }
}
