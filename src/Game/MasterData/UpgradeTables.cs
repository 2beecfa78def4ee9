namespace Quellor.Game.MasterData;

/// <summary>Stats raised level by level with gold.</summary>
public sealed class NormalAbilityUpgrade(Cells cells) : BaseTable
{
    public static NormalAbilityUpgradeManager Manager { get; } = new();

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
    public int AbilityAmountForUnlockUpgrade { get; init; } = cells.Int();
}

public sealed class NormalAbilityUpgradeManager() : BaseManager<NormalAbilityUpgrade>(cells => new NormalAbilityUpgrade(cells));

/// <summary>Bands of the price curves of the gold upgrades.</summary>
public sealed class NormalAbilityUpgradeWeight(Cells cells) : BaseTable
{
    public static NormalAbilityUpgradeWeightManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int(); // key of the upgrade
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public double Weight { get; init; } = cells.Double(); // price factor for each level
}

public sealed class NormalAbilityUpgradeWeightManager() : BaseManager<NormalAbilityUpgradeWeight>(cells => new NormalAbilityUpgradeWeight(cells));

/// <summary>Stats raised level by level with energy of the sea.</summary>
public sealed class ProSkillUpgrade(Cells cells) : BaseTable
{
    public static ProSkillUpgradeManager Manager { get; } = new();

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
    public int AbilityAmountForUnlockUpgrade { get; init; } = cells.Int();
}

public sealed class ProSkillUpgradeManager() : BaseManager<ProSkillUpgrade>(cells => new ProSkillUpgrade(cells));

/// <summary>Bands of the price curves of the sea-energy upgrades.</summary>
public sealed class ProSkillUpgradeWeight(Cells cells) : BaseTable
{
    public static ProSkillUpgradeWeightManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GroupIndex { get; init; } = cells.Int(); // key of the upgrade
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public double Weight { get; init; } = cells.Double(); // price factor for each level
}

public sealed class ProSkillUpgradeWeightManager() : BaseManager<ProSkillUpgradeWeight>(cells => new ProSkillUpgradeWeight(cells));
