using Quellor.Art.Ui;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>A piece in the grid: its grade, its level and its spares.</summary>
public sealed class EquipmentCellView(EquipmentModel equipment, EquipmentViewModel equipments) : PickCell
{
    Piece _piece;

    public EquipmentModel Equipment => equipment;

    public override void RefreshCellData() => Show(ref _piece, new Piece(
        equipment.GetSprite!, (int)equipment.EquipmentTableData.ItemGrade, equipment.IsOwned ? equipment.Level : 0,
        (int)Math.Min(equipment.Amount, 9999), ItemDefines.RequireAmountForEquipmentSynthetic)
    {
        Worn = equipment.EquipmentState == EquipmentState.Equip,
        Better = equipment.IsOwned && equipment.EquipmentTableData.ItemGrade > (equipments.EquippedEquipments[equipment.EquipmentType]?.EquipmentTableData.ItemGrade ?? ItemGradeType.None),
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        RefreshCellData();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => GearCell.Draw(canvas, area, _piece, IsChosen);
}
