using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Fishing.Catch;

/// <summary>A kind of fish and what the player knows of it.</summary>
public class FishData(Fish fishTableData)
{
    public Fish FishTableData { get; } = fishTableData;
    public float HeaviestWeight { get; set; }
    public int Count { get; set; }

    /// <summary>Of the last catch that changed the record.</summary>
    public CatchFishState CatchFishState { get; set; }

    /// <summary>Waits in the fish book to be collected.</summary>
    public int RewardAmount { get; set; }
    /// <summary>The part of it that is for the first catch.</summary>
    public int FirstRewardAmount { get; set; }

    public bool HasCaught => Count != 0;
    public bool Rewardable => RewardAmount > 0;

    /// <summary>What waits, by currency: the first catch and each new record have their own.</summary>
    public IEnumerable<(CurrencyType Type, int Amount)> Rewards
    {
        get
        {
            if (FirstRewardAmount > 0) yield return (FishTableData.CollectionRewardCurrencyType, FirstRewardAmount);
            if (RewardAmount > FirstRewardAmount) yield return (FishTableData.WeightUpdateCurrencyType, RewardAmount - FirstRewardAmount);
        }
    }

    public string TrackingKey => $"CustomTrackingKey_{FishTableData.Index}";

    public string GetName => LocalizeHelper.FromName(FishTableData.NameIndex);
}
