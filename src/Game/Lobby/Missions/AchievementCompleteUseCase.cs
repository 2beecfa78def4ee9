/*
 * Pays the reward of a chain's goal in progress, moves the chain on and stores the result, without
 * testing Completable itself, which callers must do first.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Pays a reached goal and moves its chain on.</summary>
public class AchievementCompleteUseCase(
    AchievementRepository repository, ITrackingManageable tracking, ICurrencyManageable purse, EquipmentViewModel equipmentViewModel) : IUseCase
{
    /// <returns>What was paid, in Vesko coins.</returns>
    public double Execute(AchievementProgressModel model)
    {
        // Taken before the move, since InProgressAchievement may be the next goal afterwards.
        var claimed = model.InProgressAchievement;
        purse.VariateCurrency(CurrencyType.VeskoCoin, claimed.RewardAmount);
        if (claimed.AchievementType == AchievementType.Daily) tracking.AddBehaviourValue(TrackingType.ClearDailyAchievement, CustomIdentifierType.None, 1);
        // A retroactive goal starts from the tracked total, which replaces whatever TryMoveNext
        // carried over or set to 0.
        if (model.TryMoveNext() && model.InProgressAchievement is { RetroactiveApplication: true } next)
            model.ProgressValue = tracking.GetBehaviourValue(next.TrackingType, next.CustomIdentifierType);
        LastUpgrades.Fill(model, equipmentViewModel);
        repository.Update(model.GroupIndex, model.InProgressArrayIndex, model.ClearanceLevel, model.ProgressValue);
        return claimed.RewardAmount;
    }
}
