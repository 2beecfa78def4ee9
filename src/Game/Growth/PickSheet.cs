using System.Numerics;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth;

/// <summary>A sheet of the gear panel: one thing with all that can be done with it, above the grid that it was chosen from.</summary>
public abstract class PickSheet : PurseSheet
{
    /// <summary>Below the panel's tabs.</summary>
    protected const float Top = 66;

    const float Side = 12, Gap = 14;

    PaperScroll _scroll = null!;
    Grid _grid = null!;

    protected PickCell? Chosen { get; private set; }
    protected IEnumerable<PickCell> Cells => _grid.Children.OfType<PickCell>();

    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowCurrencyTypes = [CurrencyType.TranscendenceStone, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    /// <summary>Shows the chosen thing as it is now.</summary>
    protected abstract void RefreshDetails();

    /// <param name="top">Where the card above it ends.</param>
    /// <param name="below">Room left below it.</param>
    protected UiObject MakeGrid(float top, int columns, Vector2 cellSize, float below = 0) => _scroll = new PaperScroll
    {
        Anchor = Anchor.Fill, SizeDelta = new(Side * 2, -top - below), AnchoredPosition = new(0, (below - top) / 2),
        Content = _grid = new Grid { FitsHeight = true, Columns = columns, CellSize = cellSize, Spacing = new(Gap), Padding = new(Side, Side, Side, Side) },
    };

    /// <summary>Leaves room below the grid, or takes it back.</summary>
    protected void LeaveBelow(float room, float top) => (_scroll.SizeDelta, _scroll.AnchoredPosition) = (new(Side * 2, -top - room), new(0, (room - top) / 2));

    protected void Fill(IEnumerable<PickCell> cells, Func<PickCell, bool> isFirst)
    {
        foreach (var old in _grid.Children.ToArray())
        {
            old.SetParent(null);
            old.Destroy();
        }
        foreach (var cell in cells)
        {
            while (StartsRow(cell) && _grid.Children.Count % _grid.Columns != 0) _grid.AddChild(new UiObject("Gap"));
            cell.Clicked += () => Pick(cell);
            _grid.AddChild(cell);
        }
        Chosen = null;
        var first = Cells.FirstOrDefault(isFirst) ?? Cells.First();
        Pick(first);
        ScrollTo(first);
    }

    /// <summary>Whether a thing begins a new row, so that what belongs together stands together.</summary>
    protected virtual bool StartsRow(PickCell cell) => false;

    protected override void RefreshAll()
    {
        foreach (var cell in Cells) cell.RefreshCellData();
        RefreshDetails();
    }

    protected void Pick(PickCell cell)
    {
        if (Chosen is { } before) before.IsChosen = false;
        Chosen = cell;
        cell.IsChosen = true;
        RefreshDetails();
    }

    protected void ScrollTo(PickCell cell)
    {
        var row = _grid.Children.ToList().IndexOf(cell) / _grid.Columns;
        // One row above it stays in sight.
        _scroll.Position = MathF.Max(0, row - 1) * (_grid.CellSize.Y + Gap);
    }
}
