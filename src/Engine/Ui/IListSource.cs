namespace Quellor.Engine.Ui;

/// <summary>Answers a list's questions about its entries.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecyclingList list);

    /// <summary>Length along the scroll direction. Asked for all entries at each reload, so no cell may be made for it.</summary>
    float GetCellViewSize(RecyclingList list, int dataIndex);

    /// <summary>Takes a cell from <see cref="RecyclingList.GetCellView"/> and gives it the entry to show.</summary>
    /// <param name="cellIndex">Place among the visible cells.</param>
    ListCell? GetCellView(RecyclingList list, int dataIndex, int cellIndex);
}
