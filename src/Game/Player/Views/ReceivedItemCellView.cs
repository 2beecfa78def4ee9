using Quellor.Engine.Ui;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Player.Views;

/// <summary>An item that the player gets, or would get. Where a cell is higher than it is broad, it also says the item's name.</summary>
public sealed class ReceivedItemCellView : BrinefoldCellView
{
    readonly ItemInfoArea _item;
    readonly Label _name;

    public ReceivedItemCellView() => Children =
    [
        _item = new ItemInfoArea { Anchor = Anchor.TopStrip },
        _name = new Label { Anchor = Anchor.BottomStrip, Size = 23, Wraps = true, Leading = 1.1f, Align = Alignment.MiddleCenter },
    ];

    public static CellModelBase<ItemBase> ModelOf(ItemBase item) => new(item);

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        var item = GetConvertedModel<CellModelBase<ItemBase>>()!.Model;
        _item.SetItemInfo(item);
        _name.Text = ItemHelper.GetTranslatedItemName(item.ItemGlobalIndex);
    }

    protected override void Arrange()
    {
        _item.SizeDelta = new(0, Width);
        _name.Active = Height > Width;
        _name.SizeDelta = new(16, Height - Width);
    }
}
