/*
 * Lists all equipment as a page of recycled rows with ten items each. GetData turns each master
 * data row into a cell model and groups the models by Columns, while Build draws the background
 * and sets GearRow as the template for the rows.
 */
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using Quellor.Gallery.Popups;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Views;

namespace Quellor.Gallery.Ui;

/// <summary>A page that is a long list, several things to a row: all gear that there is.</summary>
public sealed class ListPageScene : PopupScene
{
    /// <summary>
    /// Sets both how many models go into a row and how many views GearRow makes, so the two cannot
    /// drift apart.
    /// </summary>
    const int Columns = 10;

    protected override ViewController View() => new GearPage();

    sealed class GearPage : BrinefoldPageWithRecyclingScroll<ContainerCellModelBase<CellModelBase<ItemBase>>>
    {
        protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

        protected override IEnumerable<ContainerCellModelBase<CellModelBase<ItemBase>>> GetData() =>
            ContainerCellModelBase<CellModelBase<ItemBase>>.Rows(Equipment.Manager.Select(row => ReceivedItemCellView.ModelOf(new ItemBase(row.GlobalIndex, 1))), Columns);

        protected override IReadOnlyList<UiObject> Build() =>
        [
            new Picture((canvas, area) => canvas.Clear(Theme.Cream)) { Anchor = Anchor.Fill, Bleed = 0 },
            ScrollLoader = new RecyclingScrollLoader { Anchor = Anchor.Fill, SizeDelta = new(-120, -80), Spacing = 24, CellTemplate = RecyclingScrollerResources.Add<GearRow>() },
        ];
    }

    sealed class GearRow : BrinefoldContainerCellViewBase<ReceivedItemCellView, CellModelBase<ItemBase>>
    {
        public GearRow()
        {
            SizeDelta = new(0, 210);
            // Slots are 178 apart and 150 wide, which leaves gaps of 28. The last one, i = 9, runs
            // from 1602 to 1752, so more columns need a wider list.
            CellViews = [.. Enumerable.Range(0, Columns).Select(i => new ReceivedItemCellView { Area = new(i * 178, 0, i * 178 + 150, 210) })];
            Children = CellViews;
        }
    }
}
