/*
 * Supplies a list's models, asked for again at each reload.
 */
namespace Quellor.Game.Ui.Cells;

public interface IRecyclingScrollerLoaderDataSource
{
    IEnumerable<CellModelBase> GetModels();
}
