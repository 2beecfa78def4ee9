/*
 * Keeps the player's equipment, found by index once Initialize has bound the lookup, together with
 * the latest recommendation. That is an order of types and a list of indexes, which
 * SaveRecommendedInfo replaces in one step so that they match.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class EquipmentBundle : VersionedBundle
{
    public List<EquipmentBundleSet> equipmentDataSets = [];
    // The grade now recommended for each equipment type, -1 for none, and the types' names in order of recommendation.
    public List<int> recommendedEquipmentIndexes = [.. Enum.GetValues<EquipmentType>().Select(_ => -1)];
    public string recommendedEquipmentTypeOrder = "";

    readonly KeyedList<int, EquipmentBundleSet> _byIndex = new(set => set.index, index => new EquipmentBundleSet { index = index });

    public (string Order, List<int> Indexes) LoadRecommendedInfo => (recommendedEquipmentTypeOrder, recommendedEquipmentIndexes);

    public override void Initialize() => _byIndex.Bind(equipmentDataSets);

    public EquipmentBundleSet Load(int index) => _byIndex.Load(index);

    public void Save(EquipmentBundleSet set) => _byIndex.Save(set);

    /// <summary>
    /// The list is kept, not copied, so later changes by the caller show up here;
    /// LoadRecommendedInfo hands out the same list.
    /// </summary>
    public void SaveRecommendedInfo(string order, List<int> indexes) =>
        (recommendedEquipmentTypeOrder, recommendedEquipmentIndexes) = (order, indexes);
}

public sealed class EquipmentBundleSet
{
    public int index;
    public EquipmentState equipmentState;
    /// <summary>
    /// Starts at 1 also for equipment the player doesn't have; equipmentState tells whether it is
    /// owned.
    /// </summary>
    public int levelValue = 1;
    public int transLevelValue = 1;
    public double amountValue;
}

public enum EquipmentState
{
    None,
    Possess,
    Equip,
}
