using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Constellations;

/// <summary>A jewel of the highest grade; each is one of its own.</summary>
public sealed class ConstellationJewelryUniqueModel(ConstellationJewelry row, int uniqueIndex) : ConstellationJewelryModelBase(row, 1)
{
    public ConstellationJewelryUniqueModel(ConstellationJewelry row, UniqueConstellationJewelryBundleSet saved) : this(row, saved.uniqueIndex) =>
        (Level, Exp, DesirePoint) = (saved.level, saved.exp, saved.desirePoint);

    public int UniqueIndex => uniqueIndex;
    public int Level { get; set; }
    public double Exp { get; set; }

    /// <summary>Gathered by failures; 10000 make the next attempt certain.</summary>
    public int DesirePoint { get; set; }

    public override int BundleIndex => uniqueIndex;
}
