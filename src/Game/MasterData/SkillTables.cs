namespace Quellor.Game.MasterData;

/// <summary>Skills of the angler, the fish and the sea monsters.</summary>
public sealed class CharacterSkill(Cells cells) : BaseTable
{
    public static CharacterSkillManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int GlobalIndex { get; init; } = cells.Int();
    public bool Enable { get; init; } = cells.Bool();
    public UnitType User { get; init; } = cells.Enum<UnitType>();
    public bool UseGlobalCooldown { get; init; } = cells.Bool(); // queues with the others once ready
    public bool ShowUi { get; init; } = cells.Bool();
    public bool IsPassiveSkill { get; init; } = cells.Bool(); // never cast: raises its ability while owned
    public SkillType SkillType { get; init; } = cells.Enum<SkillType>();
    public string NameIndex { get; init; } = cells.Text(); // its last four digits give the order on screen
    public string DescIndex { get; init; } = cells.Text();
    public string IconIndex { get; init; } = cells.Text();
    public string SoundIndex { get; init; } = cells.Text(); // empty: silent
    public SkillParticleSpawnType EffectParticleSpawnType { get; init; } = cells.Enum<SkillParticleSpawnType>();
    public string EffectParticleIndex { get; init; } = cells.Text(); // empty: none
    public TargetType EffectParticleAttachTarget { get; init; } = cells.Enum<TargetType>();
    public string EffectParticleAttachBone { get; init; } = cells.Text();
    public string PersistParticleIndex { get; init; } = cells.Text(); // empty: none
    public TargetType PersistParticleAttachTarget { get; init; } = cells.Enum<TargetType>();
    public string PersistParticleAttachBone { get; init; } = cells.Text();
    public int EquipmentIndexForGetSkill { get; init; } = cells.Int(); // global index of the gear that learning it eats
    public int EquipmentAmountForGetSkill { get; init; } = cells.Int();
    public EquipmentType EquipmentTypeForEnhanceSkill { get; init; } = cells.Enum<EquipmentType>();
    public TargetType TargetType { get; init; } = cells.Enum<TargetType>();
    public string AnimationName { get; init; } = cells.Text(); // "None": none
    public SkillProcessTimeType SkillProcessTimeType { get; init; } = cells.Enum<SkillProcessTimeType>();
    public int NumberOfTicks { get; init; } = cells.Int();
    public float TickInterval { get; init; } = cells.Float(); // seconds
    public bool DifferentAtTicks { get; init; } = cells.Bool();
    public AbilityType RefAbilityType { get; init; } = cells.Enum<AbilityType>();
    public int DefaultRefAbility { get; init; } = cells.Int(); // value at level 1
    public AbilityRefType AbilityRefValueType { get; init; } = cells.Enum<AbilityRefType>();
    public int AdditionalRefValuePerLevel { get; init; } = cells.Int();
    public UnitStateType State { get; init; } = cells.Enum<UnitStateType>();
    public float StateDuration { get; init; } = cells.Float(); // seconds
    public float StateDurationAddedForEachLevel { get; init; } = cells.Float();
    public float CooldownDue { get; init; } = cells.Float(); // seconds before the first use
    public float CooldownPeriod { get; init; } = cells.Float(); // seconds between later uses
    public SkillAttribute Attribute { get; init; } = cells.Enum<SkillAttribute>();
    // Each level reached adds a tick.
    public IReadOnlyList<int> LevelOfIncreaseNumberOfTicks { get; init; } = cells.Ints();
}

public sealed class CharacterSkillManager() : BaseManager<CharacterSkill>(cells => new CharacterSkill(cells));

/// <summary>The grade of gear that enhancing a skill eats, by band of levels, lowest band first.</summary>
public sealed class CharacterSkillEnhanceWeight(Cells cells) : BaseTable
{
    public static CharacterSkillEnhanceWeightManager Manager { get; } = new();

    public override int Index { get; init; } = cells.Int();
    public int Group { get; init; } = cells.Int(); // the skill's global index
    public int MinLevel { get; init; } = cells.Int();
    public int MaxLevel { get; init; } = cells.Int();
    public ItemGradeType EquipmentGrade { get; init; } = cells.Enum<ItemGradeType>();
}

public sealed class CharacterSkillEnhanceWeightManager() : BaseManager<CharacterSkillEnhanceWeight>(cells => new CharacterSkillEnhanceWeight(cells));
