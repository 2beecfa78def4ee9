/*
 * Presents the fish of the current mode's sea in a popup. Build makes the sheet with an empty grid
 * and keeps both in fields, so it must have run before OnPush uses them. OnPush adds a cell for
 * each fish, up to Cells, and fits the sheet to their number. The cells start invisible, and a
 * tween for each brings them in one after the other.
 */
using Quellor.Art.Fish;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>Who lives in the sea that the angler has just come to for the first time.</summary>
public sealed class UnlockMapFishPopupController : BrinefoldPopupController
{
    const int Cells = 12, Columns = 6, FewFish = 4;
    const float CellWidth = 196, CellHeight = 190;
    /// <summary>Seconds from one fish to the next.</summary>
    const float Apart = 0.06f;

    [Inject] readonly GameManager _gameManager = null!;
    [Inject] readonly FishViewModel _fish = null!;

    PopupSheet _sheet = null!;
    Grid _grid = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_FISH_OF_SEA"), Icon = MenuIcons.FishBook, SheetWidth = PopupArt.Large,
            Content =
            [
                _grid = new Grid
                {
                    Anchor = Anchor.Fill,
                    CellSize = new(CellWidth, CellHeight), Spacing = new(10, 12), ChildAlignment = Alignment.MiddleCenter,
                },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        var mode = _gameManager.CurrentMode;
        var fishes = _fish.GetFishesByMapIndex(mode.MapIndex, mode.FishAppearanceMapIndex);
        for (var i = 0; i < Math.Min(Cells, fishes.Count); i++)
        {
            var cell = new UnlockFishCellView(fishes[i]) { Alpha = 0 };
            _grid.AddChild(cell);
            // The twelfth cell starts at 0.25 + 11 * 0.06 = 0.91 seconds. OutBack carries part
            // beyond 1 for a moment, so the cell swells past its full size before it settles,
            // while Math.Min holds Alpha at 1.
            Tweens.Run(0.28f, part => (cell.Alpha, cell.Scale) = (Math.Min(1, part * 2), new(0.6f + 0.4f * part))).With(Easing.OutBack).After(0.25f + i * Apart).Unscaled().On(cell);
        }
        if (fishes.Count <= FewFish) _sheet.SheetWidth = PopupArt.Medium;
        // A seventh fish opens a second row: 190 * 2 + 12 = 392. The 12 repeats the grid's
        // vertical spacing and must change with it. Cells fills exactly two rows, so more fish add
        // no height.
        _sheet.ContentHeight = fishes.Count > Columns ? CellHeight * 2 + 12 : CellHeight;
    }

    /// <summary>A fish in its window, with its name.</summary>
    sealed class UnlockFishCellView(FishData fish) : Painted
    {
        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            var row = fish.FishTableData;
            FishCell.Draw(canvas, area, FishCatalog.Named(row.ResourcesIndex).Turned(row.HueValue), fish.GetName);
        }
    }
}
