using Quellor.Game.App;
using Quellor.Game.MasterData;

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

    public bool HasCaught => Count != 0;
    public bool Rewardable => RewardAmount > 0;

    public CurrencyType CurrencyTypeByState => CatchFishState == CatchFishState.New
        ? FishTableData.CollectionRewardCurrencyType
        : FishTableData.WeightUpdateCurrencyType;

    public string TrackingKey => $"CustomTrackingKey_{FishTableData.Index}";

    public string GetName => LocalizeHelper.FromName(FishTableData.NameIndex);
}
