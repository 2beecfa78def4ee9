/*
 * Lists what a draw can yield at its present level, each item with its chance. The opener passes a
 * GachaInfoModel; OnPrepareAsync takes the table rows for its level and kind as the pool, fits the
 * sheet's height to them and has the list repainted by PaintList. It writes to the sheet and the
 * picture, so Build must have made them before.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Shop.Draws;

/// <summary>What can be drawn now, and how often.</summary>
public sealed class EquipmentProbabilityPopupController : BrinefoldPopupController
{
    public const string ModelParamKey = "GachaInfoModel";

    const int Columns = 7;
    const float Cell = 104, Line = 148;

    GachaItem[] _pool = [];
    PopupSheet _sheet = null!;
    Picture _list = null!;

    public EquipmentProbabilityPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            SheetWidth = PopupArt.Medium, Title = LocalizeHelper.FromName("NAME_GACHA_ODDS"), Icon = MenuIcons.Bottle,
            Content = [_list = new Picture(PaintList) { Anchor = Anchor.Fill }],
        },
    ];

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        if (parameters[ModelParamKey] is GachaInfoModel model)
            _pool = [.. TableExtension.GetGachaRowsByLevelAndGroupId(model.Level, (int)model.GachaType)];
        // Rows are rounded up: 15 items in 7 columns give 21 / 7 = 3 rows and a height of 3 * 148
        // + 12 = 456. An empty pool leaves just the 12.
        _sheet.ContentHeight = (_pool.Length + Columns - 1) / Columns * Line + 12;
        _list.Refresh();
        return base.OnPrepareAsync(parameters);
    }

    void PaintList(SKCanvas canvas, SKRect area)
    {
        for (var i = 0; i < _pool.Length; i++)
        {
            // A pool smaller than a full row is spread over the whole width, so 3 items get a
            // third each.
            var place = area.Row(i / Columns, Line, 0).Column(i % Columns, Math.Min(Columns, _pool.Length), 0);
            // An item that isn't Equipment gives null here and is drawn with grade B and no label.
            var equipment = TableExtension.GetBaseTableByGlobalIndex(_pool[i].ItemGlobalIndex) as Equipment;
            ItemCell.Draw(canvas, place.MidX - Cell / 2, place.Top + 10, Cell, ItemHelper.GetItemIconSprite(_pool[i].ItemGlobalIndex)!,
                (int)(equipment?.ItemGrade ?? ItemGradeType.B), label: equipment is not null);
            // A row with the fixed mark has no chance of its own to show; it gets an even share, a
            // quarter of the whole in a pool of 4.
            var chance = _pool[i].Probability == Constants.FIXED_REWARD_PROB_VALUE ? (double)Constants.BASE_VALUE_FOR_PERCENT / _pool.Length : _pool[i].Probability;
            Words.Draw(canvas, AbilityExtension.ToPercentFullString(chance), new(place.Left, place.Top + Cell + 12, place.Right, place.Top + Cell + 40), 22, Theme.Ink, align: SKTextAlign.Center);
        }
    }
}
