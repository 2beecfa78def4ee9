using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Constellations;

/// <summary>A star board; it opens with the outfit that it belongs to.</summary>
public sealed class ConstellationModel(Constellation row, bool unlocked)
{
    public Constellation TableData => row;
    public bool Unlocked { get; set; } = unlocked;
}
