/*
 * Trades tickets for the rewards of the best trip, multiplied by the number of trips skipped.
 * Execute works out the rewards first and returns an empty list, with the purse untouched, when
 * the count or the rewards don't allow it. Otherwise it takes the fee, hands out the rewards,
 * counts the entries, saves, logs and refreshes the view model, in that order.
 */
using System.Numerics;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>Gives tickets for what the best trip to the chosen place brought, without sailing there.</summary>
public sealed class SecretSeaSkipUseCase(ICurrencyManageable purse, GetItemUseCase getItem, ITrackingManageable tracking) : IUseCase
{
    /// <summary>How many trips the tickets are enough for.</summary>
    public int MostOf(SecretSeaViewModelBase sea) => (int)Math.Min(int.MaxValue, purse.GetCurrencyAmount(sea.Fee.Type) / (double)sea.Fee.Amount);

    /// <summary>
    /// The product is formed as a BigInteger and becomes a double only at the end: 120 for 3 trips
    /// gives 360.
    /// </summary>
    public static IReadOnlyList<ItemBase> RewardsOf(SecretSeaViewModelBase sea, int count) =>
        [.. sea.BestRewards.Where(reward => reward.Amount > 0).Select(reward => new ItemBase((int)reward.Type, (double)(reward.Amount * (BigInteger)count)))];

    /// <returns>What was paid; nothing when it can't be done.</returns>
    public IReadOnlyList<ItemBase> Execute(SecretSeaViewModelBase sea, int count)
    {
        var rewards = RewardsOf(sea, count);
        // MostOf cuts fractions off: 7 tickets at a fee of 2 make 3.5, so 3 trips pass and 4 are
        // refused.
        if (count < 1 || count > MostOf(sea) || rewards.Count == 0) return [];
        purse.VariateCurrency(sea.Fee.Type, -count * (double)sea.Fee.Amount);
        getItem.Execute(rewards);
        tracking.AddBehaviourValue(TrackingType.TryEntryTypeContent, sea.TrackingId, count);
        // Comes after fee, rewards and entry count, so that one save holds them together.
        BundleHelper.SaveToLocal(true);
        AnalyticsHelper.Log(sea.Mode switch
        {
            GameMode.GoldenFishery => AppEventType.Contents_GoldenFishery_Skip,
            GameMode.FishingContest => AppEventType.Contents_FishingContest_Skip,
            GameMode.ConquerorOfSea => AppEventType.Contents_RulerOfTheSea_Skip,
            _ => AppEventType.Contents_MonstersOfSea_Skip,
        });
        sea.RefreshReactive();
        return rewards;
    }
}
