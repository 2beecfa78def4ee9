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

    /// <summary>Fed to it since the last attempt.</summary>
    public double Exp { get; set; }

    /// <summary>Gathered by failures; 10000 make the next attempt certain.</summary>
    public int DesirePoint { get; set; }

    /// <summary>It leaves its star only by being replaced, and then it is gone.</summary>
    public bool InSlot { get; set; }

    public override int BundleIndex => uniqueIndex;
    public override int CurrentLevel => Level;
    public override bool Replacable => !InSlot;

    public bool IsMaxLevel => ConstellationHelper.IsMaxLevel(Level);
    public int RequireExp => ConstellationHelper.GetEnhanceTableData(Level).RequireExp;
    public int RemainExp => RequireExp - (int)Exp;
    public bool MaxExp => Exp >= RequireExp;
    public int EnhanceProbability => ConstellationHelper.GetEnhanceTableData(Level).BaseEnhanceProbability;
}
