using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Catch;

/// <summary>The fish of one cast.</summary>
public sealed class IngameFishData(FishData fishData, float ingameWeight) : FishData(fishData.FishTableData)
{
    public float IngameWeight { get; } = ingameWeight;

    /// <summary>As it fights: the last fish of a stage is a boss, whatever it is otherwise.</summary>
    public FishType FishType { get; set; } = fishData.FishTableData.FishType;
    public bool IsBossFish { get; set; }
}
