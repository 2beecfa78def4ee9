/*
 * Shows the items of the chosen tab as a grid, with details of the selected one above it. Fill
 * rebuilds the grid when the popup opens, the tab changes or an item is sold out, and selects the
 * first cell. Between rebuilds, OnUpdate only refreshes cells whose amount has changed. A sale
 * starts in the detail view, which hands its offer to SellAsync.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Growth.Inventory;

/// <summary>The ship's hold, beside the running game: look at what is there, and sell what can be spared.</summary>
public sealed class InventorySidePopupController : SidePopupBase
{
    /// <summary>
    /// The grid begins below the tabs and the detail view, so it moves along when the height of the
    /// latter changes.
    /// </summary>
    const float CellSize = 88, Edge = 12, GridTop = 70 + ItemDetailSubView.FullHeight;

    [Inject] readonly InventoryViewModel _inventoryViewModel = null!;

    BrinefoldTabToggleContainer _tabs = null!;
    ItemDetailSubView _detail = null!;
    Grid _grid = null!;
    UiObject _emptySign = null!;
    InventoryCellView? _selected;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_0022"), Icon = SystemIcons.Chest,
            Content =
            [
                _tabs = new BrinefoldTabToggleContainer(
                    TabLook.Strip, LocalizeHelper.FromName("NAME_HOLD_ALL"), LocalizeHelper.FromName("NAME_HOLD_CURRENCIES"), LocalizeHelper.FromName("NAME_HOLD_TICKETS"), LocalizeHelper.FromName("NAME_RELICS"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, 54), Changed = _ => Fill(),
                },
                _detail = new ItemDetailSubView(offer => SellAsync(offer).Forget()) { Area = new(0, 64, 632, 64 + ItemDetailSubView.FullHeight) },
                new PaperScroll
                {
                    Anchor = Anchor.Fill, SizeDelta = new(Edge * 2, Edge - GridTop), AnchoredPosition = new(0, (Edge - GridTop) / 2),
                    Content = _grid = new Grid { FitsHeight = true, Columns = 6, CellSize = new(CellSize), Spacing = new(18, 16), Padding = new(Edge) },
                },
                _emptySign = new Picture((canvas, area) => EmptySign.Draw(canvas, area, LocalizeHelper.FromName("NAME_HOLD_EMPTY"), LocalizeHelper.FromDescription("DESC_HOLD_EMPTY"))) { Anchor = Anchor.Fill },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Fill();
    }

    /// <summary>The ship goes on earning meanwhile.</summary>
    protected override void OnUpdate()
    {
        // Only amounts are followed here; an item that is new to the tab appears with the next
        // Fill.
        for (var i = 0; i < _grid.Children.Count; i++)
            if (_grid.Children[i] is InventoryCellView cell && cell.HasChanged)
            {
                cell.RefreshCellData();
                // The detail view shows the same amount, so it is brought up to date with the
                // selected cell.
                if (cell == _selected) _detail.ShowInventoryItem(cell.Item);
            }
    }

    /// <summary>
    /// Also decides between the detail view and the sign for an empty hold; exactly one of the two
    /// is active afterwards.
    /// </summary>
    void Fill()
    {
        // Goes through a copy, because taking a cell off its parent changes the list of children.
        foreach (var old in _grid.Children.ToArray())
        {
            old.SetParent(null);
            old.Destroy();
        }
        // The selected cell has just been destroyed, and Select would otherwise still try to
        // unmark it.
        _selected = null;
        foreach (var item in _inventoryViewModel.GetInventoryItemModels(_tabs.Chosen))
        {
            var cell = new InventoryCellView(item);
            // The cell is declared inside the loop, so each handler keeps its own.
            cell.Clicked += () => Select(cell);
            _grid.AddChild(cell);
        }
        // The cast needs the grid to hold nothing but inventory cells.
        var first = _grid.Children.Cast<InventoryCellView>().FirstOrDefault();
        (_detail.Active, _emptySign.Active) = (first is not null, first is null);
        if (first is not null) Select(first);
    }

    void Select(InventoryCellView cell)
    {
        // Unmarks the old cell before marking the new one, so choosing the same cell twice leaves
        // it marked.
        if (_selected is { } before) before.IsChosen = false;
        _selected = cell;
        cell.IsChosen = true;
        _detail.ShowInventoryItem(cell.Item);
    }

    /// <summary>
    /// Asks for confirmation and reports the proceeds, but changes no amount itself. A refusal ends
    /// it without a message.
    /// </summary>
    async Task SellAsync(SellableItemModel offer)
    {
        if (!await ConfirmPopupController.AskAsync(new(ConfirmType.SellItem, offer))) return;
        NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain((int)offer.InventoryItemModel.ReceiveCurrencyType, offer.ReceiveCurrencyAmount));
        // The popup may have been closed while the question was open, hence the check for IsAlive.
        // A partial sale needs no rebuild, since OnUpdate notices the new amount; only a sold-out
        // item has to leave the grid.
        if (IsAlive && offer.InventoryItemModel.TargetItem.Amount <= 0) Fill();
    }
}
