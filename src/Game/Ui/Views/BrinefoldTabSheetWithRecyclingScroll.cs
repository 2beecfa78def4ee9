using Quellor.Game.Navigation;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Ui.Views;

/// <summary>
/// A tab sheet that is mainly a list. The list is read when its tab is first chosen; later the visible cells are only drawn anew, unless
/// somebody asks for more.
/// </summary>
public abstract class BrinefoldTabSheetWithRecyclingScroll<T> : BrinefoldTabSheetController, IRecyclingScrollerLoaderDataSource where T : CellModelBase
{
    protected RecyclingScrollLoader ScrollLoader { get; set; } = null!;

    /// <summary>The entry in the middle after the next full load: the parameter "jump_to" at first.</summary>
    public int JumpTo { get; set; }

    /// <summary>The models have changed while the sheet wasn't seen.</summary>
    public bool RequireDeepChange { get; set; } = true;

    protected abstract IEnumerable<T> GetData();

    public IEnumerable<CellModelBase> GetModels() => GetData();

    public override void OnChangedTab(int index)
    {
        LoadScrollCellView(force: false);
        base.OnChangedTab(index);
    }

    public virtual void LoadScrollCellView(bool force)
    {
        ScrollLoader.RefreshCellViews(force || RequireDeepChange, JumpTo);
        (RequireDeepChange, JumpTo) = (false, 0);
    }

    protected override void OnPush(Parameters? parameters)
    {
        JumpTo = parameters?.GetValueOrDefault(TabViewController.JumpToParamKey, 0, logWarning: false) ?? 0;
        base.OnPush(parameters);
        ScrollLoader.SetDataSource(this);
    }

    protected override Task OnShowAsync() => Pushed ? base.OnShowAsync() : Task.CompletedTask;
}
