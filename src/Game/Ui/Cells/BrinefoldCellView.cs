using Quellor.Engine.Ui;
using R3;

namespace Quellor.Game.Ui.Cells;

/// <summary>
/// Base of all list cells. A cell is given one model after the other; what it subscribes to for one of them ends with
/// <see cref="BrinefoldCellViewExtensions.TakeUntilDeactivated"/>.
/// </summary>
public abstract class BrinefoldCellView : ListCell
{
    Subject<Unit>? _onDeactivated;

    /// <summary>The model last given to this cell.</summary>
    protected CellModelBase? CellModel { get; private set; }

    /// <summary>The list asks for a new look at the same model.</summary>
    public override void RefreshCellView() => RefreshCellData();

    /// <summary>Only stores the model: override it to draw as well.</summary>
    public virtual void SetCellData(CellModelBase model) => CellModel = model;

    public virtual void RefreshCellData() { }

    /// <summary>None when the model is of another type.</summary>
    public T? GetConvertedModel<T>() where T : class => CellModel as T;

    /// <summary>Emits whenever the cell stops showing its model.</summary>
    public Observable<Unit> OnDeactivatedAsObservable() => _onDeactivated ??= new Subject<Unit>();

    /// <summary>The list is about to give this cell another model.</summary>
    public virtual void OnWillRecycle() => _onDeactivated?.OnNext(Unit.Default);

    protected override void OnDisabled() => _onDeactivated?.OnNext(Unit.Default);

    protected override void OnDestroyed() => _onDeactivated?.OnCompleted();
}
