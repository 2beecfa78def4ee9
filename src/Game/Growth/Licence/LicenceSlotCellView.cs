/*
 * Shows one slot of the licence as a row with its seal, its bonus and a lock. The row keeps only
 * its grade and looks the slot up in the view model each time, so a change of preset needs no new
 * row. RefreshCellData runs at the start and on each Refresh of the sheet, and repaints the card
 * only when the slot differs from what was last shown. A click on the lock goes straight to the
 * view model.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Growth.Licence;

/// <summary>A slot with its bonus, which can be kept when the others are drawn again.</summary>
public sealed class LicenceSlotCellView : UiObject
{
    readonly LicenceViewModel _licenceViewModel;
    readonly LicenceGradeType _grade;
    readonly Picture _card;
    readonly UpgradeFlash _changed;
    readonly LockToggle _lockToggle;
    (bool Opened, bool IsNext, AbilityType, LicenceAbilityGradeType, int) _shown;

    public LicenceSlotCellView(LicenceGradeType grade, LicenceViewModel licenceViewModel)
    {
        (_grade, _licenceViewModel) = (grade, licenceViewModel);
        SizeDelta = new(0, 62);
        Children =
        [
            _card = new Picture(PaintCard) { Anchor = Anchor.Fill, TakesTouches = true, Components = [new HasTip(Explain)] },
            _changed = new UpgradeFlash(),
            _lockToggle = new LockToggle { Anchor = Anchor.Right, Pivot = new(0.5f), AnchoredPosition = new(-40, 0), SizeDelta = new(60, 50) },
        ];
        _lockToggle.onValueChanged = isOn => _licenceViewModel.ChangeGradeSlotState(_grade, isOn);
    }

    bool IsNext => _grade == _licenceViewModel.NextLicenceGrade;

    /// <summary>
    /// The view model must have a slot for this grade, as the callers read its members without a
    /// null check.
    /// </summary>
    LicenceGradeSlotUiState Slot => _licenceViewModel.GetGradeSlot(_grade)!;

    public void RefreshCellData()
    {
        var slot = Slot;
        // A closed slot has no bonus to keep, so it shows no lock.
        _lockToggle.Active = slot.Opened;
        // Set without notifying, or showing the state would report it back to the view model as a
        // click. It stands before the early return because the lock isn't among the values
        // compared below.
        _lockToggle.SetIsOnWithoutNotify(slot.Locked);
        // The lock is left out, since the toggle paints itself: locking a slot neither repaints
        // the card nor makes it flash.
        var now = (slot.Opened, IsNext, slot.Ability, slot.AbilityGrade, slot.AbilityValue);
        if (now == _shown) return;
        // What was shown starts out as not open, so neither the first fill nor the opening of a
        // slot flashes. A slot already shown open does, also when another preset brings a
        // different bonus.
        if (_shown.Opened) _changed.Play();
        _shown = now;
        _card.Refresh();
    }

    protected override void OnStart() => RefreshCellData();

    Tip? Explain()
    {
        var slot = Slot;
        // There is no tip for a closed slot, nor for a bonus whose grade and ability have no row
        // in the table.
        if (!slot.Opened || LicenceAbility.Manager.FirstOrDefault(row => row.Grade == slot.AbilityGrade && row.Ability == slot.Ability) is not { } range) return null;
        // This is the rate of the grade as a whole, not of this ability within it.
        var chance = AbilityExtension.ToPercentFullString((double)LicenceAbilityGrade.Manager.First(row => row.Grade == slot.AbilityGrade).Rate);
        return new Tip(slot.Ability.GetAbilityNameString(), LocalizeHelper.FromDescription("DESC_LICENSE_WHY", slot.AbilityGrade, chance, LicenceInfo.RangeOf(range)));
    }

    void PaintCard(SKCanvas canvas, SKRect area)
    {
        var slot = Slot;
        Panel.Card(canvas, area, slot.Opened ? null : IsNext ? Theme.Honey.Lift(0.68f) : Theme.PaperShade);
        var room = area.Inset(10, 5);
        var seal = room.TakeLeft(room.Height, 12);
        // The icons begin with the first grade, so value 1 takes index 0 and the row must not be
        // made for None.
        var water = LicenceIcons.All[(int)_grade - 1];
        if (!slot.Opened)
        {
            if (IsNext) water.At(canvas, seal.MidX, seal.MidY, seal.Height);
            else Shade.Draw(canvas, water, seal.MidX, seal.MidY, seal.Height, Theme.PaperEdge);
            Words.Draw(canvas, LocalizeHelper.FromDescription("DESC_LICENSE_SLOT_CLOSE", LocalizeHelper.FromName(LicenceGrade.Manager.GetItemByGrade(_grade)!.NameIndex)),
                room, 23, IsNext ? Theme.Ink : Theme.InkSoft);
            return;
        }
        water.At(canvas, seal.MidX, seal.MidY, seal.Height);
        var sign = room.TakeLeft(48, 10);
        Badge.Label(canvas, sign.MidX, sign.MidY, $"{slot.AbilityGrade}", ColorDefines.GetColorByLicenceAbilityGradeType(slot.AbilityGrade).Sink(0.1f), 24);
        // RefType looks the ability up in the table, so it is read only after closed slots have
        // returned above.
        var value = slot.RefType == AbilityRefType.Number ? slot.AbilityValue.ToShortString() : AbilityExtension.ToPercentFullString((double)slot.AbilityValue);
        // Leaves room for the lock: it is 60 wide and centred 40 from the card's right edge, so it
        // reaches 70 inwards, while this line ends at 10 + 70 = 80.
        StatLine.Draw(canvas, room with { Right = room.Right - 70 }, slot.Ability.GetAbilityNameString(), "+" + value, size: 24);
    }

    sealed class LockToggle : KitToggle
    {
        protected override bool HasPicture => true;

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            Tray.Draw(canvas, area, 16);
            (isOn ? SystemIcons.Lock : SystemIcons.OpenLock).At(canvas, area.MidX, area.MidY, 38);
        }

        /// <summary>
        /// The open and the closed lock are two icons chosen in Paint, so a change of state only
        /// needs a repaint.
        /// </summary>
        protected override void PlayLook(bool instant) => Refresh();
    }
}
