using static Quellor.Game.MasterData.AbilityType;

namespace ContentTool.Tables;

/// <summary>What growth costs and what it gives.</summary>
static partial class Balance
{
    /// <param name="Prices">Up to which level the price grows by which factor a level.</param>
    public sealed record Upgrade(AbilityType Type, int PerLevel, int MaxLevel, int BasePrice, params (int To, double Growth)[] Prices)
    {
        /// <summary>Locked until this ability has grown so far.</summary>
        public (AbilityType Type, int Amount) After { get; init; }
    }

    /// <summary>Paid with gold. Saves know them by place: new ones go to the end. The first six are taught in this order.</summary>
    public static readonly Upgrade[] GoldUpgrades =
    [
        new(AttackDamage, 2, 10000, 50, (40, 1.06), (150, 1.03), (500, 1.015), (2000, 1.005), (10000, 1.001)),
        new(Health, 12, 10000, 45, (40, 1.06), (150, 1.03), (500, 1.015), (2000, 1.005), (10000, 1.001)),
        new(CriticalProb, 50, 195, 120, (50, 1.08), (195, 1.06)),
        new(CriticalDamagePercent, 100, 1000, 110, (50, 1.06), (300, 1.025), (1000, 1.01)),
        new(BaitAttackDamagePercent, 100, 1000, 100, (50, 1.06), (300, 1.025), (1000, 1.01)),
        new(BaitAttackSpeed, 50, 200, 150, (50, 1.09), (200, 1.07)),
        new(AddGoldPercent, 100, 200, 250, (50, 1.09), (200, 1.06)),
        new(HealthDrainProb, 100, 100, 300, (100, 1.12)),
        new(HealthDrain, 10, 100, 400, (100, 1.13)),
        new(DamagePercentAgainstBossFish, 100, 500, 300, (50, 1.08), (500, 1.04)),
        new(TransCriticalProb, 50, 201, 1_000_000, (201, 1.06)) { After = (CriticalProb, 10000) },
        new(TransCriticalDamagePercent, 100, 1000, 1_000_000, (1000, 1.02)) { After = (CriticalProb, 10000) },
        new(TransCriticalX2Prob, 50, 201, 1_000_000_000, (201, 1.07)) { After = (TransCriticalProb, 10000) },
        new(TransCriticalX3Prob, 50, 201, 2_000_000_000, (201, 1.08)) { After = (TransCriticalX2Prob, 10000) },
    ];

    /// <summary>Paid with sea energy, which comes from the event seas; a new angler has 300.</summary>
    public static readonly Upgrade[] SeaUpgrades =
    [
        new(FinallyAttackDamagePercent, 200, 500, 25, (50, 1.06), (500, 1.02)),
        new(FinallyHealthPercent, 200, 500, 20, (50, 1.06), (500, 1.02)),
        new(FinallyCriticalDamagePercent, 200, 500, 30, (50, 1.06), (500, 1.02)),
        new(FinallySkillDamagePercent, 200, 500, 30, (50, 1.06), (500, 1.02)),
        new(DamagePercentAgainstNormalFish, 200, 300, 40, (300, 1.03)),
        new(AddExpPercent, 100, 200, 50, (200, 1.04)),
        new(ReduceSkillCooltimePercent, 50, 60, 80, (60, 1.1)),
        new(IncreaseBossFightSeconds, 100, 50, 100, (50, 1.1)),
        new(DecreaseEnhanceCostPercent, 50, 60, 100, (60, 1.1)),
        new(AddEnergyOfLifePercent, 100, 200, 60, (200, 1.04)),
    ];

    // ---- skills ----

    /// <summary>The grade of gear that a skill eats for each level.</summary>
    public static readonly (int From, int To, ItemGradeType Grade)[] SkillPieces =
    [
        (1, 10, ItemGradeType.D), (11, 25, ItemGradeType.C), (26, 45, ItemGradeType.B), (46, 70, ItemGradeType.A), (71, 100, ItemGradeType.S), (101, 125, ItemGradeType.R), (126, 150, ItemGradeType.E),
    ];

    // ---- gear: what the lowest grade gives, and what each next grade multiplies ----

    /// <param name="PerGrade">1: the same for all grades.</param>
    public readonly record struct GearGift(AbilityType Type, double First, double PerGrade)
    {
        public int At(ItemGradeType grade) => (int)(First * Math.Pow(PerGrade, (int)grade));
    }

    /// <summary>Two gifts for owning a piece, two more for using it.</summary>
    public static readonly Dictionary<EquipmentType, (GearGift Own, GearGift Own2, GearGift Use, GearGift Use2)> GearGifts = new()
    {
        [EquipmentType.Rod] = (new(AttackDamage, 200, 1.28), new(None, 0, 1), new(AttackDamage, 2000, 1.34), new(CriticalDamagePercent, 500, 1.15)),
        [EquipmentType.Reel] = (new(Health, 200, 1.28), new(None, 0, 1), new(Health, 2000, 1.34), new(AttackSpeed, 300, 1.1)),
        [EquipmentType.Lure] = (new(AddGoldPercent, 50, 1.12), new(None, 0, 1), new(BaitAttackDamagePercent, 1000, 1.2), new(AddGoldPercent, 500, 1.12)),
    };

    /// <summary>Each level of a piece adds this share of what it gave at first.</summary>
    public const double GearLevelShare = 0.08;
    public const int GearLevels = 20, GearLevelsPerRise = 10, GearRises = 8;

    public static int GearPrice(ItemGradeType grade) => (int)Math.Min(30 * Math.Pow(1.75, (int)grade), 1_500_000_000);
    public static IEnumerable<int> RiseStones(ItemGradeType grade) => Enumerable.Range(1, GearRises - 1).Select(rise => 40 * rise + 20 * (int)grade);
    /// <summary>The first rise of the plainest gear is free of coins: the main quest asks for it.</summary>
    public static IEnumerable<int> RiseCoins(ItemGradeType grade) => Enumerable.Range(1, GearRises - 1).Select(rise => 10 * (rise - 1) + 5 * (int)grade);

    // ---- licence ----

    /// <summary>How good each ability grade is, against D, and how often it turns up.</summary>
    public static readonly (LicenceAbilityGradeType Grade, int Strength, int Rate)[] LicenceGrades =
    [
        (LicenceAbilityGradeType.D, 1, 3500), (LicenceAbilityGradeType.C, 2, 2500), (LicenceAbilityGradeType.B, 3, 1700), (LicenceAbilityGradeType.A, 5, 1000), (LicenceAbilityGradeType.S, 8, 600),
        (LicenceAbilityGradeType.R, 12, 350), (LicenceAbilityGradeType.E, 18, 190), (LicenceAbilityGradeType.U, 26, 100), (LicenceAbilityGradeType.L, 38, 45), (LicenceAbilityGradeType.G, 55, 15),
    ];
}
