/*
 * Shows the table of possible licence bonuses as the content of a popup. A row of toggles, one for
 * each ability grade, picks the grade; Choose stores it and repaints the picture below, where
 * PaintBonuses draws a line for each ability of that grade. AsPopup sizes the sheet with
 * WantedHeight, which is worked out from the table. RangeOf also serves the tip in
 * LicenceSlotCellView.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Growth.Licence;

/// <summary>What the slots of a licence can hold: the odds of each grade, and how large its bonuses are.</summary>
public sealed class LicenceInfo : UiObject
{
    const float GradeHeight = 96, LineHeight = 54;
    const int Columns = 2;

    readonly Picture _bonuses;
    readonly KitToggleGroup _grades;
    /// <summary>
    /// Starts at the enum's zero value, which is the grade listed until a toggle reports that it is
    /// on.
    /// </summary>
    LicenceAbilityGradeType _currentAbilityGrade;

    public LicenceInfo()
    {
        Anchor = Anchor.Fill;
        _grades = Add<KitToggleGroup>();
        Children =
        [
            new Row
            {
                Anchor = Anchor.TopStrip, SizeDelta = new(0, GradeHeight), Stretches = true, Spacing = Layout.Tight,
                Children = [.. LicenceAbilityGrade.Manager.Select(row => new GradeToggle(row)
                {
                    Grows = 1,
                    group = _grades, onValueChanged = isOn => Choose(row.Grade, isOn),
                })],
            },
            _bonuses = new Picture(PaintBonuses)
            {
                Anchor = Anchor.Fill, SizeDelta = new(0, -GradeHeight - Layout.Gap), AnchoredPosition = new(0, -(GradeHeight + Layout.Gap) / 2),
            },
        ];
    }

    /// <summary>
    /// Takes the rows of the enum's zero value as the measure for all grades, so another grade fits
    /// as long as it has no more rows. The + 1 rounds up to whole lines: 7 abilities in 2 columns
    /// give (7 + 1) / 2 = 4 lines, or 4 * 54 = 216. The last 32 matches the inset of 16 above and
    /// below in PaintBonuses.
    /// </summary>
    static float WantedHeight => GradeHeight + Layout.Gap + LineHeight * ((LicenceAbility.Manager.Count(row => row.Grade == default) + 1) / Columns) + 32;

    /// <summary>The sheet of the confirm popup for it.</summary>
    public static PopupSheet AsPopup(ConfirmPopupController popup, object? param) => new(popup)
    {
        Title = LocalizeHelper.FromName("NAME_LICENSE_INFO"), Icon = CurrencyIcons.FishMedal, SheetWidth = PopupArt.Medium, ContentHeight = WantedHeight,
        Content = [new LicenceInfo()],
    };

    void Choose(LicenceAbilityGradeType grade, bool isOn)
    {
        // A toggle that goes off is ignored, or the grade being left could overwrite the one just
        // chosen.
        if (!isOn) return;
        _currentAbilityGrade = grade;
        _bonuses.Refresh();
    }

    void PaintBonuses(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, area);
        area = area.Inset(28, 16);
        // Counts only the rows that are drawn, so the abilities of the chosen grade fill the cells
        // without gaps.
        var index = 0;
        foreach (var row in LicenceAbility.Manager.Where(row => row.Grade == _currentAbilityGrade))
            StatLine.Draw(canvas, area.Cell(index++, Columns, LineHeight, 0).Inset(8, 0), row.Ability.GetAbilityNameString(), RangeOf(row), size: 24);
    }

    /// <summary>
    /// MaxValue is exclusive, so a row from 10 to 21 is shown with the ends 10 and 20. The row's
    /// RefType decides whether both ends are written as numbers or as percentages.
    /// </summary>
    internal static string RangeOf(LicenceAbility row)
    {
        // The upper end itself is never drawn.
        var (least, most) = (row.MinValue, row.MaxValue - 1);
        return row.RefType == AbilityRefType.Number ? $"+{least.ToShortString()} – {most.ToShortString()}" : $"+{AbilityExtension.ToPercentValueString(least)} – {AbilityExtension.ToPercentFullString((double)most)}";
    }

    /// <summary>
    /// Paints its whole look from isOn: the chosen grade appears as a card, the others as trays
    /// with softer text.
    /// </summary>
    sealed class GradeToggle(LicenceAbilityGrade row) : KitToggle
    {
        protected override bool HasPicture => true;

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            if (isOn) Panel.Card(canvas, area);
            else Tray.Draw(canvas, area, Theme.CardRadius);
            var color = ColorDefines.GetColorByLicenceAbilityGradeType(row.Grade).Sink(0.1f);
            Badge.Label(canvas, area.MidX, area.MidY - 17, $"{row.Grade}", color, 28);
            Words.Draw(
                canvas, AbilityExtension.ToPercentFullString((double)row.Rate), new(area.Left, area.MidY + 12, area.Right, area.MidY + 40), 21,
                isOn ? Theme.Ink : Theme.InkSoft, align: SKTextAlign.Center);
            if (IsFocused) Button.Focus(canvas, area, Theme.CardRadius);
        }

        /// <summary>
        /// The look changes in one step, so a repaint does for both values of instant.
        /// </summary>
        protected override void PlayLook(bool instant) => Refresh();
    }
}
