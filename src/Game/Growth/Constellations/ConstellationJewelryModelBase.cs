using Quellor.Art.Icons;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Constellations;

/// <summary>A kind of star jewel and how many of it are held. All stars with this kind share it.</summary>
public class ConstellationJewelryModelBase(ConstellationJewelry row, double amount) : ItemDataBase(row.Index, int.MaxValue, amount)
{
    public ConstellationJewelry TableData => row;

    public override int GlobalIndex => row.GlobalIndex;
    public override Icon? GetSprite => Pictures.Find(row.IconName);
    public override string GetName => ItemHelper.GetTranslatedItemName(row.GlobalIndex);

    /// <summary>Under which it is saved, alone and in a slot.</summary>
    public virtual int BundleIndex => row.Index;

    public virtual int CurrentLevel => 0;

    /// <summary>One is free to be set into a star.</summary>
    public virtual bool Replacable => Amount >= 1;
}
