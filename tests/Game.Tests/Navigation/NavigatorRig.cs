/*
 * Runs a navigator on a real game loop, with views made in code. SpawnAsync makes a page or a
 * popup by the end of the name, and each view adds its steps to the shared Steps in the order they
 * happen. Through Showing a test can hold a show step with an unfinished task or break it with an
 * exception. Time passes only when a test runs Loop, and disposing the rig disposes the loop. The
 * type without parameter adds short pushes for SingleNavigation.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Navigation;

namespace Quellor.Game.Tests.Navigation;

/// <summary>A running navigator whose views write down every step they go through.</summary>
class NavigatorRig<T> : IDisposable where T : Navigator, new()
{
    public GameLoop Loop { get; } = new();
    public T Navigation { get; }
    public List<string> Steps { get; } = [];
    /// <summary>Called in a view's show step.</summary>
    public Func<string, Task>? Showing { get; set; }

    public NavigatorRig()
    {
        // The delegates are set before the navigator enters the stage, so it can make views from
        // its first step on. It outlives scenes because tests change scenes and go on using it.
        Navigation = Loop.Stage.Add(new T
        {
            SpawnAsync = (name, parent) =>
            {
                ViewController view = name.EndsWith("Page") ? new RecordedPage(this) : new RecordedPopup(this);
                view.Name = name;
                parent.AddChild(view);
                return Task.FromResult(view);
            },
            Despawn = view => view.Destroy(),
        }, outlivesScenes: true);
        Loop.Step(0);
    }

    /// <summary>
    /// Must judge names by the same ending as SpawnAsync, or a page would be pushed into the popup
    /// layer.
    /// </summary>
    public static Configuration ViewOf(string name, TransitionType transition = TransitionType.None) =>
        new Configuration.Builder().SetName(name).SetLayer(name.EndsWith("Page") ? ContentLayer.Page : ContentLayer.Popup).SetTransitionType(transition).Build();

    public void Dispose() => Loop.Dispose();

    sealed class RecordedPage(NavigatorRig<T> rig) : PageController
    {
        protected override Task OnPrepareAsync(Parameters parameters) => Note("prepare");
        /// <summary>
        /// The arguments run from left to right, so "show" is in the list before Showing is called,
        /// even when that throws.
        /// </summary>
        protected override Task OnShowAsync() => Task.WhenAll(base.OnShowAsync(), Note("show"), rig.Showing?.Invoke(Name) ?? Task.CompletedTask);
        protected override Task OnHideAsync() => Note("hide");
        protected override void OnBackground(string viewName) => Note($"background({viewName})");
        protected override void OnForeground(string viewName) => Note($"foreground({viewName})");

        protected override void OnPop()
        {
            // Written before the base method runs, so steps that it sets off come later in the
            // list.
            Note("pop");
            base.OnPop();
        }

        Task Note(string step)
        {
            rig.Steps.Add($"{Name} {step}");
            return Task.CompletedTask;
        }
    }

    /// <summary>
    /// Popups write no prepare, background or foreground, and only they write destroyed. Expected
    /// step lists depend on this.
    /// </summary>
    sealed class RecordedPopup(NavigatorRig<T> rig) : PopupController
    {
        protected override Task OnShowAsync()
        {
            rig.Steps.Add($"{Name} show");
            return rig.Showing?.Invoke(Name) ?? Task.CompletedTask;
        }

        protected override Task OnHideAsync()
        {
            rig.Steps.Add($"{Name} hide");
            return Task.CompletedTask;
        }

        protected override void OnPop()
        {
            rig.Steps.Add($"{Name} pop");
            base.OnPop();
        }

        protected override void OnDestroyed()
        {
            rig.Steps.Add($"{Name} destroyed");
            base.OnDestroyed();
        }
    }
}

sealed class NavigatorRig : NavigatorRig<SingleNavigation>
{
    public Task<ViewController?> Push(string name, ContentLayer release = ContentLayer.None, TransitionType transition = TransitionType.None) =>
        Navigation.PushAsync<ViewController>(ViewOf(name, transition), release);

    /// <summary>
    /// The name mustn't end in "Page", or the cast fails.
    /// </summary>
    public async Task<PopupController> PushPopup(string name) => (PopupController)(await Push(name))!;
}
