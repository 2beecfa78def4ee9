/*
 * Claims the current goal of each completable chain through the inherited single claim and sums
 * the rewards, so a chain whose next goal is ready too needs another call.
 */
using Quellor.Game.Growth.Gear;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Takes one goal of each chain that has one ready.</summary>
public sealed class AchievementCompleteAllUseCase(
    AchievementRepository repository, ITrackingManageable tracking, ICurrencyManageable purse, EquipmentViewModel equipmentViewModel)
    : AchievementCompleteUseCase(repository, tracking, purse, equipmentViewModel)
{
    public double Execute(IEnumerable<AchievementProgressModel> progressModels) => progressModels.Where(model => model.Completable).Sum(Execute);
}
