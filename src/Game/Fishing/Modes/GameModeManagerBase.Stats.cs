using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;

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
        var abilities = new AbilityManager(AbilityOwner.Enemy);
        foreach (var row in Ability.Manager)
            if (row.BaseAbilityForEnemy != 0)
                abilities.SetStaticAbilityValue(
                    row.AbilityType, AbilityAllocator.EnemyBase, new BigInteger(valueOf(row.AbilityType, row.BaseAbilityForEnemy)), row.AbilityRefTypeForEnemy);

        var fish = new FightingFishData(abilities[AbilityType.Health], abilities, fishType);
        var attack = CharacterSkill.Manager.GetItemByGlobalIndex(GetFishBasicAttackGlobalIndex(fishIndex))
            ?? throw new KeyNotFoundException($"Fish {fishIndex} has no attack.");
        fish.SkillSystem.Initialize([SkillFactory.Create(true, 1, attack)], null);
        return fish;
    }

    protected BigInteger ApplyCommonAdditionalOfReward(CurrencyType currency, BigInteger amount) =>
        currency == CurrencyType.Gold ? amount + amount.MultiplyWithRealNumber(Percent(AbilityType.AddGoldPercent)) : amount;

    protected BigInteger ApplyAdditionalEnergyOfLifeReward(BigInteger amount) =>
        amount + amount.MultiplyWithRealNumber(Percent(AbilityType.AddEnergyOfLifePercent));

    /// <summary>One of the angler's percentages as a fraction.</summary>
    protected double Percent(AbilityType type) => FormulaHelper.PercentLerp01Unclamped(CharacterAbilityManager.GetAbilities()[type]);

    int GetFishBasicAttackGlobalIndex(int fishIndex)
    {
        var own = Fish.Manager.GetItemByIndex(fishIndex).OverrideBasicAttackGlobalIndex;
        return own != Constants.INVAILD_INDEX ? own : Map.Manager.GetItemByIndex(MapIndex).BasicAttackGlobalIndex;
    }

    double Reduce(double value, AbilityType reduction) => value - Percent(reduction) * value;
}
