namespace Quellor.Game.Ui.Cells;

/// <summary>One row of a grid: several cells side by side. The last row may have fewer.</summary>
public class ContainerCellModelBase<T>(T[] inCellModels, int numberOfCm) : CellModelBase where T : CellModelBase
{
    /// <summary>How many cells a full row has.</summary>
    public int NumberOfCellModels { get; } = numberOfCm;
    public T[] InCellModels { get; } = inCellModels;

    /// <summary>Cuts a list into rows.</summary>
    public static IEnumerable<ContainerCellModelBase<T>> Rows(IEnumerable<T> models, int count) =>
        models.Chunk(count).Select(row => new ContainerCellModelBase<T>(row, count));
}
