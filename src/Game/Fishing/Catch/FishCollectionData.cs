using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Fishing.Catch;

/// <summary>A group of the fish book. Whoever has caught all of it gets a reward.</summary>
public sealed class FishCollectionData(FishCollection fishCollection, IReadOnlyList<FishData> fishDatas)
{
    public FishCollection FishCollection { get; } = fishCollection;
    public IReadOnlyList<FishData> FishDatas { get; } = fishDatas;
    public RewardReceiveState RewardReceiveState { get; set; }

    public int GroupIndex => FishCollection.GroupIndex;
    /// <summary>Counts from 0.</summary>
    public int TabIndex => FishDatas[0].FishTableData.TabIndex - 1;
}
