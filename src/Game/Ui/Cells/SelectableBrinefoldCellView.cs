using Quellor.Engine.Ui;
using R3;

namespace Quellor.Game.Ui.Cells;

/// <summary>A cell that shows whether its model is chosen.</summary>
public abstract class SelectableBrinefoldCellView : BrinefoldCellView
{
    IDisposable? _observeIsOnState;

    /// <summary>Visible while the model is on.</summary>
    protected UiObject? OnSelectedObj { get; init; }

    public SelectableCellModelBase? ToSelectableCellModel => GetConvertedModel<SelectableCellModelBase>();

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        RefreshCellData();
    }

    public override void RefreshCellData()
    {
        _observeIsOnState?.Dispose();
        _observeIsOnState = ToSelectableCellModel?.IsOn.Subscribe(OnValueChanged);
    }

    /// <summary>Give it to the button that covers the cell.</summary>
    protected void OnThisButton_Click() => ToSelectableCellModel?.ValueChange();

    protected virtual void OnValueChanged(bool select)
    {
        if (OnSelectedObj is { } mark) mark.Active = select;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _observeIsOnState?.Dispose();
    }
}
