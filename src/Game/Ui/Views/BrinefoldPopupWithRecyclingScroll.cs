/*
 * GetData is read anew on each show and handed to ScrollLoader before the base's own showing, so
 * ScrollLoader must be set first.
 */
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Ui.Views;

/// <summary>A popup that is mainly a list.</summary>
public abstract class BrinefoldPopupWithRecyclingScroll<T> : BrinefoldPopupController where T : CellModelBase
{
    protected RecyclingScrollLoader ScrollLoader { get; set; } = null!;

    protected abstract IEnumerable<T> GetData();

    protected override Task OnShowAsync()
    {
        ScrollLoader.UpdateCellData(GetData());
        return base.OnShowAsync();
    }
}
