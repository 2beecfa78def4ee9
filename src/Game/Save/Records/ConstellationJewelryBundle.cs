/*
 * Keeps the player's jewels in two lists with a lookup each: counted ones by table row, single
 * ones by a unique index. Which Save runs depends on the type of the entry passed. A caller that
 * numbers a new single jewel has to store that number with SaveUniqueIndex, since no method here
 * hands out the next one. Migration renumbers older saves, and ConstellationBundle applies the
 * same rule to its slots, so the two must change together.
 */
using Quellor.Engine;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Jewels: lower grades as counts, those of the top grade one by one.</summary>
public sealed class ConstellationJewelryBundle : VersionedBundle
{
    /// <summary>Numbers below are rows of the table.</summary>
    public const int UniqueFrom = 100000;

    public List<ConstellationjewelryBundleSet> bundleSet = [];
    public int jewelryUniqueIndex = UniqueFrom; // the last one handed out
    public List<UniqueConstellationJewelryBundleSet> uniqueBundleSet = [];

    readonly KeyedList<int, ConstellationjewelryBundleSet> _counted =
        new(set => set.index, index => new ConstellationjewelryBundleSet { index = index });
    /// <summary>
    /// An entry made by the lookup has -1 as its jewel row, because the unique index alone doesn't
    /// tell which jewel it is.
    /// </summary>
    readonly KeyedList<int, UniqueConstellationJewelryBundleSet> _unique = new(set => set.uniqueIndex, index => New(-1, index));

    /// <summary>Jewels of the top grade are still owned as counts.</summary>
    public bool NeedToMigrationV12 { get; set; }

    /// <summary>Older games numbered single jewels from several beginnings.</summary>
    public static int Renumbered(int uniqueIndex) => uniqueIndex % UniqueFrom + UniqueFrom;

    public static UniqueConstellationJewelryBundleSet New(int jewelryIndex, int uniqueIndex) =>
        new() { jewelryIndex = jewelryIndex, uniqueIndex = uniqueIndex };

    public override void Migration()
    {
        if (SaveVersion > 12) return;
        // The flag is all that happens here for counts of the top grade; they aren't converted in
        // this method.
        NeedToMigrationV12 = SaveVersion <= 11;
        foreach (var jewel in uniqueBundleSet) jewel.uniqueIndex = Renumbered(jewel.uniqueIndex);
        // The counter follows the same rule, so that it stays in the range of the renumbered
        // jewels: 300012 becomes 100012.
        jewelryUniqueIndex = Renumbered(jewelryUniqueIndex);
    }

    public override void Initialize()
    {
        _counted.Bind(bundleSet);
        _unique.Bind(uniqueBundleSet);
    }

    public ConstellationjewelryBundleSet Load(int index) => _counted.Load(index);

    public void Save(ConstellationjewelryBundleSet set) => _counted.Save(set);

    /// <summary>
    /// Null when no jewel has this index, so callers must check.
    /// </summary>
    public UniqueConstellationJewelryBundleSet? LoadUnique(int uniqueIndex) => _unique.Find(uniqueIndex);

    public void Save(UniqueConstellationJewelryBundleSet set)
    {
        // -1 is the default of a new entry and means that no number was handed out; storing it
        // would let several jewels share one key.
        if (set.uniqueIndex == -1) Log.Error("ConstellationJewelryBundle", "유니크 인덱스를 발급하지 않은 데이터가 들어왔다. 확인이 필요하다.");
        else _unique.Save(set);
    }

    public void Delete(int uniqueIndex)
    {
        if (!_unique.Remove(uniqueIndex)) Log.Error("ConstellationJewelryBundle", "가지고 있지 않은 보석을 삭제하려함.");
    }

    public void SaveUniqueIndex(int uniqueIndex) => jewelryUniqueIndex = uniqueIndex;
}

public sealed class ConstellationjewelryBundleSet
{
    public int index;
    public double amount;
}

public sealed class UniqueConstellationJewelryBundleSet
{
    public int uniqueIndex = -1;
    public int jewelryIndex;
    public int level;
    public int exp;
    public int desirePoint;
}
