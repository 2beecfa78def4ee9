using Quellor.Engine;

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
                controller = await LoadSceneAsync(sceneConfig, root => OpenAsync(root, ContentLayer.None));
            });
        }
        finally
        {
            ParametersPool.Release(sceneConfig.Parameters);
        }
        if (controller is { IsAlive: true }) controller.FinishTransition();
    }

    void ReleaseAll()
    {
        while (_viewStack.Count > 0)
        {
            var entry = _viewStack[^1];
            _viewStack.RemoveAt(_viewStack.Count - 1);
            ReleaseUnanswered(entry);
        }
    }
}
