using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Constellations;

/// <summary>A kind of star jewel and how many of it are held.</summary>
public class ConstellationJewelryModelBase(ConstellationJewelry row, double amount) : ItemDataBase(row.Index, int.MaxValue, amount)
{
    public override int GlobalIndex => row.GlobalIndex;

    /// <summary>Under which it is saved, alone and in a slot.</summary>
    public virtual int BundleIndex => row.Index;
}
