/*
 * Draws one item of the inventory and remembers the amount it last showed. The popup polls
 * HasChanged and calls RefreshCellData, so a cell is redrawn only when its number differs.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Growth.Inventory;

/// <summary>Something in the hold, and how much of it.</summary>
public sealed class InventoryCellView(InventoryItemModel item) : PickCell
{
    double _shown = item.TargetItem.Amount;

    public InventoryItemModel Item => item;

    public bool HasChanged => _shown != item.TargetItem.Amount;

    /// <summary>
    /// Relics bring their own ground; for the rest it follows from the global index.
    /// </summary>
    public static int GroundOf(InventoryItemModel item) => item.TargetItem is ArtifactModel relic ? ArtifactCellView.GroundOf(relic) : (int)ItemHelper.GroundOf(item.TargetItem.GlobalIndex);

    public override void RefreshCellData()
    {
        if (!HasChanged) return;
        // Stored before the redraw, so that HasChanged is false again until the next change.
        _shown = item.TargetItem.Amount;
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => ItemCell.Draw(
        canvas, area.Left, area.Top, area.Width, item.TargetItem.GetSprite!, GroundOf(item), StringDefines.ToInventoryItemAmountString(item.TargetItem.Amount), label: false, IsChosen);
}
