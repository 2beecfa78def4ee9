using Quellor.Art.Icons;
using static Quellor.Game.MasterData.AbilityProcType;
using static Quellor.Game.MasterData.AbilityType;

namespace ContentTool.Tables;

/// <summary>What can be raised: where the angler and the fish start, and where it ends.</summary>
static class Abilities
{
    sealed record Stat(AbilityType Type, AbilityProcType Proc, string English, string Chinese, int Player = 0, int Fish = 0, int Limit = -1);

    /// <summary>
    /// Fish need a smallest and a largest damage of their own, or their bites do nothing. Chances end at 100%, and what weakens
    /// fish or makes things cheaper ends well before nothing is left.
    /// </summary>
    static readonly Stat[] All =
    [
        new(AttackDamage, NumberPercent, "Attack", "攻击力", Balance.PlayerAttack, Balance.FishAttack),
        new(Health, NumberPercent, "Health", "体力", Balance.PlayerHealth, Balance.FishHealth),
        new(AttackSpeed, NumberPercent, "Attack speed", "攻击速度", Balance.PlayerSpeed, Balance.FishSpeed),
        new(CriticalProb, ProbabilityOnly, "Critical chance", "暴击率", 300, Limit: 10000),
        new(CriticalDamagePercent, PercentOnly, "Critical damage", "暴击伤害", 5000),
        new(MinDamagePercent, PercentOnly, "Lowest damage", "最低伤害", 9000, 9000),
        new(MaxDamagePercent, PercentOnly, "Highest damage", "最高伤害", 11000, 11000),
        new(TransCriticalDamagePercent, PercentOnly, "Rising blow damage", "超暴伤害", 5000),
        new(TransCriticalProb, ProbabilityOnly, "Rising blow chance", "超暴率", Limit: 10000),
        new(ReduceSkillCooltimePercent, PercentOnly, "Faster skills", "技能冷却缩减", Limit: 6000),
        new(BaitAttackDamagePercent, PercentOnly, "Cheered attack", "船猫助攻", 2000),
        new(BaitAttackSpeed, NumberOnly, "Cheered speed", "船猫助速", 2000),
        new(FinallyAttackDamagePercent, PercentOnly, "Final attack", "最终攻击力"),
        new(FinallyHealthPercent, PercentOnly, "Final health", "最终体力"),
        new(FinallyCriticalDamagePercent, PercentOnly, "Final critical damage", "最终暴击伤害"),
        new(FinallyTransCriticalDamagePercent, PercentOnly, "Final rising blow damage", "最终超暴伤害"),
        new(AddGoldPercent, PercentOnly, "Extra gold", "额外金币"),
        new(AddExpPercent, PercentOnly, "Extra experience", "额外经验"),
        new(FinallySkillDamagePercent, PercentOnly, "Final skill damage", "最终技能伤害"),
        new(DamagePercentAgainstNormalFish, PercentOnly, "Damage to fish", "对普通鱼伤害"),
        new(DamagePercentAgainstBossFish, PercentOnly, "Damage to great fish", "对鱼王伤害"),
        new(DecreaseNormalFishDamagePercent, PercentOnly, "Guard against fish", "普通鱼伤害减免", Limit: 8000),
        new(DecreaseBossFishDamagePercent, PercentOnly, "Guard against great fish", "鱼王伤害减免", Limit: 8000),
        new(DecreaseNormalFishHealthPercent, PercentOnly, "Weaker fish", "削弱普通鱼体力", Limit: 8000),
        new(DecreaseBossFishHealthPercent, PercentOnly, "Weaker great fish", "削弱鱼王体力", Limit: 8000),
        new(IncreaseBossFightSeconds, PercentOnly, "Time for great fish", "鱼王战时间", Limit: 20000),
        new(DecreaseEnhanceCostPercent, PercentOnly, "Cheaper upgrades", "强化费用减免", Limit: 8000),
        new(GoldenFisheryRewardPercent, PercentOnly, "Golden sea rewards", "万金渔场奖励"),
        new(WorldFishingContestRewardPercent, PercentOnly, "Contest rewards", "钓鱼大赛奖励"),
        new(ConquerorOfSeaRewardPercent, PercentOnly, "Conqueror rewards", "征服之海奖励"),
        new(CoinBuffAttackDamagePercent, PercentOnly, "Tailwind attack", "顺风攻击力"),
        new(CoinBuffHealthPercent, PercentOnly, "Tailwind health", "顺风体力"),
        new(TransCriticalX2Prob, ProbabilityOnly, "Rising blow ×{0} chance", "{0}倍超暴率", Limit: 10000),
        new(TransCriticalX3Prob, ProbabilityOnly, "Rising blow ×{0} chance", "{0}倍超暴率", Limit: 10000),
        new(HealthDrain, PercentOnly, "Deep breath", "深呼吸", 100),
        new(HealthDrainProb, ProbabilityOnly, "Deep breath chance", "深呼吸几率", Limit: 10000),
        new(AddGoldOnAquarium, PercentOnly, "Aquarium gold", "水族馆金币"),
        .. Seas.Home.Select((sea, i) => new Stat(IncreaseUniqueBossProbabilityOfMap1 + i, ProbabilityOnly, $"Great fish of {sea.Art.Name}", $"{sea.Art.ChineseName}鱼王出现率", Limit: 5000)),
        new(FinallyBaseAttackDamagePercent, PercentOnly, "Basic attack", "普通攻击伤害"),
        new(AddEnergyOfLifePercent, PercentOnly, "Extra life energy", "额外生命能量"),
        new(EvadeProb, ProbabilityOnly, "Dodging", "闪避", 10000), // the measure of dodging skills: their value is a share of it
        new(CoinBuffExpPercent, PercentOnly, "Tailwind experience", "顺风经验"),
    ];

    public static void Write(ContentBook book) => book.Add(All.Select(stat =>
    {
        var kind = stat.Proc switch { ProbabilityOnly => AbilityRefType.Probability, PercentOnly => AbilityRefType.Percent, _ => AbilityRefType.Number };
        return new Ability(Cells.None)
        {
            Index = (int)stat.Type, AbilityType = stat.Type, AbilityProcType = stat.Proc,
            BaseAbilityForPlayer = stat.Player, AbilityRefTypeForPlayer = kind, BaseAbilityForEnemy = stat.Fish, AbilityRefTypeForEnemy = kind,
            LimitAbilityValue = stat.Limit, NameIndex = book.Text($"NAME_ABILITY_{(int)stat.Type:0000}", stat.English, stat.Chinese),
            IconIndex = AbilityIcons.All[(int)stat.Type - 1].Name, ColorCode = "FFC300", IsIncreasedAbility = true,
        };
    }));
}
