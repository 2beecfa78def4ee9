/*
 * Shows one item as a square cell. The SetItemInfo overloads pass on to the last one, which looks
 * up icon, ground and kind by global index, keeps them in fields and asks for a repaint. Paint
 * reads only those fields, and draws a bare tray as long as there is no icon.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>Any item as a cell: its picture on the colour of its grade, and how many. Empty until it is given one.</summary>
public class ItemInfoArea : Painted
{
    Icon? _itemIcon;
    string _amountText = "";
    ItemGradeType _ground;
    bool _hasGrade;

    public ItemInfoArea() => SizeDelta = new(136, 136);

    public void SetItemInfo(ItemBase item) => SetItemInfo(item.ItemGlobalIndex, item.ItemAmount);

    public void SetItemInfo(int globalIndex, double amount) => SetItemInfo(globalIndex, ItemHelper.ToShortString(globalIndex, amount));

    public void SetItemInfo(int globalIndex, string amount)
    {
        (_itemIcon, _amountText) = (ItemHelper.GetItemIconSprite(globalIndex), amount);
        (_hasGrade, _ground) = (TableExtension.GetBaseTableByGlobalIndex(globalIndex) is Equipment, ItemHelper.GroundOf(globalIndex));
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // The shorter side decides, so the cell stays square and centred: an area of 200 by 136
        // gives a cell of 136 that starts 32 from the left.
        var size = MathF.Min(area.Width, area.Height);
        if (_itemIcon is { } icon) ItemCell.Draw(canvas, area.MidX - size / 2, area.MidY - size / 2, size, icon, (int)_ground, _amountText, _hasGrade);
        else Tray.Draw(canvas, area.Middle(size, size), Theme.CellRadius);
    }
}
