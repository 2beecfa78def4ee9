using Quellor.Engine;

namespace Quellor.Game.Navigation.Branches;

/// <summary>The ways to new views, and back to the root.</summary>
public sealed partial class TreeNavigation
{
    /// <summary>Opens the page that everything goes back to.</summary>
    public async Task<T?> PushRootAsync<T>(Configuration configuration) where T : ViewController
    {
        var page = await PushBranchAsync<T>(configuration);
        _tree.Root = _tree.TopBranch;
        return page;
    }

    /// <summary>Goes to a page: a new one, or the one that was left open in another branch, without its leaves.</summary>
    /// <param name="pop">The present branch ends instead of waiting for a return.</param>
    public async Task<T?> PushBranchAsync<T>(Configuration configuration, bool pop = false) where T : ViewController
    {
        Log.Verbose(Category, $"Push Branch to {configuration.Name} from {TellFrom(configuration)}");
        RefuseWhileWorking();
        RefuseTheSame(configuration);
        ViewController? page = null;
        await WorkAsync(configuration.TransitionType, async () =>
        {
            SinkTopPopup();
            var left = _tree.TopBranch;
            page = await OpenBranchAsync(configuration, () =>
            {
                if (left is null) return;
                if (pop)
                {
                    _tree.TryRemoveBranchHistory(left.Name);
                    PopBranch(left);
                    return;
                }
                left.Page.View.Background(configuration.Name);
                HideBranch(left);
            });
        });
        page!.TransitionComplete();
        return page as T;
    }

    /// <summary>Opens a popup, or anything else that isn't a page, over what is on screen.</summary>
    public async Task<T?> PushLeafAsync<T>(Configuration configuration) where T : ViewController
    {
        Log.Verbose(Category, $"Push Leaf : {configuration.Name}, from : {TellFrom(configuration)}");
        RefuseWhileWorking();
        if (configuration.Layer == ContentLayer.Page) throw new ArgumentException("A page opens a branch.", nameof(configuration));
        if (_tree.TopBranch is not { } branch) throw new InvalidOperationException("No page has been pushed yet.");
        RefuseTheSame(configuration);
        ViewController? leaf = null;
        await WorkAsync(configuration.TransitionType, async () =>
        {
            var entry = await CreateViewDescAsync(configuration);
            leaf = entry.View;
            branch.Push(entry);
            try
            {
                await leaf.PrepareAsync(configuration.Parameters);
                leaf.Active = true;
                TrySetTopmostPopup();
                await PushAndShowView(entry, configuration.Parameters);
            }
            catch
            {
                ReleaseViewDesc(branch.Pop());
                await RestoreToForegroundAsync(configuration.Name, changedBranch: false);
                throw;
            }
            finally
            {
                ParametersPool.Release(configuration.Parameters);
            }
        });
        leaf!.TransitionComplete();
        return leaf as T;
    }

    /// <summary>Goes to a page and ends every other branch but the root.</summary>
    public async Task<T?> ChangeBranch<T>(Configuration configuration) where T : ViewController
    {
        Log.Verbose(Category, $"Change Branch to {configuration.Name} from {TellFrom(configuration)}");
        RefuseWhileWorking();
        RefuseTheSame(configuration);
        ViewController? page = null;
        await WorkAsync(configuration.TransitionType, async () =>
        {
            var left = KeepOnlyRootAndTop();
            try
            {
                page = await OpenBranchAsync(configuration);
            }
            finally
            {
                // It stays when the page could not be opened and the root was on screen.
                if (left != _tree.TopBranch) PopBranch(left);
            }
        });
        page!.TransitionComplete();
        return page as T;
    }

