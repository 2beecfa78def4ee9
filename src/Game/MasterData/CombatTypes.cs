namespace Quellor.Game.MasterData;

/// <summary>Every stat that gear, skills, buffs, licences and constellations raise.</summary>
public enum AbilityType
{
    None, AttackDamage, Health, AttackSpeed, CriticalProb, CriticalDamagePercent, MinDamagePercent,
    MaxDamagePercent, TransCriticalDamagePercent, TransCriticalProb, ReduceSkillCooltimePercent,
    BaitAttackDamagePercent, BaitAttackSpeed, FinallyAttackDamagePercent, FinallyHealthPercent,
    FinallyCriticalDamagePercent, FinallyTransCriticalDamagePercent, AddGoldPercent, AddExpPercent,
    FinallySkillDamagePercent, DamagePercentAgainstNormalFish, DamagePercentAgainstBossFish,
    DecreaseNormalFishDamagePercent, DecreaseBossFishDamagePercent, DecreaseNormalFishHealthPercent,
    DecreaseBossFishHealthPercent, IncreaseBossFightSeconds, DecreaseEnhanceCostPercent,
    GoldenFisheryRewardPercent, WorldFishingContestRewardPercent, ConquerorOfSeaRewardPercent,
    CoinBuffAttackDamagePercent, CoinBuffHealthPercent, TransCriticalX2Prob, TransCriticalX3Prob, HealthDrain,
    HealthDrainProb, AddGoldOnAquarium, IncreaseUniqueBossProbabilityOfMap1,
    IncreaseUniqueBossProbabilityOfMap2, IncreaseUniqueBossProbabilityOfMap3,
    IncreaseUniqueBossProbabilityOfMap4, IncreaseUniqueBossProbabilityOfMap5,
    IncreaseUniqueBossProbabilityOfMap6, IncreaseUniqueBossProbabilityOfMap7,
    IncreaseUniqueBossProbabilityOfMap8, IncreaseUniqueBossProbabilityOfMap9,
    IncreaseUniqueBossProbabilityOfMap10, IncreaseUniqueBossProbabilityOfMap11, FinallyBaseAttackDamagePercent,
    AddEnergyOfLifePercent, EvadeProb, CoinBuffExpPercent,
}

/// <summary>How an ability's value applies.</summary>
public enum AbilityRefType
{
    Number, Percent, Probability,
}

/// <summary>How an ability's total is formed: flat and percent combined, or one kind alone.</summary>
public enum AbilityProcType
{
    NumberPercent, NumberOnly, PercentOnly, ProbabilityOnly,
}

/// <summary>Fight states of a unit.</summary>
public enum UnitStateType
{
    None, Invulnerable, Immortality, Berserker, BlindFolded, Stun, Evade, ElectricShock,
}

/// <summary>Who a skill row belongs to.</summary>
public enum UnitType
{
    None, Player, Fish,
}

/// <summary>A skill's target.</summary>
public enum TargetType
{
    Me, Other,
}

/// <summary>Kind of skill.</summary>
public enum SkillType
{
    None, BasicAttack, Normal, Custom, Heal, State,
}

/// <summary>Special attribute of a skill.</summary>
public enum SkillAttribute
{
    None, InvulnerableBreaker10,
}

/// <summary>When a skill's particle effect is spawned.</summary>
public enum SkillParticleSpawnType
{
    None, Once, Tick, FirstSkipTick,
}

/// <summary>When a skill's effect is applied.</summary>
public enum SkillProcessTimeType
{
    Immediately, SyncToAnimation,
}

/// <summary>Kind of fish.</summary>
public enum FishType
{
    None = -1, Common, UniqueNormal, UniqueBoss, CommonBoss,
}
