/*
 * Paints the equipped rod, reel and lure side by side on a tray, each with its picture, grade and
 * level.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Account.Profile;

/// <summary>Rod, reel and lure in use.</summary>
public sealed class ProfileGear : Painted
{
    const float Cell = 150;

    [Inject] readonly EquipmentViewModel _equipmentViewModel = null!;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, area);
        EquipmentType[] types = [EquipmentType.Rod, EquipmentType.Reel, EquipmentType.Lure];
        for (var i = 0; i < types.Length; i++)
        {
            // An empty slot keeps its place, since i picks the column: without a reel, the lure is
            // still drawn in the third one.
            if (_equipmentViewModel.EquippedEquipments[types[i]] is not { } piece) continue;
            // The item cell is centred across its column, half of Cell to each side of the middle.
            var cell = area.Inset(24, 20).Column(i, types.Length, 20);
            ItemCell.Draw(canvas, cell.MidX - Cell / 2, cell.Top, Cell, piece.GetSprite!, (int)piece.EquipmentTableData.ItemGrade, StringDefines.ToFullLevelString(piece.Level));
        }
    }
}
