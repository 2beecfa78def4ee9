/*
 * Pays both transcendence prices, raises the transcendence level, counts it and saves. The caller
 * checks the prices first.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

/// <summary>Transcendence: more levels to reach, for stones and star coins.</summary>
public sealed class EquipmentTransLevelUpUseCase(ItemViewModel items, EquipmentRepository repository, ITrackingManageable tracking) : IUseCase
{
    public void Execute(EquipmentModel equipment)
    {
        // Both prices depend on the current transcendence level, so they must be taken before it
        // rises, or the next step's price would be charged.
        items.VariateCurrency(CurrencyType.TranscendenceStone, -equipment.GetTranscendenceCost1);
        items.VariateCurrency(CurrencyType.VeskoCoin, -equipment.GetTranscendenceCost2);
        equipment.IncreaseTranscendenceLevel();
        tracking.AddBehaviourValue(TrackingType.TranscendenceEquipment, $"{equipment.EquipmentType}", 1);
        repository.Save(equipment);
    }
}
