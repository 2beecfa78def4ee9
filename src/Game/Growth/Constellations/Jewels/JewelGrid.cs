/*
 * Shows jewels as cells in a scrolling grid and remembers which one is chosen. Show builds new
 * cells for a list, a click on a cell goes through Choose, and Refresh only updates the cells that
 * are there, without sorting or adding any.
 */
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>Jewels six in a row, of which one can be chosen.</summary>
public sealed class JewelGrid : UiObject
{
    const float Edge = 10;

    readonly float _cell, _gap;
    readonly PaperScroll _scroll;
    ConstellationJewelryItemCellView[] _cells = [];

    public JewelGrid(float cell, float gap)
    {
        (_cell, _gap) = (cell, gap);
        Children = [_scroll = new PaperScroll { Anchor = Anchor.Fill }];
    }

    public ConstellationJewelryModelBase? Chosen { get; private set; }

    /// <summary>Told when the player chooses.</summary>
    public Action? Changed { get; set; }

    /// <summary>What was chosen stays so, if it is still there.</summary>
    public void Show(IEnumerable<ConstellationJewelryModelBase> jewels)
    {
        // Cells are marked by the earlier choice, so this must come before the next line may clear
        // it. Clearing it there doesn't call Changed.
        _cells = [.. jewels.Select(jewelry => new ConstellationJewelryItemCellView(jewelry) { IsChosen = jewelry == Chosen })];
        if (!Array.Exists(_cells, cell => cell.IsChosen)) Chosen = null;
        foreach (var cell in _cells) cell.Clicked += () => Choose(cell.Jewelry);
        // Read before the content is replaced and put back afterwards, so a new list doesn't lose
        // the player's place.
        var position = _scroll.Position;
        _scroll.Content = new Grid
        {
            FitsHeight = true, Columns = ConstellationJewelryItemCellView.NumberOfCellView, CellSize = new(_cell), Spacing = new(_gap),
            Padding = new(Edge, Edge, Edge * 2, Edge),
            Children = _cells,
        };
        _scroll.Position = position;
    }

    public void Choose(ConstellationJewelryModelBase? jewelry)
    {
        // Set before Changed is called, as listeners read it. Changed also follows calls from
        // code, with null too.
        Chosen = jewelry;
        foreach (var cell in _cells) cell.IsChosen = cell.Jewelry == jewelry;
        Changed?.Invoke();
    }

    public void Refresh()
    {
        foreach (var cell in _cells) cell.RefreshCellData();
    }
}
