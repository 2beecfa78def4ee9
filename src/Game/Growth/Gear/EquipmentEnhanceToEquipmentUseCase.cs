/*
 * Raises a piece one level by using up spare pieces of another. Neither the amount nor the level
 * cap is checked, so the caller asks first; both models are saved because both change.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

/// <summary>A level for spare pieces of other gear.</summary>
public sealed class EquipmentEnhanceToEquipmentUseCase(EquipmentRepository repository, ITrackingManageable tracking) : IUseCase
{
    public void Execute(EquipmentModel equipment, EquipmentModel consumed, int count)
    {
        consumed.VariateItemAmount(-count);
        repository.Save(consumed);
        equipment.IncreaseLevel(1);
        repository.Save(equipment);
        tracking.AddBehaviourValue(TrackingType.EnhanceEquipment, $"{equipment.EquipmentType}", 1);
    }
}
