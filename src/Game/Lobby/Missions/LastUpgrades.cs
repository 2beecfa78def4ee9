using Quellor.Game.Growth.Gear;

namespace Quellor.Game.Lobby.Missions;

/// <summary>A goal that asks for more upgrades than there are left counts as reached.</summary>
static class LastUpgrades
{
    const string AnyGear = "EnhanceEquipment_All";

    public static void Fill(AchievementProgressModel model, EquipmentViewModel equipments)
    {
        if (model.IsInProgress && !model.Completable
            && (model.CannotBeDone() || model.InProgressAcheievementTrackingKey == AnyGear && equipments.IsMaxLevel()))
            model.ProgressValue = model.RequireProgressValue;
    }
}
