/*
 * Paints a panel for one piece: picture, name, stars, rarity, and a line each for the bonus when
 * worn and the bonus from owning it. SetInfoView stores the piece with the values to be shown, and
 * Paint cuts the area into strips from the left and top, so the order of its cuts fixes the
 * layout. Line draws a bonus and, for the worn one, its difference from the piece in use.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>What a piece is and what it gives, in use and lying in the box.</summary>
public sealed class EquipmentDetails : Painted
{
    EquipmentModel? _equipment;
    (EquipmentModel?, int Level, int Stars, EquipmentModel? Worn, int WornLevel, double Kept) _shown;

    /// <param name="kept">Spare pieces that a skill is waiting for.</param>
    public void SetInfoView(EquipmentModel equipment, EquipmentModel? worn, double kept)
    {
        _equipment = equipment;
        // Levels and stars are copied beside the references, so an enhancement makes a different
        // tuple although the piece is the same object.
        Show(ref _shown, (equipment, equipment.IsOwned ? equipment.Level : 0, equipment.TranscendenceLevel, worn, worn?.Level ?? 0, kept));
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_equipment is not { } piece) return;
        var row = piece.EquipmentTableData;
        var picture = area.TakeLeft(area.Height, 18);
        ItemCell.Draw(canvas, picture.Left, picture.Top, picture.Width, piece.GetSprite!, (int)row.ItemGrade, piece.IsOwned ? StringDefines.ToFullLevelString(piece.Level) : null);

        var title = area.TakeTop(34, 2);
        // Level 1 has no star, so level 3 of 5 shows two of four.
        var stars = piece.TranscendenceLevel - 1;
        if (stars > 0) Marks.Stars(canvas, title.Right - 26 * (row.MaxTranscendenceLevel - 1), title.MidY, stars, row.MaxTranscendenceLevel - 1);
        var (color, _, band) = Grade.Of((int)row.ItemGrade);
        var rarity = LocalizeHelper.FromName($"NAME_RARITY_{band}");
        var rarityWidth = Lettering.Measure(rarity, 20, Weight.Heavy) + 24;
        var end = title.Right - rarityWidth - 14 - (stars > 0 ? 26 * row.MaxTranscendenceLevel : 0);
        var nameWidth = MathF.Min(end - title.Left, Words.Draw(canvas, ItemHelper.NameOf(row), title with { Right = end }, 28, Theme.Ink, Weight.Heavy));
        Badge.Label(canvas, title.Left + nameWidth + 14 + rarityWidth / 2, title.MidY, rarity, color.Sink(0.3f));
        Line(canvas, area.TakeTop(30, 2), piece.GetEquipAbilitySet1, "NAME_WHEN_WORN", _shown.Worn?.GetEquipAbilitySet1);
        var last = area.TakeTop(30, 2);
        // The note takes its width from the right end of the strip before the bonus line is drawn
        // in the rest, which keeps the two apart.
        if (_shown.Kept > 0)
        {
            var note = LocalizeHelper.FromDescription("DESC_KEPT_FOR_SKILL", (int)_shown.Kept);
            Words.Draw(canvas, note, last.TakeRight(Lettering.Measure(note, 20) + 2, 12), 20, Theme.Coral.Sink(0.15f));
        }
        Line(canvas, last, piece.GetOwnAbilitySet1, "NAME_ALWAYS", null);
    }

    static void Line(SKCanvas canvas, SKRect area, AbilityData ability, string when, AbilityData? worn)
    {
        if (ability.AbilityType == AbilityType.None) return;
        // Only like abilities are compared: 150 against a worn 120 gives 30, while another type,
        // an equal value or no worn piece gives zero and a blank.
        var change = worn is { } now && now.AbilityType == ability.AbilityType ? ability.AbilityValue - now.AbilityValue : BigInteger.Zero;
        StatLine.Draw(canvas, area, ability.AbilityType.GetAbilityNameString(), "+" + ability.ToAbilityString(), LocalizeHelper.FromName(when),
            change.IsZero ? "" : (ability with { AbilityValue = change }).ToAbilityString());
    }
}
