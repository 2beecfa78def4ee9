using R3;

namespace Quellor.Game.Ui.Cells;

public static class BrinefoldCellViewExtensions
{
    /// <summary>Ends the stream when the cell is hidden, or goes on to another model.</summary>
    public static Observable<T> TakeUntilDeactivated<T>(this Observable<T> stream, BrinefoldCellView cell) => stream.TakeUntil(cell.OnDeactivatedAsObservable());
}
