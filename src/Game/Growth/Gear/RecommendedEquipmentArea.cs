/*
 * Draws the offer for one equipment type: a card with the recommended piece, a button to wear it
 * and a cross to turn it down. It decides nothing itself, as both buttons only hand the type to
 * the callbacks given at construction. The owner shows it with EnableArea and hides it with
 * DisableArea.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>A better piece has turned up: wear it, or leave it.</summary>
public sealed class RecommendedEquipmentArea : Painted
{
    const float Cell = 76;

    static readonly Icon Cross = new(s => s.Line("M-.4 -.4L.4 .4M.4 -.4L-.4 .4", Theme.InkSoft, 0.24f));

    readonly EquipmentType _type;
    ItemGradeType _grade = ItemGradeType.None;

    /// <summary>
    /// Starts hidden and without a grade, so it stays out of sight until EnableArea is called.
    /// </summary>
    public RecommendedEquipmentArea(EquipmentType type, Action<EquipmentType> equip, Action<EquipmentType> close)
    {
        _type = type;
        (Anchor, SizeDelta, TakesTouches, Active) = (Anchor.TopLeft, new(268, 96), true, false);
        PaperButton wear;
        Children =
        [
            wear = new PaperButton
            {
                Area = new(98, 16, 214, 78),
                Kind = ButtonKind.Main, FontSize = 24, Sound = Fx.EFFECT_GEAR_WEARING,
                Click = () => equip(type),
            },
            new RoundButton { Icon = Cross, Area = new(222, 30, 258, 66), Click = () => close(type) },
        ];
        // Sets the label, which is why the button is kept in a local and has to be created before
        // this.
        Components = [new FollowsLanguage(() => wear.Text = LocalizeHelper.FromName("NAME_WEAR"))];
    }

    /// <summary>
    /// May be called while already visible, for instance when a higher grade replaces the one on
    /// offer.
    /// </summary>
    public void EnableArea(ItemGradeType grade)
    {
        Active = true;
        Show(ref _grade, grade);
    }

    /// <summary>
    /// Forgets the grade too, so Paint has nothing to draw until the next offer.
    /// </summary>
    public void DisableArea()
    {
        Active = false;
        _grade = ItemGradeType.None;
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_grade == ItemGradeType.None) return;
        // Like the quick upgrades beside it; a whole sheet's shadow would dim the next piece.
        using (var card = Curve.Round(area, 22)) Paper.Cut(canvas, card, Theme.Cream, Theme.PaperShade, rim: 2, shadow: 7);
        // The piece is looked up in the table by type and grade, so exactly one row must match;
        // Single throws otherwise.
        var piece = Equipment.Manager.Single(row => row.EquipmentType == _type && row.ItemGrade == _grade);
        ItemCell.Draw(canvas, area.Left + 12, area.MidY - Cell / 2, Cell, Pictures.Find(piece.IconName)!, (int)_grade);
        Marks.Better(canvas, area.Left + 12 + Cell, area.MidY - Cell / 2 + 4, 13);
    }
}
