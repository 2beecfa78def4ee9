/*
 * Holds the tables behind the aquariums: their unlock prices, the objects in them, and the curves
 * and odds those objects use. Main and sub objects name their aquarium by AquariumIndex, and point
 * by group number to the rows for experience and gear odds. Rows read their cells in the order of
 * their properties, and the managers add nothing but the function that builds a row.
 */
namespace Quellor.Game.MasterData;

/// <summary>The aquariums; the first is number 1.</summary>
public sealed class NewAquarium(Cells cells) : BaseTable
{
    public static NewAquariumManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public CurrencyType CurrencyTypeForUnlock { get; init; } = cells.Enum<CurrencyType>();
    public int CurrencyAmountForUnlock { get; init; } = cells.Int();
}

public sealed class NewAquariumManager() : BaseManager<NewAquarium>(cells => new NewAquarium(cells));

/// <summary>The producing heart of each aquarium; the key equals the aquarium.</summary>
public sealed class NewAquariumMainObject(Cells cells) : BaseTable
{
    public static NewAquariumMainObjectManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    /// <summary>
    /// Has a column of its own although it equals the key. Dropping the property alone would make
    /// each later one read its neighbour's cell.
    /// </summary>
    public int AquariumIndex { get; init; } = cells.Int();
    /// <summary>
    /// Names a whole group of rows in NewAquariumRequireExp, not a single key, so several objects
    /// can share one curve.
    /// </summary>
    public int ExpGroupIndex { get; init; } = cells.Int();
    public int ProbGroupIndex { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public string IconName { get; init; } = cells.Text();
    public AquariumProductType AquariumProductType { get; init; } = cells.Enum<AquariumProductType>();
    public int ProductDurationSeconds { get; init; } = cells.Int();
    /// <summary>
    /// Read as a float, unlike the whole seconds above, so the step for a level can be a fraction.
    /// </summary>
    public float DecreaseDurationPerLevel { get; init; } = cells.Float();
    public int BaseProductAmount { get; init; } = cells.Int();
    public int AdditionalProductAmountPerLevel { get; init; } = cells.Int();
    public int LimitProductAmount { get; init; } = cells.Int(); // most that piles up
}

public sealed class NewAquariumMainObjectManager() : BaseManager<NewAquariumMainObject>(cells => new NewAquariumMainObject(cells));

/// <summary>Decorations that help production, up to four for an aquarium.</summary>
public sealed class NewAquariumSubObject(Cells cells) : BaseTable
{
    public static NewAquariumSubObjectManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int AquariumIndex { get; init; } = cells.Int();
    /// <summary>
    /// Not to be mixed up with Index, the key of the row, or AquariumIndex, the aquarium it belongs
    /// to.
    /// </summary>
    public int AquariumEnvironmentIndex { get; init; } = cells.Int(); // which decoration of the scene
    public int ExpGroupIndex { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public string IconName { get; init; } = cells.Text();
    public CurrencyType CurrencyTypeForUnlock { get; init; } = cells.Enum<CurrencyType>();
    public int CurrencyAmountForUnlock { get; init; } = cells.Int();
    /// <summary>
    /// The first of two slots, each made of type, base amount and added amount. A third would need
    /// three more columns in the table and three properties at the same place in the order.
    /// </summary>
    public AquariumAbilityType AquariumAbility1 { get; init; } = cells.Enum<AquariumAbilityType>();
    public int AquariumAbilityBaseAmount1 { get; init; } = cells.Int();
    public int AquariumAbilityAddedAmount1 { get; init; } = cells.Int();
    public AquariumAbilityType AquariumAbility2 { get; init; } = cells.Enum<AquariumAbilityType>();
    public int AquariumAbilityBaseAmount2 { get; init; } = cells.Int();
    public int AquariumAbilityAddedAmount2 { get; init; } = cells.Int();
}

public sealed class NewAquariumSubObjectManager() : BaseManager<NewAquariumSubObject>(cells => new NewAquariumSubObject(cells));

/// <summary>Experience from one object level to the next, by curve.</summary>
public sealed class NewAquariumRequireExp(Cells cells) : BaseTable
{
    public static NewAquariumRequireExpManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    /// <summary>
    /// Levels repeat from curve to curve, so a level names a row only together with its group;
    /// Index is the key of the single row.
    /// </summary>
    public int GroupIndex { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    public int RequireExp { get; init; } = cells.Int();
    /// <summary>
    /// Comes from the table and is not added up here, so whoever changes a RequireExp in the data
    /// has to bring the stacked values into line as well.
    /// </summary>
    public int StackedRequireExp { get; init; } = cells.Int();
}

public sealed class NewAquariumRequireExpManager() : BaseManager<NewAquariumRequireExp>(cells => new NewAquariumRequireExp(cells));

/// <summary>Odds of the gear grades that an aquarium produces.</summary>
public sealed class NewAquariumEquipmentProb(Cells cells) : BaseTable
{
    public static NewAquariumEquipmentProbManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int();
    public int Level { get; init; } = cells.Int();
    /// <summary>
    /// A level's odds are spread over rows, one grade in each, so group and level alone do not
    /// single out a row.
    /// </summary>
    public ItemGradeType ItemGradeType { get; init; } = cells.Enum<ItemGradeType>();
    public int Probability { get; init; } = cells.Int();
}

/// <summary>
/// Declares no search by group, level or grade, in contrast to AbilityManager with its index by
/// type; a caller has to filter the rows itself.
/// </summary>
public sealed class NewAquariumEquipmentProbManager() : BaseManager<NewAquariumEquipmentProb>(cells => new NewAquariumEquipmentProb(cells));
