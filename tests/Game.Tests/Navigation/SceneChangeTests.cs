/*
 * Checks how a scene change clears the old views, starts the new scene and leaves the navigator
 * ready for more. The scenes are registered by name and made by the navigator, so test and scene
 * share the list _steps to record the order of events. A change fades and therefore needs the
 * loop: each test starts it, runs the loop for a second and only then awaits it.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Tests.Navigation;

public sealed class SceneChangeTests : IDisposable
{
    readonly NavigatorRig _rig = new();
    readonly List<string> _steps = [];

    public void Dispose() => _rig.Dispose();

    [Fact]
    public async Task A_new_scene_replaces_all_views_and_hands_its_parameters_to_its_root_page()
    {
        Scenes.Add("Sea", () => new SeaScene(_steps));
        await _rig.Push("OldPage");
        var popup = await _rig.PushPopup("OldPopup");
        // No result is set and nobody pops the popup, so the wait ends as cancelled. A normal pop
        // would answer it.
        var answer = popup.WaitForPopAsync();
        var parameters = new Parameters { ["map"] = 3 };
        _rig.Navigation.Popped += name => _steps.Add($"popped {name}");

        var change = Change("Sea", parameters);
        // Whoever pushes during the change finds the new root below, not above, his view.
        var early = _rig.Push("EarlyPopup");
        _rig.Loop.Run(1);
        await change;
        await early;

        // The old views go from the top down, and all of them before the new scene installs its
        // bindings.
        Assert.Equal(["popped OldPopup", "popped OldPage", "bindings", "start 3", "finish"], _steps);
        Assert.True(answer.IsCanceled);
        Assert.Empty(parameters);
        Assert.Equal("EarlyPopup", _rig.Navigation.GetTopViewName());
        await _rig.Navigation.PopAsync();
        Assert.Equal("SeaPage", _rig.Navigation.GetTopViewName());
    }

    [Fact]
    public async Task A_scene_that_fails_to_start_leaves_nothing_blocked()
    {
        Scenes.Add("Wreck", () => new SeaScene(_steps, fails: true));
        Scenes.Add("Sea", () => new SeaScene(_steps));
        var change = Change("Wreck", null);
        _rig.Loop.Run(1);
        // The exception reaches the caller only after the fade has been taken back, so the screen
        // isn't left dark.
        await Assert.ThrowsAsync<IOException>(() => change);
        Assert.Equal(0, _rig.Navigation.FadeTransition.Alpha);

        var again = Change("Sea", new Parameters { ["map"] = 1 });
        _rig.Loop.Run(1);
        await again;
        Assert.True(_rig.Navigation.IsInRoot());
    }

    Task Change(string scene, Parameters? parameters) =>
        _rig.Navigation.ChangeSceneAsync(new Configuration.Builder().SetName(scene).SetTransitionType(TransitionType.Fade).SetParameters(parameters).Build());

    sealed class SeaScene(List<string> steps, bool fails = false) : SceneController
    {
        /// <summary>
        /// Filled by injection with the list bound in InstallBindings. The "start" line can reach
        /// _steps only if binding and injection come before InitializeAsync.
        /// </summary>
        [Inject] readonly List<string> _bound = null!;

        public override void InstallBindings()
        {
            steps.Add("bindings");
            Container.BindInstance(steps);
        }

        public override Task InitializeAsync(Parameters? parameters)
        {
            // Comes before the parameters are read, so the failing scene can be started with null.
            if (fails) throw new IOException("aground");
            _bound.Add($"start {parameters!.GetValue<int>("map")}");
            return Task.CompletedTask;
        }

        public override Configuration? GetRootViewConfiguration() => new Configuration.Builder().SetName("SeaPage").Build();

        public override void FinishTransition() => steps.Add("finish");
    }
}
