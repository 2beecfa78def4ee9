using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>Empties the jar into the player's purse. An empty one counts too: somebody looked after the fish.</summary>
public sealed class AquariumGetRewardUseCase(ICurrencyManageable purse, ITrackingManageable tracking, AquariumViewModel aquarium) : IUseCase
{
    /// <returns>The gold that was paid.</returns>
    public double Execute(int multiplier)
    {
        var gold = aquarium.GetGoldReward() * multiplier;
        aquarium.ResetGoldReward();
        if (gold > 0) purse.VariateCurrency(CurrencyType.Gold, gold);
        tracking.AddBehaviourValue(TrackingType.ObtainAquariumReward, CustomIdentifierType.None, 1);
        BundleHelper.SaveToLocal(true);
        AnalyticsHelper.Log(AppEventType.Reward_Aquarium);
        return gold;
    }
}
