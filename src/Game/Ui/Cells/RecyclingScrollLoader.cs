using Quellor.Engine.Injection;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Ui.Cells;

/// <summary>The game's list: give it models, and each is shown by its cell.</summary>
public sealed class RecyclingScrollLoader : PaperList, IListSource
{
    [Inject(Optional = true)] readonly Container? _container = null;
    readonly UiObject? _activateOnEmptyStateObj;
    List<CellModelBase> _data = [];
    IRecyclingScrollerLoaderDataSource? _dataSource;

    public RecyclingScrollLoader()
    {
        Source = this;
        Spacing = 12;
        CellCreated = cell => _container?.Inject(cell);
        CellWillRecycle = cell => (cell as BrinefoldCellView)?.OnWillRecycle();
    }

    /// <summary>Draws every model. Without it each model names its own.</summary>
    public Template? CellTemplate { get; init; }

    /// <summary>Shown while there is nothing in the list: say how to fill it.</summary>
    public UiObject? ActivateOnEmptyStateObj
    {
        get => _activateOnEmptyStateObj;
        init
        {
            _activateOnEmptyStateObj = value;
            if (value is not null) AddChild(value);
        }
    }

    public void SetDataSource(IRecyclingScrollerLoaderDataSource source) => _dataSource = source;

    /// <summary>Asks the source again and keeps the place.</summary>
    /// <param name="scrollPositionFactor">0 at the start, 1 at the end.</param>
    public void ReloadFromSource(float? scrollPositionFactor = null) => Load(_dataSource?.GetModels() ?? [], scrollPositionFactor);

    /// <summary>Shows other models, with one of them in the middle.</summary>
    public void UpdateCellData(IEnumerable<CellModelBase> models, int jumpTo = 0, float scrollerOffset = 0.5f, float cellOffset = 0.5f)
    {
        Load(models, 0);
        if (_data.Count > 0) JumpToDataIndex(jumpTo, scrollerOffset, cellOffset);
    }

    /// <param name="isDeepChange">The source has other models now; else the visible ones only look different.</param>
    public void RefreshCellViews(bool isDeepChange, int jumpTo = 0)
    {
        if (isDeepChange) UpdateCellData(_dataSource?.GetModels() ?? [], jumpTo);
        else RefreshActiveCellViews();
    }

    public BrinefoldCellView? GetCreatedCellView(int dataIndex) => GetCellViewAtDataIndex(dataIndex) as BrinefoldCellView;

    int IListSource.GetNumberOfCells(RecyclingList list) => _data.Count;

    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex)
    {
        if (_data[dataIndex].CellSize > 0) return _data[dataIndex].CellSize;
        var size = TemplateOf(dataIndex).Size;
        return IsHorizontal ? size.X : size.Y;
    }

    ListCell IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var cell = GetCellView(TemplateOf(dataIndex));
        ((BrinefoldCellView)cell).SetCellData(_data[dataIndex]);
        return cell;
    }

    Template TemplateOf(int dataIndex) => CellTemplate ?? RecyclingScrollerResources.GetCellTemplate(_data[dataIndex].CellIdentifier);

    void Load(IEnumerable<CellModelBase> models, float? factor)
    {
        _data = [.. models];
        ReloadData(factor);
        if (_activateOnEmptyStateObj is { } sign) sign.Active = _data.Count == 0;
    }
}
