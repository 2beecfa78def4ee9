/*
 * Holds two tables, gear and collectibles, each as a row type with a manager. Constructing a row
 * takes one cell per property in the order of declaration, so moving or inserting a property
 * shifts the columns after it. Each manager is one static instance, empty until the action
 * returned by its Read has run. Rows carry two numbers: Index, the dictionary key, which Read
 * keeps unique, and GlobalIndex, whose uniqueness is not checked on reading.
 */
namespace Quellor.Game.MasterData;

/// <summary>Rods, reels and lures in every grade.</summary>
public sealed class Equipment(Cells cells) : BaseTable
{
    public static EquipmentManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public EquipmentType EquipmentType { get; init; } = cells.Enum<EquipmentType>();
    public string IconName { get; init; } = cells.Text();
    public ItemGradeType ItemGrade { get; init; } = cells.Enum<ItemGradeType>();
    public int DefaultEnhanceLevel { get; init; } = cells.Int();
    public int MaxEnhanceLevel { get; init; } = cells.Int(); // before any transcendence
    /// <summary>
    /// Refers to Index, so it goes to GetItemByIndex; GetItemByGlobalIndex expects the other
    /// number.
    /// </summary>
    public int SyntheticEquipmentIndex { get; init; } = cells.Int(); // key of the piece that fusing yields
    public int TranscendenceIncreaseLevel { get; init; } = cells.Int();
    public int RequireItemGlobalIndexForEnhance { get; init; } = cells.Int(); // gear eaten when not enhancing with gold
    public int DefaultEnhanceCost { get; init; } = cells.Int();
    public int AddedEnhanceCost { get; init; } = cells.Int();
    // TranscendenceStone, "10|20|30" by transcendence level.
    public string TranscendenceCost1 { get; init; } = cells.Text();
    /// <summary>
    /// Both cost lists stay raw text, so reading the table doesn't notice a malformed number inside
    /// them, unlike in the integer columns.
    /// </summary>
    public string TranscendenceCost2 { get; init; } = cells.Text(); // VeskoCoin, likewise
    public int MaxTranscendenceLevel { get; init; } = cells.Int();
    public AbilityType OwnAbilityType1 { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType OwnAbilityRefType1 { get; init; } = cells.Enum<AbilityRefType>();
    public int OwnAbilityBase1 { get; init; } = cells.Int(); // at level 1
    public int OwnAbilityIncrease1 { get; init; } = cells.Int();
    /// <summary>
    /// A cell of 0 reads as None here but as Number in the next column, so only the type can tell
    /// that a slot is empty.
    /// </summary>
    public AbilityType OwnAbilityType2 { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType OwnAbilityRefType2 { get; init; } = cells.Enum<AbilityRefType>();
    public int OwnAbilityBase2 { get; init; } = cells.Int();
    public int OwnAbilityIncrease2 { get; init; } = cells.Int();
    public AbilityType EquipAbilityType1 { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType EquipAbilityRefType1 { get; init; } = cells.Enum<AbilityRefType>();
    public int EquipAbilityBase1 { get; init; } = cells.Int();
    public int EquipAbilityIncrease1 { get; init; } = cells.Int();
    public AbilityType EquipAbilityType2 { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType EquipAbilityRefType2 { get; init; } = cells.Enum<AbilityRefType>();
    public int EquipAbilityBase2 { get; init; } = cells.Int();
    public int EquipAbilityIncrease2 { get; init; } = cells.Int();
}

public sealed class EquipmentManager() : BaseManager<Equipment>(cells => new Equipment(cells))
{
    /// <summary>
    /// Walks the rows in file order and returns the first match, so the cost grows with the table
    /// and a repeated GlobalIndex hides the later row. No match throws KeyNotFoundException, as in
    /// GetItemByIndex.
    /// </summary>
    public Equipment GetItemByGlobalIndex(int globalIndex) =>
        this.FirstOrDefault(row => row.GlobalIndex == globalIndex) ?? throw Missing(globalIndex);
}

/// <summary>Collectibles that raise a stat by being owned.</summary>
public sealed class Artifact(Cells cells) : BaseTable
{
    public static ArtifactManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public string IconIndex { get; init; } = cells.Text();
    public string AbilityDescIndex { get; init; } = cells.Text();
    public AbilityType OwnAbilityType1 { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType OwnAbilityRefType1 { get; init; } = cells.Enum<AbilityRefType>();
    /// <summary>
    /// Parsed with the invariant culture, where a comma groups thousands: "1.5" gives 1.5, but
    /// "1,5" gives 15.
    /// </summary>
    public float OwnAbilityBase1 { get; init; } = cells.Float(); // at level 0
    public float OwnAbilityIncrease1 { get; init; } = cells.Float();
    public InventoryItemType InventoryItemType { get; init; } = cells.Enum<InventoryItemType>();
    public CurrencyType SellCurrencyType { get; init; } = cells.Enum<CurrencyType>();
    public int SellPrice { get; init; } = cells.Int();
}

/// <summary>
/// With no file name passed, the row type's name is used, here Artifact, so renaming that class
/// also changes which file is loaded.
/// </summary>
public sealed class ArtifactManager() : BaseManager<Artifact>(cells => new Artifact(cells));
