using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation.Branches;

/// <summary>
/// A navigator for screens with several places to be: each page opens a branch, and what is opened over it are the branch's leaves.
/// Whoever goes to another branch and comes back finds the first one as he left it. What is asked for while something else runs is
/// refused. This file holds the pops; the pushes, the returns and the scenes stand beside it.
/// </summary>
public sealed partial class TreeNavigation : Navigator
{
    const string Category = "TreeNavigation", FromView = "from_view";

    readonly Tree _tree = new();
    bool _lockWorking;

    public TreeNavigation() => Children = [ServiceViewGroup = new UiObject("ServiceGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.Guide }];

    public static TreeNavigation? Instance => Current as TreeNavigation;

    /// <summary>A branch's page is on top again.</summary>
    public event Action<string, ViewController>? Foreground;

    public UiObject ServiceViewGroup { get; }

    protected override ViewDescription? Top => _tree.TopBranch is { Count: > 0 } branch ? branch.Peek() : null;

    /// <summary>Looks only among what is on screen.</summary>
    public T? GetViewController<T>(string viewName) where T : class => _tree.TopBranch?.FirstOrDefault(entry => entry.Name == viewName)?.View as T;

    public bool IsTopMostView(string viewName) => Top?.Name == viewName;

    public string GetTopMostViewName() => Top?.Name ?? "";

    public override Task PopAsync(bool restoreLast = true, TransitionType transitionType = TransitionType.None)
    {
        RefuseWhileWorking();
        RefuseWithout(!_tree.IsEmptyOpenedView());
        return LeaveAsync(transitionType, restoreLast, () => _tree.PopFromTopBranch().Popped);
    }

    public override Task PopAsync(ViewController view, bool restoreLast = true, TransitionType transitionType = TransitionType.None) =>
        Top?.View == view ? PopAsync(restoreLast, transitionType) : Task.CompletedTask;

    /// <summary>There are no system dialogs here.</summary>
    public override Task PopSystemAsync() => Task.CompletedTask;

    public override Task PopSystemAsync(ViewController dialog) => Task.CompletedTask;

    /// <summary>Also back through the branches visited before.</summary>
    public Task PopToAsync(string toViewName, bool restoreLast = true, TransitionType transitionType = TransitionType.None)
    {
        RefuseWhileWorking();
        RefuseWithout(!_tree.IsEmptyOpenedView() && _tree.Values.Any(branch => branch.Any(entry => entry.Name == toViewName)));
        if (!_tree.Values.Any(branch => branch.Any(entry => entry != Top && entry.Name == toViewName))) return Task.CompletedTask; // there already
        return LeaveAsync(transitionType, restoreLast, () =>
        {
            while (true)
            {
                var (popped, top) = _tree.PopFromTopBranch();
                if (top is null || top.Name == toViewName) return popped;
                ReleaseViewDesc(popped);
            }
        });
    }

    /// <param name="pop">Takes views off the tree and gives the last of them, which is seen leaving.</param>
    Task LeaveAsync(TransitionType transitionType, bool restoreLast, Func<ViewDescription> pop) => WorkAsync(transitionType, async () =>
    {
        var before = _tree.TopBranch;
        var popped = pop();
        try
        {
            if (restoreLast) await RestoreToForegroundAsync(popped.Name, changedBranch: _tree.TopBranch != before);
            await popped.View.HideAsync();
        }
        finally
        {
            ReleaseViewDesc(popped);
        }
    });

    async Task WorkAsync(TransitionType transitionType, Func<Task> work)
    {
        _lockWorking = true;
        try
        {
            await BehindTransitionAsync(transitionType, work);
        }
        finally
        {
            _lockWorking = false;
            FinishLeaving();
        }
    }

    /// <param name="changedBranch">All of the branch was hidden, not only covered.</param>
    async Task RestoreToForegroundAsync(string fromViewName, bool changedBranch)
    {
        if (_tree.TopBranch is not { Count: > 0 } branch) return;
        var (page, top) = (branch.Page, branch.Peek());
        if (changedBranch)
        {
            foreach (var leaf in branch.SkipLast(1).Reverse()) Wake(leaf);
            await page.View.ForegroundingAsync(fromViewName);
            Wake(page);
            page.View.Foregrounded(fromViewName);
            Foreground?.Invoke(page.Name, page.View);
        }
        if (top.Layer == ContentLayer.Popup) top.View.SetParent(PopupViewGroup);
        TrySetTopmostPopup();
        Wake(top);

        static void Wake(ViewDescription entry)
        {
            entry.View.Active = true;
            entry.View.ForceShow();
        }
    }

    /// <summary>Only the newest popup lies above the upper group.</summary>
    void TrySetTopmostPopup()
    {
        while (PopupViewGroup.Children.Count > 1) PopupViewGroup.Children[0].SetParent(ContentViewGroup);
    }

    void RefuseWhileWorking()
    {
        if (_lockWorking) throw new NavigationException("다른 작업중이다.");
    }

    static void RefuseWithout(bool views)
    {
        if (!views) throw new NavigationException("Pop 실패 : Push된 뷰-기록이 없다.");
    }
}
