/*
 * Keeps the constellation groups with the state of their slots and the jewels lying in them. The
 * slot table decides how many slots a group has: MakeSet sizes new groups by it and Initialize
 * lengthens stored ones, so a group keeps pace when the table grows. Migration brings slot numbers
 * of older saves into the range that ConstellationJewelryBundle uses.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class ConstellationBundle : VersionedBundle
{
    /// <summary>
    /// MakeSet counts rows of the slot table, so the table must be loaded before a bundle is
    /// constructed.
    /// </summary>
    public List<ConstellationBundleSet> bundleSet = [MakeSet(1)];

    readonly KeyedList<int, ConstellationBundleSet> _byGroup = new(set => set.groupIndex, MakeSet);

    /// <summary>Jewels of the top grade still lie in their slots as rows: once they were owned as counts.</summary>
    public bool NeedToMigrationV12 { get; set; }

    public override void Migration()
    {
        if (SaveVersion > 12) return;
        // Version 12 still gets new numbers below but no flag; 11 and older get both.
        NeedToMigrationV12 = SaveVersion <= 11;
        foreach (var set in bundleSet)
        {
            var slots = set.inSlotJewelryIndexes;
            // The same rule as for the jewels themselves, so that a slot still points at its
            // jewel: 200007 becomes 100007, while -1 and a row such as 42 stay.
            for (var i = 0; i < slots.Length; i++)
                if (slots[i] >= ConstellationJewelryBundle.UniqueFrom) slots[i] = ConstellationJewelryBundle.Renumbered(slots[i]);
        }
    }

    public override void Initialize()
    {
        _byGroup.Bind(bundleSet);
        foreach (var set in bundleSet) set.GrowTo(SlotsOf(set.groupIndex));
    }

    public bool HasData(int groupIndex) => _byGroup.Contains(groupIndex);

    public ConstellationBundleSet Load(int groupIndex) => _byGroup.Load(groupIndex);

    public void Save(ConstellationBundleSet set) => _byGroup.Save(set);

    static int SlotsOf(int groupIndex) => ConstellationSlot.Manager.Count(row => row.ConstellationGroupIndex == groupIndex);

    static ConstellationBundleSet MakeSet(int groupIndex)
    {
        var set = new ConstellationBundleSet { groupIndex = groupIndex };
        set.GrowTo(SlotsOf(groupIndex));
        return set;
    }
}

public sealed class ConstellationBundleSet
{
    public int groupIndex;
    public bool unlocked;
    public bool[] slotStates = [];
    // -1: empty; up to 99999: the row of a jewel owned as a count; above: the unique index of a single jewel.
    public int[] inSlotJewelryIndexes = [];

    public void GrowTo(int slots)
    {
        // Both arrays get the same length, as one position serves for both. An array can't grow in
        // place, hence the assignments.
        slotStates = slotStates.GrownTo(slots, false);
        inSlotJewelryIndexes = inSlotJewelryIndexes.GrownTo(slots, -1);
    }
}
