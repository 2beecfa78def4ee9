using Quellor.Engine.Ui;

namespace Quellor.Game.Ui.Cells;

/// <summary>Base of all list cells. A cell is given one model after the other.</summary>
public abstract class BrinefoldCellView : ListCell
{
    /// <summary>The model last given to this cell.</summary>
    protected CellModelBase? CellModel { get; private set; }

    /// <summary>The list asks for a new look at the same model.</summary>
    public override void RefreshCellView() => RefreshCellData();

    /// <summary>Only stores the model: override it to draw as well.</summary>
    public virtual void SetCellData(CellModelBase model) => CellModel = model;

    public virtual void RefreshCellData() { }

    /// <summary>None when the model is of another type.</summary>
    public T? GetConvertedModel<T>() where T : class => CellModel as T;
}
