/*
 * Defines the rows of two kinds of upgrade, normal and pro, each with a table of stats and a table
 * of price bands. The abstract rows hold the columns and fill them from Cells while a row is
 * constructed; the sealed types add only the Manager through which their rows are reached. A band
 * belongs to its upgrade through GroupIndex.
 */
namespace Quellor.Game.MasterData;

/// <summary>A stat that is raised level by level.</summary>
public abstract class UpgradeRow(Cells cells) : BaseTable
{
    /// <summary>
    /// Initializers run from top to bottom and no call states its column, so change the names or
    /// order of these properties only together with the table.
    /// </summary>
    public override int Index { get; init; } = cells.Int();
    public AbilityType AbilityType { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType AbilityRefType { get; init; } = cells.Enum<AbilityRefType>();
    public int BasePrice { get; init; } = cells.Int();
    public int AmountPerLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public string IconIndex { get; init; } = cells.Text();
    // None: open from the start.
    public AbilityType AbilityTypeForUnlockUpgrade { get; init; } = cells.Enum<AbilityType>();
    /// <summary>
    /// Has no effect while the ability above is None, as the upgrade is then open from the start.
    /// </summary>
    public int AbilityAmountForUnlockUpgrade { get; init; } = cells.Int();
}

/// <summary>A band of an upgrade's price curve.</summary>
public abstract class UpgradeWeightRow(Cells cells) : BaseTable
{
    /// <summary>
    /// The band's own key, which no other row of the table may repeat; GroupIndex may recur, once
    /// for each band of an upgrade.
    /// </summary>
    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int(); // key of the upgrade
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public double Weight { get; init; } = cells.Double(); // price factor for each level
}

/// <summary>What gold raises.</summary>
public sealed class NormalAbilityUpgrade(Cells cells) : UpgradeRow(cells)
{
    /// <summary>
    /// The one instance, which TsvTableData.Tables lists too, so that Load fills what callers read
    /// here.
    /// </summary>
    public static NormalAbilityUpgradeManager Manager { get; } = new();
}

/// <summary>
/// BaseManager gets the constructor as a delegate, because a generic new() can't pass the cells.
/// </summary>
public sealed class NormalAbilityUpgradeManager() : BaseManager<NormalAbilityUpgrade>(cells => new NormalAbilityUpgrade(cells));

public sealed class NormalAbilityUpgradeWeight(Cells cells) : UpgradeWeightRow(cells)
{
    public static NormalAbilityUpgradeWeightManager Manager { get; } = new();
}

public sealed class NormalAbilityUpgradeWeightManager() : BaseManager<NormalAbilityUpgradeWeight>(cells => new NormalAbilityUpgradeWeight(cells));

/// <summary>What the energy of the sea raises.</summary>
public sealed class ProSkillUpgrade(Cells cells) : UpgradeRow(cells)
{
    public static ProSkillUpgradeManager Manager { get; } = new();
}

public sealed class ProSkillUpgradeManager() : BaseManager<ProSkillUpgrade>(cells => new ProSkillUpgrade(cells));

/// <summary>
/// Adds no column, but being a type of its own it gets a manager of its own, so its keys may equal
/// those of the normal bands.
/// </summary>
public sealed class ProSkillUpgradeWeight(Cells cells) : UpgradeWeightRow(cells)
{
    public static ProSkillUpgradeWeightManager Manager { get; } = new();
}

/// <summary>
/// Load reads only what TsvTableData.Tables lists, so a further manager must be entered there as
/// well.
/// </summary>
public sealed class ProSkillUpgradeWeightManager() : BaseManager<ProSkillUpgradeWeight>(cells => new ProSkillUpgradeWeight(cells));
