namespace Quellor.Game.MasterData;

/// <summary>The ladder of fishing licences; each row opens one more slot in every preset.</summary>
public sealed class LicenceGrade(Cells cells) : BaseTable
{
    public static LicenceGradeManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public LicenceGradeType Grade { get; init; } = cells.Enum<LicenceGradeType>();
    public CurrencyType Currency { get; init; } = cells.Enum<CurrencyType>();
    public int Amount { get; init; } = cells.Int();
    public string NameIndex { get; init; } = cells.Text();
    public string IconIndex { get; init; } = cells.Text();
}

public sealed class LicenceGradeManager() : BaseManager<LicenceGrade>(cells => new LicenceGrade(cells));

/// <summary>What a licence slot can hold: the range of an ability in one grade.</summary>
public sealed class LicenceAbility(Cells cells) : BaseTable
{
    public static LicenceAbilityManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public AbilityType Ability { get; init; } = cells.Enum<AbilityType>();
    public AbilityRefType RefType { get; init; } = cells.Enum<AbilityRefType>();
    public LicenceAbilityGradeType Grade { get; init; } = cells.Enum<LicenceAbilityGradeType>();
    public int MinValue { get; init; } = cells.Int();
    public int MaxValue { get; init; } = cells.Int(); // excluded
}

public sealed class LicenceAbilityManager() : BaseManager<LicenceAbility>(cells => new LicenceAbility(cells));

/// <summary>Odds of the ability grades.</summary>
public sealed class LicenceAbilityGrade(Cells cells) : BaseTable
{
    public static LicenceAbilityGradeManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public LicenceAbilityGradeType Grade { get; init; } = cells.Enum<LicenceAbilityGradeType>();
    public int Rate { get; init; } = cells.Int();
}

public sealed class LicenceAbilityGradeManager() : BaseManager<LicenceAbilityGrade>(cells => new LicenceAbilityGrade(cells));

/// <summary>Price of drawing the slots again, by the number of slots kept.</summary>
public sealed class LicenceAbilityReset(Cells cells) : BaseTable
{
    public static LicenceAbilityResetManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int NumberOfLockedSlots { get; init; } = cells.Int(); // slots kept
    public CurrencyType Currency { get; init; } = cells.Enum<CurrencyType>();
    public int Amount { get; init; } = cells.Int();
}

public sealed class LicenceAbilityResetManager() : BaseManager<LicenceAbilityReset>(cells => new LicenceAbilityReset(cells));

/// <summary>Factor of that price for each licence grade; a grade without a row draws for free.</summary>
public sealed class LicenceAbilityResetCorrect(Cells cells) : BaseTable
{
    public static LicenceAbilityResetCorrectManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public LicenceGradeType Grade { get; init; } = cells.Enum<LicenceGradeType>();
    public int Correction { get; init; } = cells.Int();
}

public sealed class LicenceAbilityResetCorrectManager() : BaseManager<LicenceAbilityResetCorrect>(cells => new LicenceAbilityResetCorrect(cells));
