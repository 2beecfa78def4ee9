/*
 * Replaces the whole view tree by that of another scene. ChangeSceneAsync empties the tree and
 * then loads the scene through LoadSteppedAsync, which reports to the LoadingStepper if one is
 * set. The loader calls back into OpenRootAsync with the scene's first page, and that page's
 * branch becomes the root.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;

namespace Quellor.Game.Navigation.Branches;

public sealed partial class TreeNavigation
{
    string _lastSceneName = "";

    /// <summary>Set it to show how far the loading has come.</summary>
    public ILoadingStepper? LoadingStepper { get; set; }

    /// <summary>Ends all views and loads a scene, whose first page becomes the root. It is told where one comes from.</summary>
    public async Task ChangeSceneAsync(Configuration sceneConfig)
    {
        var parameters = sceneConfig.Parameters;
        SceneController? controller = null;
        try
        {
            Log.Verbose(Category, $"ChangeScene : {sceneConfig.Name} from :{TellFrom(sceneConfig)}");
            RefuseWhileWorking();
            SetTransitionLocks(0);
            // Must come before the next line, or the scene would be told its own name as the
            // previous one.
            parameters["prev_scene"] = _lastSceneName;
            _lastSceneName = sceneConfig.Name;
            await WorkAsync(sceneConfig.TransitionType, async () =>
            {
                foreach (var branch in _tree.Values)
                    foreach (var entry in branch) ReleaseUnanswered(entry);
                // Only after the loop, which still needs the branches and their entries.
                _tree.Deinit();
                controller = await LoadSteppedAsync(sceneConfig);
            });
        }
        finally
        {
            ParametersPool.Release(parameters);
        }
        if (controller is { IsAlive: true }) controller.FinishTransition();
    }

    async Task<SceneController?> LoadSteppedAsync(Configuration scene)
    {
        if (LoadingStepper is not { } stepper) return await LoadSceneAsync(scene, OpenRootAsync);
        stepper.StartLoading();
        try
        {
            // Lets a frame pass between StartLoading and the load itself.
            await Frame.Next(Life);
            return await LoadSceneAsync(scene, root =>
            {
                stepper.SetLoadingStep(1);
                return OpenRootAsync(root);
            });
        }
        finally
        {
            // Runs after a failed load too, so that each StartLoading gets its FinishLoading.
            stepper.FinishLoading();
        }
    }

    async Task<ViewController> OpenRootAsync(Configuration root)
    {
        var page = await OpenBranchAsync(root);
        // OpenBranchAsync has just set TopBranch; if it throws, Root is left untouched.
        _tree.Root = _tree.TopBranch;
        return page;
    }
}
