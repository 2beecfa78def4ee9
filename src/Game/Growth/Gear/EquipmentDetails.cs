using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Growth.Abilities;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>What a piece is and what it gives, in use and lying in the box.</summary>
public sealed class EquipmentDetails : Painted
{
    EquipmentModel? _equipment;
    (EquipmentModel?, int Level, int Stars, EquipmentModel? Worn, int WornLevel) _shown;

    public void SetInfoView(EquipmentModel equipment, EquipmentModel? worn)
    {
        _equipment = equipment;
        Show(ref _shown, (equipment, equipment.IsOwned ? equipment.Level : 0, equipment.TranscendenceLevel, worn, worn?.Level ?? 0));
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_equipment is not { } piece) return;
        var row = piece.EquipmentTableData;
        var picture = area.TakeLeft(area.Height, 18);
        ItemCell.Draw(canvas, picture.Left, picture.Top, picture.Width, piece.GetSprite!, (int)row.ItemGrade, piece.IsOwned ? StringDefines.ToFullLevelString(piece.Level) : null);

        var title = area.TakeTop(34, 2);
        var stars = piece.TranscendenceLevel - 1;
        if (stars > 0) Marks.Stars(canvas, title.Right - 26 * (row.MaxTranscendenceLevel - 1), title.MidY, stars, row.MaxTranscendenceLevel - 1);
        Words.Draw(canvas, ItemHelper.NameOf(row), title with { Right = title.Right - (stars > 0 ? 26 * row.MaxTranscendenceLevel : 0) }, 28, Theme.Ink, Weight.Heavy);
        Line(canvas, area.TakeTop(30, 2), piece.GetEquipAbilitySet1, "NAME_WHEN_WORN", _shown.Worn?.GetEquipAbilitySet1);
        Line(canvas, area.TakeTop(30, 2), piece.GetOwnAbilitySet1, "NAME_ALWAYS", null);
    }

    static void Line(SKCanvas canvas, SKRect area, AbilityData ability, string when, AbilityData? worn)
    {
        if (ability.AbilityType == AbilityType.None) return;
        var change = worn is { } now && now.AbilityType == ability.AbilityType ? ability.AbilityValue - now.AbilityValue : BigInteger.Zero;
        StatLine.Draw(canvas, area, ability.AbilityType.GetAbilityNameString(), "+" + ability.ToAbilityString(), LocalizeHelper.FromName(when),
            change.IsZero ? "" : (ability with { AbilityValue = change }).ToAbilityString());
    }
}