    /// <summary>Ends all branches but the root, whose page is on top again.</summary>
    public async Task<T?> GoBackRoot<T>(TransitionType transitionType = TransitionType.None) where T : ViewController
    {
        Log.Verbose(Category, $"Go back root({_tree.Root?.Name})");
        RefuseWhileWorking();
        if (_tree.TopBranch == _tree.Root) throw new NavigationException("이미 루트 페이지에 있다.");
        await WorkAsync(transitionType, async () =>
        {
            var left = KeepOnlyRootAndTop();
            _tree.TopBranch = _tree.Root;
            try
            {
                await Task.WhenAll(left.Select(entry => entry.View.HideAsync()));
            }
            finally
            {
                var from = left.Page.Name;
                ReleaseAll(left);
                await RestoreToForegroundAsync(from, changedBranch: true);
            }
        });
        return Top?.View as T;
    }

    /// <returns>The name of the view that was on top.</returns>
    string TellFrom(Configuration configuration)
    {
        var from = _tree.GetTopViewName();
        configuration.Parameters[FromView] = from;
        return from;
    }

    void RefuseTheSame(Configuration configuration)
    {
        if (_tree.TopBranch?.Name == configuration.Name) throw new NavigationException("이미 같은 브랜치를 사용중이다.");
    }

    /// <summary>Makes the branch of a page, or comes back to it, and shows its page on top.</summary>
    /// <param name="leave">Takes the old branch off the screen, once the page is ready.</param>
    async Task<ViewController> OpenBranchAsync(Configuration configuration, Action? leave = null)
    {
        var (before, hasLeft) = (_tree.TopBranch, false);
        try
        {
            var branch = _tree.GetBranch(configuration.Name);
            _tree.TryRemoveBranchHistory(configuration.Name);
            _tree.BranchHistory.Push(configuration.Name);
            _tree.TopBranch = branch;
            if (branch.Count == 0) branch.Push(await CreateViewDescAsync(configuration));
            else Reopen(branch);
            var page = branch.Page;
            await page.View.PrepareAsync(configuration.Parameters);
            page.View.Active = true;
            hasLeft = leave is not null;
            leave?.Invoke();
            await PushAndShowView(page, configuration.Parameters);
            return page.View;
        }
        catch
        {
            ReleaseAll(_tree.TopBranch!);
            _tree.GoToLastBranch();
            await RestoreToForegroundAsync(configuration.Name, changedBranch: hasLeft || _tree.TopBranch != before);
            throw;
        }
        finally
        {
            ParametersPool.Release(configuration.Parameters);
        }
    }

    /// <summary>Ends the page's last visit: what it subscribes to from here on belongs to the new one.</summary>
    void Reopen(Branch branch)
    {
        PopAllLeaf(branch);
        branch.Page.View.Pop();
        branch.Page.View.MoveToLast();
    }

    /// <returns>The branch on screen.</returns>
    Branch KeepOnlyRootAndTop()
    {
        if (_tree is not { Root: { } root, TopBranch: { } top }) throw new InvalidOperationException("No page has been pushed yet.");
        SinkTopPopup();
        _tree.BranchHistory.Clear();
        _tree.BranchHistory.Push(root.Name);
        foreach (var branch in _tree.GetBranches())
            if (branch != top) PopBranch(branch);
        _tree.ClearBranch();
        PopAllLeaf(root);
        return top;
    }

    void PopAllLeaf(Branch branch)
    {
        while (branch.Count > 1) ReleaseViewDesc(branch.Pop());
    }

    /// <summary>Ends a branch. The root keeps its page, hidden.</summary>
    void PopBranch(Branch branch)
    {
        if (branch == _tree.Root)
        {
            PopAllLeaf(branch);
            HideBranch(branch);
            return;
        }
        ReleaseAll(branch);
        _tree.Remove(branch.Name);
    }

    void ReleaseAll(Branch branch)
    {
        while (branch.Count > 0) ReleaseViewDesc(branch.Pop());
    }

    static void HideBranch(Branch branch)
    {
        foreach (var entry in branch)
        {
            entry.View.ForceHide();
            entry.View.Active = false;
        }
    }

    /// <summary>Out of the group above all pages, before another page comes.</summary>
    void SinkTopPopup()
    {
        if (Top is { Layer: ContentLayer.Popup } popup) popup.View.SetParent(ContentViewGroup);
    }
}
