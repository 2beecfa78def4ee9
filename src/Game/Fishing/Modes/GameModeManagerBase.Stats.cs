using System.Numerics;
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Fishing.Modes;

/// <summary>How strong fish are, and what the angler's stats add to a catch.</summary>
public abstract partial class GameModeManagerBase
{
    public double GetFishAttackDamage(double baseAd, bool bossFish) =>
        Reduce(baseAd, bossFish ? AbilityType.DecreaseBossFishDamagePercent : AbilityType.DecreaseNormalFishDamagePercent);

    public double GetFishHealth(double baseHealth, bool bossFish) =>
        Reduce(baseHealth, bossFish ? AbilityType.DecreaseBossFishHealthPercent : AbilityType.DecreaseNormalFishHealthPercent);

    /// <summary>A fish that knows one attack: its own or that of the map.</summary>
    /// <param name="valueOf">What this mode makes of a stat's base value.</param>
    protected FightingFishData CreateFishData(int fishIndex, FishType fishType, Func<AbilityType, double, double> valueOf)
    {
        var abilities = CreateFishAbilities(valueOf);
        return CreateFishData(fishType, abilities, abilities[AbilityType.Health], [GetFishBasicAttackGlobalIndex(fishIndex)]);
    }

    /// <param name="skills">Global indices, in the order in which they are tried.</param>
    protected static FightingFishData CreateFishData(FishType fishType, AbilityManager abilities, BigInteger health, IEnumerable<int> skills)
    {
        var fish = new FightingFishData(health, abilities, fishType);
        fish.SkillSystem.Initialize([.. skills.Select(CreateFishSkill)], null);
        return fish;
    }

    protected static AbilityManager CreateFishAbilities(Func<AbilityType, double, double> valueOf)
    {
        var abilities = new AbilityManager(AbilityOwner.Enemy);
        foreach (var row in Ability.Manager)
            if (row.BaseAbilityForEnemy != 0)
                abilities.SetStaticAbilityValue(
                    row.AbilityType, AbilityAllocator.EnemyBase, new BigInteger(valueOf(row.AbilityType, row.BaseAbilityForEnemy)), row.AbilityRefTypeForEnemy);
        return abilities;
    }

    /// <summary>By how much an event pays more, as a factor.</summary>
    protected double GetIncreaseRewardPercentInGameMode()
    {
        var bonus = Mode.GetIncreaseRewardAbilityTypeFromGameMode();
        return Tell(bonus, CatchGain.FactorOf(CharacterAbilityManager.GetAbilities(), Mode));
    }

    protected BigInteger ApplyCommonAdditionalOfReward(CurrencyType currency, BigInteger amount) => Tell(
        AbilityType.AddGoldPercent, CatchGain.WithGold(CharacterAbilityManager.GetAbilities(), currency, amount));

    protected BigInteger ApplyAdditionalEnergyOfLifeReward(BigInteger amount) => Tell(
        AbilityType.AddEnergyOfLifePercent, amount + amount.MultiplyWithRealNumber(Percent(AbilityType.AddEnergyOfLifePercent)));

    /// <summary>One of the angler's percentages as a fraction.</summary>
    protected double Percent(AbilityType type) => CatchGain.Percent(CharacterAbilityManager.GetAbilities(), type);

    protected int GetFishBasicAttackGlobalIndex(int fishIndex)
    {
        var own = Fish.Manager.GetItemByIndex(fishIndex).OverrideBasicAttackGlobalIndex;
        return own != Constants.INVAILD_INDEX ? own : Map.Manager.GetItemByIndex(MapIndex).BasicAttackGlobalIndex;
    }

    static CharacterSkillModel CreateFishSkill(int globalIndex) => SkillFactory.Create(
        true, 1, CharacterSkill.Manager.GetItemByGlobalIndex(globalIndex) ?? throw new KeyNotFoundException($"There is no skill {globalIndex}."));

    double Reduce(double value, AbilityType reduction) => Tell(reduction, value - Percent(reduction) * value);

    /// <summary>Notes down which of the angler's stats has made a number what it is.</summary>
    protected T Tell<T>(AbilityType type, T result)
    {
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수", $"{type}: {CharacterAbilityManager.GetAbilities()[type]}, {result}");
        return result;
    }
}
