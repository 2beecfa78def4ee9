/*
 * Opens and closes views on two stacks, one for system dialogs and one for everything else. The
 * public operations first wait until no change is running, then look at the stack again, since it
 * may have changed meanwhile, and then hand their work to ChangeAsync, which marks the navigator
 * busy and runs the work behind a transition. Opening goes through OpenAsync, closing through
 * HideAndReleaseTopAsync, and RestoreToForegroundAsync brings back the view that ends up on top.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;

namespace Quellor.Game.Navigation;

/// <summary>Pushing and popping. One change runs at a time; the others wait for it, each trying again once a frame.</summary>
public sealed partial class SingleNavigation
{
    /// <summary>The scene's root view first, the top view last.</summary>
    readonly List<ViewDescription> _viewStack = [];
    /// <summary>
    /// Kept apart so that pops and name searches on the view stack pass over system dialogs; only
    /// IsCovered looks at both.
    /// </summary>
    readonly List<ViewDescription> _systemViewStack = [];
    /// <summary>
    /// A plain flag without a lock: ChangeAsync sets it before its first await, so put no await
    /// between WaitUntilFreeAsync and ChangeAsync, or two changes could overlap.
    /// </summary>
    bool _isBusy;
    string _busyCause = "";

    protected override ViewDescription? Top => _viewStack.LastOrDefault();

    public T? GetViewController<T>(string viewName) where T : class => FindView(viewName)?.View as T;

    public bool IsTopMostView(string viewName) => Top?.Name == viewName;

    public bool IsShowingView(string viewName) => FindView(viewName) is not null;

    /// <summary>Another view or a system dialog lies over this one.</summary>
    public bool IsCovered(ViewController view) => Top?.View != view || _systemViewStack.Count > 0;

    public string GetTopViewName() => Top?.Name ?? "None";

    /// <summary>
    /// False also while the stack is still empty.
    /// </summary>
    public bool IsInRoot() => _viewStack.Count == 1;

    /// <param name="releaseLayer">All other views of this layer are taken away once the new one is ready.</param>
    /// <returns>The new view once it is shown; none when it is of another type.</returns>
    public async Task<T?> PushAsync<T>(Configuration configuration, ContentLayer releaseLayer = ContentLayer.None) where T : ViewController
    {
        Log.Verbose(Category, "Push : " + configuration.Name);
        await WaitUntilFreeAsync("正在等待其他操作(", ")...");
        ViewController? view = null;
        // The result is dropped on purpose: a press noted earlier must not count as one made
        // during this push.
        TakeMissedBackKey();
        await ChangeAsync(configuration.Name, configuration.TransitionType, async () =>
        {
            var root = _viewStack.FirstOrDefault();
            // The bottom view goes to the background on every push, whatever lies between; there
            // is none when the first view is pushed.
            root?.View.Background(configuration.Name);
            try
            {
                view = await OpenAsync(configuration, releaseLayer);
            }
            catch
            {
                // OpenAsync has already taken the failed view off its stack. If only the root is
                // left, it must come back from the background; with another view above it, as in
                // [root, popup], it stays there.
                if (IsInRoot() && Top == root) await RestoreToForegroundAsync(configuration.Name);
                throw;
            }
        });
        view!.TransitionComplete();
        // Who pressed it while a page was on its way wants to be back; popups also come unasked, and then should be read.
        if (TakeMissedBackKey() && configuration.Layer == ContentLayer.Page && !IsInRoot()) ProcessBackKey();
        // With another type the caller gets null, but the view stays open.
        return view as T;
    }

    public override Task PopAsync(bool restoreLast = true, TransitionType transitionType = TransitionType.None) => PopAsync(() => true, restoreLast, transitionType);

    /// <summary>
    /// The test runs after the wait. On a double tap on a close button the first pop removes the
    /// view; the second then finds another one on top and does nothing, instead of closing that
    /// too.
    /// </summary>
    public override Task PopAsync(ViewController view, bool restoreLast = true, TransitionType transitionType = TransitionType.None) =>
        PopAsync(() => Top?.View == view, restoreLast, transitionType);

    public override Task PopSystemAsync() => PopSystemAsync(() => true);

    public override Task PopSystemAsync(ViewController dialog) => PopSystemAsync(() => _systemViewStack.LastOrDefault()?.View == dialog);

    public async Task PopToAsync(string toViewName, bool restoreLast = true, TransitionType transitionType = TransitionType.None)
    {
        await WaitUntilFreeAsync("다른 작업중(", ")이라 대기중...");
        if (!IsShowingView(toViewName))
        {
            Log.Warning(Category, $"Pop 실패 : {toViewName}는 Push된 뷰-기록이 없다.");
            return;
        }
        if (IsTopMostView(toViewName)) return;
        await ChangeAsync("Pop To " + toViewName, transitionType, async () =>
        {
            // Read before the loop, which changes the top. Going from [A, B, C] to A removes C,
            // then B, and A is told that it comes back from "C".
            var from = GetTopViewName();
            while (!IsTopMostView(toViewName)) await HideAndReleaseTopAsync(_viewStack);
            if (restoreLast) await RestoreToForegroundAsync(from);
        });
    }

    public async Task<T?> GoBackRoot<T>(TransitionType transitionType = TransitionType.None) where T : ViewController
    {
        if (_viewStack.Count == 0) throw new InvalidOperationException("No view has been pushed yet.");
        Log.Verbose(Category, $"Go back Main({_viewStack[0].Name})");
        // Taken before the wait, to tell a caller who was in the root from one whom another pop
        // brought there.
        var startedInRoot = IsInRoot();
        await WaitUntilFreeAsync("正在等待其他操作(", ")...");
        if (IsInRoot())
            // Whoever asked from further up has what he wanted when a pop before his got there first.
            return startedInRoot ? throw new NavigationException("已经在根页面了") : _viewStack[0].View as T;
        await ChangeAsync("Go Back Root", transitionType, async () =>
        {
            var from = GetTopViewName();
            while (_viewStack.Count > 1) await HideAndReleaseTopAsync(_viewStack);
            await RestoreToForegroundAsync(from);
        });
        return _viewStack[0].View as T;
    }

    async Task PopAsync(Func<bool> isStillWanted, bool restoreLast, TransitionType transitionType)
    {
        await WaitUntilFreeAsync("다른 작업중(", ")이라 대기중...");
        if (!isStillWanted()) return;
        // The root is not popped; it goes with a change of scene or the release of its layer.
        if (_viewStack.Count <= 1)
        {
            Log.Warning(Category, "Pop 실패 : 루트페이지를 제외하고 Pop할 뷰가 존재하지 않는다.");
            return;
        }
        await ChangeAsync(GetTopViewName(), transitionType, () => HideAndReleaseTopAsync(_viewStack, RestoreBelowAsync));

        Task RestoreBelowAsync(string popped) => restoreLast ? RestoreToForegroundAsync(popped) : Task.CompletedTask;
    }

    async Task PopSystemAsync(Func<bool> isStillWanted)
    {
        await WaitUntilFreeAsync("正在进行其他任务(", ")，请等待..");
        if (!isStillWanted()) return;
        if (_systemViewStack.Count == 0)
        {
            Log.Warning(Category, "Pop失败 : 除了根页面之外，不存在要Pop的视图");
            return;
        }
        await ChangeAsync(_systemViewStack[^1].Name, TransitionType.None, () => HideAndReleaseTopAsync(_systemViewStack));
    }

    async Task WaitUntilFreeAsync(string opening, string closing)
    {
        if (!_isBusy) return;
        Log.Warning(Category, opening + _busyCause + closing);
        await Frame.Until(() => !_isBusy, Life);
    }

    /// <summary>Runs a change alone and behind a transition.</summary>
    async Task ChangeAsync(string cause, TransitionType type, Func<Task> change)
    {
        (_isBusy, _busyCause) = (true, cause);
        // The flag must fall even when the change throws, or all later changes would wait forever.
        try
        {
            await BehindTransitionAsync(type, change);
        }
        finally
        {
            (_isBusy, _busyCause) = (false, "");
            FinishLeaving();
        }
    }

    /// <summary>Makes, prepares and shows a view. A view that fails half-way is taken away again.</summary>
    async Task<ViewController> OpenAsync(Configuration configuration, ContentLayer releaseLayer)
    {
        var entry = await CreateViewDescAsync(configuration);
        var (view, parameters) = (entry.View, configuration.Parameters);
        var stack = configuration.Layer == ContentLayer.System ? _systemViewStack : _viewStack;
        // On the stack before it is prepared, so it already counts as the top view and is found by
        // name while it loads.
        stack.Add(entry);
        try
        {
            await view.PrepareAsync(parameters);
            view.Active = true;
            // Only after the preparation, so that a view that fails to prepare leaves the old ones
            // in place.
            if (releaseLayer != ContentLayer.None) ReleaseLayer(releaseLayer, entry);
            await PushAndShowView(entry, parameters);
            return view;
        }
        catch
        {
            stack.Remove(entry);
            ReleaseViewDesc(entry);
            throw;
        }
        finally
        {
            // Runs on success and failure alike; the set goes back to the pool emptied, so the
            // caller must not use it again.
            ParametersPool.Release(parameters);
        }
    }

    async Task RestoreToForegroundAsync(string fromViewName)
    {
        if (Top is not { } entry) return;
        if (entry.Layer == ContentLayer.Popup) entry.View.SetParent(PopupViewGroup);
        await entry.View.ForegroundingAsync(fromViewName);
        entry.View.Active = true;
        entry.View.ForceShow();
        entry.View.Foregrounded(fromViewName);
    }

    async Task HideAndReleaseTopAsync(List<ViewDescription> stack, Func<string, Task>? beforeHide = null)
    {
        var entry = stack[^1];
        // Taken off first, so that beforeHide finds the view below as Top. With [A, B], A is
        // restored while B has yet to hide.
        stack.RemoveAt(stack.Count - 1);
        try
        {
            if (beforeHide is not null) await beforeHide(entry.Name);
            await entry.View.HideAsync();
        }
        finally
        {
            // The entry is on no stack any more, so it has to be released here even if restoring
            // or hiding throws.
            ReleaseViewDesc(entry);
        }
    }

    void ReleaseLayer(ContentLayer layer, ViewDescription except)
    {
        // Copied to an array because the loop removes from the list it reads. With pages [A, B, C]
        // and C new, B goes first, then A, without being hidden, and C becomes the root.
        foreach (var entry in _viewStack.Where(entry => entry.Layer == layer && entry != except).Reverse().ToArray())
        {
            _viewStack.Remove(entry);
            ReleaseViewDesc(entry);
        }
    }

    /// <summary>The uppermost of that name. Some ask in every frame: a search with a closure would leave litter.</summary>
    ViewDescription? FindView(string name)
    {
        for (var i = _viewStack.Count - 1; i >= 0; i--)
            if (_viewStack[i].Name == name) return _viewStack[i];
        return null;
    }
}
