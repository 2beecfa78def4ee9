/*
 * Takes the required spares from one piece and adds one of its product. The source is saved before
 * the product is looked up and given. The skill notice is checked after both amounts have changed,
 * since it may depend on them. Nothing is checked here, so the caller must first have Avail from
 * CanSyntheticEquipment.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

/// <summary>Five spare pieces become one of the next grade.</summary>
public sealed class EquipmentSyntheticUseCase(
    EquipmentRepository repository, EquipmentViewModel equipments, CharacterSkillViewModel skills, ITrackingManageable tracking) : IUseCase
{
    /// <summary>True when the new piece is the first of its kind.</summary>
    public bool Execute(EquipmentModel equipment)
    {
        equipment.VariateItemAmount(-ItemDefines.RequireAmountForEquipmentSynthetic);
        repository.Save(equipment);
        var product = equipments.GetEquipmentModelByIndex(equipment.EquipmentTableData.SyntheticEquipmentIndex);
        var isNew = product.GetItem(1);
        repository.Save(product);
        skills.CheckNoticeStateCharacterSkill();
        tracking.AddBehaviourValue(TrackingType.GetEquipment, $"{product.EquipmentType}", 1);
        tracking.AddBehaviourValue(TrackingType.SyntheticEquipment, $"{equipment.EquipmentType}", 1);
        return isNew;
    }
}
