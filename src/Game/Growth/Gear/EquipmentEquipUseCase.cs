/*
 * Saves a newly worn piece and the one it replaces, and counts the change. It sets no state
 * itself, so the caller must have changed both models before.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

public sealed class EquipmentEquipUseCase(EquipmentRepository repository, ITrackingManageable tracking) : IUseCase
{
    public void Execute(EquipmentModel equipment, EquipmentModel? previous)
    {
        repository.Save(equipment);
        tracking.AddBehaviourValue(TrackingType.EquipEquipment, $"{equipment.EquipmentType}", 1);
        if (previous is not null) repository.Save(previous);
    }
}
