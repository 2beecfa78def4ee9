/*
 * Spreads the models of one row over a fixed set of child cells, from the first on, and passes
 * refreshes on to those in use.
 */
namespace Quellor.Game.Ui.Cells;

/// <summary>A row that holds several cells.</summary>
public abstract class BrinefoldContainerCellViewBase<TView, TModel> : BrinefoldCellView where TView : BrinefoldCellView where TModel : CellModelBase
{
    protected TView[] CellViews { get; init; } = [];

    public int NumberOfCellView => CellViews.Length;

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        // A model of another type counts as an empty row, which hides all cells.
        var models = GetConvertedModel<ContainerCellModelBase<TModel>>()?.InCellModels ?? [];
        for (var i = 0; i < CellViews.Length; i++)
        {
            // With three cells and two models the third is hidden and keeps its former model, so a
            // refresh has to skip it.
            CellViews[i].Active = i < models.Length;
            if (i < models.Length) CellViews[i].SetCellData(models[i]);
        }
    }

    public override void RefreshCellData()
    {
        base.RefreshCellData();
        foreach (var view in CellViews)
            if (view.Active) view.RefreshCellView();
    }
}
