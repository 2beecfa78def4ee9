/*
 * Shows one piece of gear as a grid cell. RefreshCellData gathers what is to be seen from the
 * model and view model into a Piece, and Paint draws from that snapshot and the chosen state, so a
 * change in the model appears only after another refresh. OnCreated makes the first one.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>A piece in the grid: its grade, its level and its spares.</summary>
public sealed class EquipmentCellView(EquipmentModel equipment, EquipmentViewModel equipments) : PickCell
{
    Piece _piece;
    UpgradeFlash? _flash;

    public EquipmentModel Equipment => equipment;

    /// <summary>Worth wearing instead of what is worn.</summary>
    public bool IsBetter => equipment.IsOwned && equipment.IsStrongerThan(equipments.EquippedEquipments[equipment.EquipmentType]);

    /// <summary>
    /// A piece not owned is given level 0. The free amount is capped at 9999 before the cast, so a
    /// huge stock cannot overflow the int.
    /// </summary>
    public override void RefreshCellData() => Show(ref _piece, new Piece(
        equipment.GetSprite!, (int)equipment.EquipmentTableData.ItemGrade, equipment.IsOwned ? equipment.Level : 0,
        (int)Math.Min(equipments.GetFreeAmount(equipment), 9999), ItemDefines.RequireAmountForEquipmentSynthetic)
    {
        LevelText = StringDefines.ToFullLevelString(equipment.Level),
        Worn = equipment.EquipmentState == EquipmentState.Equip,
        Better = IsBetter,
        KeptForSkill = equipments.GetKeptAmount(equipment) > 0,
    });

    /// <summary>Shows that there is more of it.</summary>
    public void Flash()
    {
        // Made at the first flash and reused, so cells that never flash carry no child for it.
        if (_flash is null) AddChild(_flash = new UpgradeFlash());
        _flash.Play();
    }

    /// <summary>A first enhancement as a present.</summary>
    public void InTutorialEnhanceButton_Click()
    {
        equipments.EnhanceEquipmentToCurrency(equipment, inTutorialEnhance: true);
        Flash();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        RefreshCellData();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => GearCell.Draw(canvas, area, _piece, IsChosen);
}
