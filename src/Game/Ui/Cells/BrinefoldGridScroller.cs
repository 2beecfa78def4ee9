/*
 * Shows each model in a live cell of its own inside a scrolling grid. CreateCellViews puts the
 * shown cells back on a stack, then CreateCellView takes one from there or copies the template
 * when the stack is empty. A cell is either in the created list, in the order of the models, or
 * hidden on the stack, and stays a child of the grid in both cases.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Ui.Cells;

/// <summary>A short list as a grid: all its cells live, and it scrolls when they don't fit.</summary>
public sealed class BrinefoldGridScroller : ScrollView
{
    [Inject(Optional = true)] readonly Container? _container = null;
    readonly Stack<BrinefoldCellView> _stackedCellViews = [];
    readonly List<BrinefoldCellView> _createdCellViews = [];
    readonly UiObject? _activateOnEmptyStateObj;
    readonly Grid _grid = new() { FitsHeight = true, ChildAlignment = Alignment.UpperCenter };

    public BrinefoldGridScroller() => Content = _grid;

    public required Template CellViewTemplate { get; init; }
    public required Vector2 CellSize { init => _grid.CellSize = value; }
    /// <summary>0: as many as fit.</summary>
    public int Columns { init => _grid.Columns = value; }
    public Vector2 Spacing { init => _grid.Spacing = value; }
    public bool CentersLastRow { init => _grid.CentersLastRow = value; }
    public Insets Padding { init => _grid.Padding = value; }

    /// <summary>Shown while there is nothing in the grid: say how to fill it.</summary>
    public UiObject? ActivateOnEmptyStateObj
    {
        get => _activateOnEmptyStateObj;
        init
        {
            _activateOnEmptyStateObj = value;
            if (value is not null) AddChild(value);
        }
    }

    public int Count => _createdCellViews.Count;

    /// <summary>Shows other models, in the cells that are there already as far as they go.</summary>
    public void CreateCellViews(IEnumerable<CellModelBase> models)
    {
        ClearCellViews();
        foreach (var model in models) CreateCellView(model);
        // The sign is set only here, so a direct call of CreateCellView or ClearCellViews leaves
        // it as it was.
        if (_activateOnEmptyStateObj is { } sign) sign.Active = Count == 0;
    }

    public BrinefoldCellView CreateCellView(CellModelBase model)
    {
        if (!_stackedCellViews.TryPop(out var cell))
        {
            cell = (BrinefoldCellView)CellViewTemplate.Copy();
            // Happens once per copy and before the cell joins the grid; a reused cell keeps what
            // it was given.
            _container?.Inject(cell);
            _grid.AddChild(cell);
        }
        // The stack returns cells in reverse: A, B, C come back as C, B, A, still at their old
        // places among the children. Moving each to the end makes the grid follow the models.
        cell.MoveToLast();
        cell.Active = true;
        cell.SetCellData(model);
        _createdCellViews.Add(cell);
        return cell;
    }

    public void ClearCellViews()
    {
        foreach (var cell in _createdCellViews)
        {
            // The grid doesn't call OnWillRecycle; hiding the cell is what ends its subscriptions
            // to the old model.
            cell.Active = false;
            _stackedCellViews.Push(cell);
        }
        _createdCellViews.Clear();
    }

    public void RefreshCellViews()
    {
        foreach (var cell in _createdCellViews) cell.RefreshCellView();
    }

    /// <summary>
    /// Counts in the order of creation; an index outside 0 to Count - 1 throws.
    /// </summary>
    public BrinefoldCellView GetCellView(int index) => _createdCellViews[index];

    protected override void DrawOver(SKCanvas canvas, float alpha) => ScrollMarks.Draw(canvas, this, alpha);
}
