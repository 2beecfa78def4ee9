namespace Quellor.Engine.Ui;

/// <summary>A cell of a <see cref="RecyclingList"/>. It shows one entry after another while the list is scrolled.</summary>
public class ListCell : UiObject
{
    /// <summary>Which kind of cell this is, for lists that mix several.</summary>
    public string CellIdentifier { get; set; } = "";

    /// <summary>The entry shown now; -1 while the cell rests.</summary>
    public int DataIndex { get; internal set; } = -1;

    internal object? Pool { get; set; }

    /// <summary>The list asks its visible cells to draw their entries anew.</summary>
    public virtual void RefreshCellView() { }
}
