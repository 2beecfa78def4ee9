namespace Quellor.Game.Ui.Cells;

/// <summary>What one cell of a list shows.</summary>
public class CellModelBase
{
    /// <summary>Names the template that draws this, in lists with several.</summary>
    public string CellIdentifier { get; set; } = "";

    /// <summary>Along the list's direction; not above 0: as large as the template.</summary>
    public float CellSize { get; set; } = -1;
}

/// <summary>A cell model around one record.</summary>
public class CellModelBase<T> : CellModelBase
{
    public CellModelBase(T model)
    {
        Model = model;
        CellIdentifier = "T";
    }

    public T Model { get; }
}
