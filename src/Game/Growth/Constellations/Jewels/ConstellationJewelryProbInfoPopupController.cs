/*
 * Shows a popup with one card per jewel grade: its picture, its name, its chance as a bar and as a
 * percentage. The view model supplies the chances each time PaintGrades runs, while the height of
 * the sheet comes from TopMostGrade, so the two have to agree on the number of grades.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>How often the draw brings which grade.</summary>
public sealed class ConstellationJewelryProbInfoPopupController : BrinefoldPopupController
{
    const float Row = 92, Gap = 12;

    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;

    public ConstellationJewelryProbInfoPopupController() => OverrideStatusBarOption = false;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The last row has no gap below it, so one is taken off: 5 grades would need 5 × 104 -
            // 12 = 508.
            Title = LocalizeHelper.FromName("NAME_JEWEL_ODDS"), Icon = MenuIcons.Bottle, ContentHeight = ConstellationHelper.TopMostGrade * (Row + Gap) - Gap,
            Content = [new Picture(PaintGrades) { Anchor = Anchor.Fill }],
        },
    ];

    void PaintGrades(SKCanvas canvas, SKRect area)
    {
        var chances = _constellationViewModel.GetConstellationJewelryProbInfo();
        // Index 0 holds grade 1, hence i + 1 for the name. The pictures are read by the same
        // index, so there must be one for each chance.
        for (var i = 0; i < chances.Length; i++)
        {
            var row = area.Row(i, Row, Gap);
            Panel.Card(canvas, row, i == chances.Length - 1 ? Tint.Hex("#FFE9B0") : null);
            var line = row.Inset(18, 0);
            // Picture, number and name each cut their strip off the line, and the bar fills what
            // is left. Drawing it earlier would put it under them.
            JewelTile.Surprise[i].At(canvas, line.TakeLeft(72, 18).MidX, line.MidY, 66);
            Lettering.Draw(canvas, ConstellationHelper.ToPercentString(chances[i]), line.TakeRight(100).Right, line.MidY, 32, Theme.Ink, Weight.Figures, SKTextAlign.Right);
            Words.Draw(canvas, ConstellationHelper.GetLocalizedGradeName(i + 1), line.TakeLeft(164), 27, Theme.Ink, Weight.Heavy);
            // The cast makes this a fraction of the full value instead of a whole number.
            Bar.Draw(canvas, line.Middle(line.Width, 20), chances[i] / (float)Constants.BASE_VALUE_FOR_PERCENT, Theme.Plum.Lift(0.15f), dark: false);
        }
    }
}
