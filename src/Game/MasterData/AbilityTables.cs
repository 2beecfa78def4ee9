/*
 * Holds the tables of stats, outfits and grade colours, each as a row type with a manager that
 * builds the rows. A row takes its values one after another from a Cells reader while its
 * properties are initialized, and the table is reached through the row type's static Manager.
 * AbilityManager also keeps its rows by AbilityType, filled when loading is complete.
 */
namespace Quellor.Game.MasterData;

/// <summary>Every stat with its base values for the angler and for fish. The key is the stat's own number.</summary>
public sealed class Ability(Cells cells) : BaseTable
{
    public static AbilityManager Manager { get; } = new();

    /// <summary>
    /// Initializers run from top to bottom, so the order of the properties is the order of the
    /// columns. Moving or inserting one shifts every cell read after it.
    /// </summary>
    public override int Index { get; init; } = cells.Int();
    public AbilityType AbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityProcType AbilityProcType { get; init; } = cells.Enum<AbilityProcType>();
    public int BaseAbilityForPlayer { get; init; } = cells.Int();
    public AbilityRefType AbilityRefTypeForPlayer { get; init; } = cells.Enum<AbilityRefType>();
    public int BaseAbilityForEnemy { get; init; } = cells.Int();
    public AbilityRefType AbilityRefTypeForEnemy { get; init; } = cells.Enum<AbilityRefType>();
    public int LimitAbilityValue { get; init; } = cells.Int(); // -1: no cap
    public bool IsBalancedAbility { get; init; } = cells.Bool();
    public string NameIndex { get; init; } = cells.Text(); // its last four digits give the order on screen
    public string IconIndex { get; init; } = cells.Text();
    public string ColorCode { get; init; } = cells.Text();
    public bool IsIncreasedAbility { get; init; } = cells.Bool();
}

public sealed class AbilityManager() : BaseManager<Ability>(cells => new Ability(cells))
{
    /// <summary>
    /// Empty until CompletedTableLoad has run; before that GetItemByType throws for every type.
    /// </summary>
    Dictionary<AbilityType, Ability> _byType = [];

    /// <summary>
    /// Says that the number of fields does not match. The places are for the file, the row and the
    /// two differing counts, in that order.
    /// </summary>
    protected override string WrongCountText => "[File: {0}, Row: {1}] 字段数量不匹配 {2} != {3}";

    /// <summary>
    /// A missing row throws and names the type, so callers never get null.
    /// </summary>
    public Ability GetItemByType(AbilityType type) =>
        _byType.GetValueOrDefault(type) ?? throw new InvalidOperationException($"The table of abilities has no row for {type}.");

    /// <summary>
    /// If two rows share a type, the first one stays; without DistinctBy, ToDictionary would throw
    /// on the second. The dictionary is replaced as a whole, so no rows of an earlier load remain.
    /// </summary>
    protected override void CompletedTableLoad() => _byType = this.DistinctBy(row => row.AbilityType).ToDictionary(row => row.AbilityType);
}

/// <summary>Outfits of the angler.</summary>
public sealed class CharacterAvatar(Cells cells) : BaseTable
{
    public static CharacterAvatarManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public int SortingOrder { get; init; } = cells.Int();
    public string IconName { get; init; } = cells.Text();
    public string ObjectNameIndex { get; init; } = cells.Text(); // the body shown
    public string NameIndex { get; init; } = cells.Text();
    public int UnlockConstellationGlobalIndex { get; init; } = cells.Int();
    /// <summary>
    /// Two triples of the same shape follow, Own and then Equip. Swapped by mistake, they would
    /// still load without an error, only with each other's values.
    /// </summary>
    public AbilityType OwnAbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType OwnAbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int OwnAbilityAmount { get; init; } = cells.Int();
    public AbilityType EquipAbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType EquipAbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int EquipAbilityAmount { get; init; } = cells.Int();
    public ContentType ShortcutContentType { get; init; } = cells.Enum<ContentType>(); // where it can be had
    public int ShortcutTabIndex { get; init; } = cells.Int();
}

public sealed class CharacterAvatarManager() : BaseManager<CharacterAvatar>(cells => new CharacterAvatar(cells));

/// <summary>The colour and background of each item grade.</summary>
public sealed class ItemGradeColor(Cells cells) : BaseTable
{
    public static ItemGradeColorManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public ItemGradeType ItemGrade { get; init; } = cells.Enum<ItemGradeType>();
    /// <summary>
    /// Kept as text and not checked here, so a reader has to cope with six digits as well as eight.
    /// </summary>
    public string ColorCode { get; init; } = cells.Text(); // RRGGBB or RRGGBBAA
    public int GroupIndex { get; init; } = cells.Int(); // number of the background picture
}

public sealed class ItemGradeColorManager() : BaseManager<ItemGradeColor>(cells => new ItemGradeColor(cells));
