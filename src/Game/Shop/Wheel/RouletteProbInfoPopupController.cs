/*
 * Shows the odds of the wheel as a table, four fields to a row in the wheel's own order. Build
 * makes the sheet as high as the rows need, and Paint leaves each field to FieldPicture.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Shop.Wheel;

/// <summary>How likely each field of the lucky wheel is.</summary>
public sealed class RouletteProbInfoPopupController : BrinefoldPopupController
{
    const int Columns = 4;
    const float Cell = 116, Line = 172;

    [Inject] readonly RouletteViewModel _wheel = null!;

    public RouletteProbInfoPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // Whole-number division rounds the rows up before Line multiplies them: ten fields
            // give 13 / 4 = 3 rows and a height of 516.
            Title = LocalizeHelper.FromName("NAME_WHEEL_ODDS"), Icon = PurseIcons.WheelCoin, ContentHeight = (_wheel.Fields.Count + Columns - 1) / Columns * Line,
            Content = [new Picture(Paint) { Anchor = Anchor.Fill }],
        },
    ];

    void Paint(SKCanvas canvas, SKRect area)
    {
        for (var i = 0; i < _wheel.Fields.Count; i++)
        {
            // Field 6 lands in row 1, column 2, both counted from zero.
            var place = area.Row(i / Columns, Line, 0).Column(i % Columns, Columns, 0);
            FieldPicture.Draw(canvas, place with { Top = place.Top + 6 }, Cell, _wheel.Fields[i], _wheel);
        }
    }
}
