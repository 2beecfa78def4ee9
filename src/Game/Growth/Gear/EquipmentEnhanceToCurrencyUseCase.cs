/*
 * Raises a piece one level for gold: it takes the cost, raises the level, counts the behaviour and
 * saves. Nothing is checked here, so the caller must ask first whether gold and level allow it.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

/// <summary>A level for gold.</summary>
public sealed class EquipmentEnhanceToCurrencyUseCase(
    EquipmentRepository repository, ICurrencyManageable purse, ITrackingManageable tracking) : IUseCase
{
    public void Execute(EquipmentModel equipment, double cost)
    {
        purse.VariateCurrency(CurrencyType.Gold, -cost);
        equipment.IncreaseLevel(1);
        tracking.AddBehaviourValue(TrackingType.EnhanceEquipment, $"{equipment.EquipmentType}", 1);
        repository.Save(equipment);
    }
}
