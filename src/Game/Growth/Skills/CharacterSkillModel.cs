/*
 * Joins a skill's table row with the player's state: whether it is learnt, its level and its
 * running cooldown. Costs, durations, ticks and cooldowns are computed from row and level at each
 * call, so a change of Level shows at once without a refresh. Use sends a hit into the fight by
 * publishing the message that CreateAttackMessage builds.
 */
using Quellor.Engine;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Growth.Skills;

/// <summary>A skill of a fighter at its level.</summary>
public partial class CharacterSkillModel(bool isGet, int level, CharacterSkill row) : IContainGlobalIndex, IGetSprite, IGetName
{
    public CharacterSkill CharacterSkillTableData => row;
    public bool IsGet { get; set; } = isGet;
    public int Level { get; set; } = level;

    /// <summary>Seconds until it is ready again, and how many they were at first.</summary>
    public (double Left, double Of) Cooldown { get; set; }

    /// <summary>
    /// Level itself may exceed the maximum; this capped value is the one that is saved and shown.
    /// </summary>
    public int EffectLevel => Math.Min(Constants.CHARACTER_SKILL_MAX_LEVEL, Level);
    public bool IsMaxLevel => Level >= Constants.CHARACTER_SKILL_MAX_LEVEL;
    public int SkillIndex => row.Index;
    public SkillType SkillType => row.SkillType;
    public UnitStateType StateToApply => row.State;
    public SkillParticleSpawnType EffectParticleSpawnType => row.EffectParticleSpawnType;
    public bool UseGlobalCooldown => row.UseGlobalCooldown;
    public string LocalizedName => LocalizeHelper.FromName(row.NameIndex);
    string IGetName.GetName => LocalizedName;

    /// <summary>The gear that the next enhancement eats.</summary>
    public int GetGIdForEnhanceSkill
    {
        get
        {
            // Takes the first band that still reaches the level, so the bands of a group must
            // stand in rising order: with bands up to 10 and 20, level 10 uses the first and level
            // 11 the second. First throws if no band or no piece of gear fits.
            var grade = CharacterSkillEnhanceWeight.Manager.First(band => band.Group == row.GlobalIndex && band.MaxLevel >= Level).EquipmentGrade;
            return Equipment.Manager.First(piece => piece.EquipmentType == row.EquipmentTypeForEnhanceSkill && piece.ItemGrade == grade).GlobalIndex;
        }
    }

    public virtual int GlobalIndex => row.GlobalIndex;

    /// <summary>Seconds until the first cast, or between later ones.</summary>
    public virtual float GetCooldown(AbilityManager abilities, bool firstTime)
    {
        var reduction = abilities[AbilityType.ReduceSkillCooltimePercent];
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", $"시전자: {abilities.Owner}, 스킬 쿨타임 감소(ReduceSkillCooltimePercent): {reduction}");
        var cooldown = firstTime ? row.CooldownDue : row.CooldownPeriod;
        // The reduction is a share of BASE_VALUE_FOR_PERCENT: a quarter of that base turns 20
        // seconds into 15.
        return cooldown - cooldown * (float)reduction / Constants.BASE_VALUE_FOR_PERCENT;
    }

    /// <summary>Sends one hit of the skill into the fight.</summary>
    /// <param name="isActiveTime">The first hit of a cast.</param>
    public virtual void Use(UnitType owner, UnitType target, bool isActiveTime, CharacterSkillModel skillModel, AbilityManager abilities, bool isBossFish)
    {
        var attack = CreateAttackMessage(owner, target, skillModel, isActiveTime, abilities, isBossFish);
        MessageBrokerHelper.Publish(attack);
        // The state change follows the attack and carries its damage, so both rest on the same
        // calculation.
        if (row.State != UnitStateType.None)
            MessageBrokerHelper.Publish(new UnitStateChangeMessage(target, row.State, GetStateDuration(), (double)attack.OriginalDamage));
    }

    public int GetNumberOfTicks()
    {
        var ticks = row.NumberOfTicks;
        // Each threshold reached adds one tick: 3 ticks with thresholds 5 and 10 make 4 at level 5
        // and 5 at level 10.
        for (var i = 0; i < row.LevelOfIncreaseNumberOfTicks.Count; i++)
            if (Level >= row.LevelOfIncreaseNumberOfTicks[i]) ticks++;
        return ticks;
    }

    public float GetTickInterval() => row.TickInterval;

    public float GetDuration() => row.TickInterval * GetNumberOfTicks();

    /// <summary>
    /// Level 1 has the plain duration; the addition starts with level 2.
    /// </summary>
    public float GetStateDuration() => row.StateDuration + row.StateDurationAddedForEachLevel * (Level - 1);
}
