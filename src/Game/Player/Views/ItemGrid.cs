using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Effects;

namespace Quellor.Game.Player.Views;

/// <summary>Items in a tray, in rows that fill its middle; more than a few rows scroll.</summary>
public sealed class ItemGrid : UiObject
{
    const float CellSize = 136, NameHeight = 58, Gap = 22;
    const int Columns = 5, VisibleRows = 3;

    /// <param name="named">Each item's name stands below it.</param>
    public ItemGrid(IReadOnlyList<ItemBase> items, bool named = false)
    {
        Anchor = Anchor.Fill;
        var high = CellSize + (named ? NameHeight : 0);
        var rows = Math.Clamp((items.Count + Columns - 1) / Columns, 1, VisibleRows);
        WantedHeight = rows * (high + Gap) + Gap + 10;
        var grid = new BrinefoldGridScroller
        {
            Anchor = Anchor.Fill, SizeDelta = new(-12, -12), CellViewTemplate = RecyclingScrollerResources.Add<ReceivedItemCellView>(),
            Columns = Math.Clamp(items.Count, 1, Columns), CellSize = new(CellSize, high), Spacing = new(named ? Gap * 1.6f : Gap, Gap),
            Padding = new(0, Gap / 2), CentersLastRow = true,
        };
        Children = [new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill }, grid];
        grid.CreateCellViews(items.Select(ReceivedItemCellView.ModelOf));
        for (var i = 0; i < items.Count; i++) grid.GetCellView(i).Add(new PopsIn(Math.Min(i, Columns * VisibleRows)));
    }

    /// <summary>With which the first rows are in sight.</summary>
    public float WantedHeight { get; }
}
