/*
 * On each show the page reads GetData anew and hands it to ScrollLoader before the fade-in, so
 * ScrollLoader must be set by then.
 */
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Ui.Views;

/// <summary>A page that is mainly a list.</summary>
public abstract class BrinefoldPageWithRecyclingScroll<T> : BrinefoldPageController where T : CellModelBase
{
    protected RecyclingScrollLoader ScrollLoader { get; set; } = null!;

    protected abstract IEnumerable<T> GetData();

    protected override Task OnShowAsync()
    {
        ScrollLoader.UpdateCellData(GetData());
        return base.OnShowAsync();
    }
}
