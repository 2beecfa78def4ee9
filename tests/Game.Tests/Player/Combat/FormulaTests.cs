/*
 * Checks the growth formulas for levels, stages, fish and attack speed, the first three against
 * small tables filled in by the constructor. Weights multiply up level by level or stage by stage,
 * and past the last row its weight goes on being used. Dispose loads the game's own tables again,
 * because the filled ones are static.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Tests.Player.Combat;

public sealed class FormulaTests : IDisposable
{
    public FormulaTests()
    {
        Rows.Fill(AccountExpWeight.Manager, new { MinLevel = 1, MaxLevel = 10, Weight = 1.1 }, new { MinLevel = 11, MaxLevel = 20, Weight = 2 });
        Rows.Fill(StageRewardWeight.Manager, new { MinLevel = 1, MaxLevel = 2, GoldWeight = 1, ExpWeight = 1 }, new { MinLevel = 3, MaxLevel = 4, GoldWeight = 2, ExpWeight = 3 });
        Rows.Fill(Stage.Manager,
            new { StageMin = 1, StageMax = 1, CommonHpWeight = 1, BossCommonHpWeight = 4, BossUniqueAtkWeight = 5 },
            new { StageMin = 2, StageMax = 3, CommonHpWeight = 2, BossCommonHpWeight = 2, BossUniqueAtkWeight = 1 });
    }

    public void Dispose() => TsvTableData.Load();

    /// <summary>
    /// Starting from 100, level 2 costs 100 * 1.1 * 1.1 = 121, and level 11 costs 100 * 1.1^10 * 2
    /// = 518.7485.
    /// </summary>
    [Theory]
    [InlineData(1, 110)]
    [InlineData(2, 121)]
    [InlineData(11, 518.7485)]
    [InlineData(21, 531198.4)] // beyond the table its last weight goes on
    public void Levels_cost_more_and_more(int level, double exp) => Assert.Equal(exp, FormulaHelper.GetAccountRequireExp(level), exp / 10000);

    /// <summary>
    /// Gold at stage 4 is 100 * 1 * 1 * 2 * 2 = 400; the same steps with a weight of 3 give 900
    /// experience.
    /// </summary>
    [Theory]
    [InlineData(1, 100, 100)]
    [InlineData(3, 200, 300)]
    [InlineData(4, 400, 900)]
    [InlineData(6, 1600, 8100)] // without a jump at the table's end
    public void Stages_pay_more_and_more(int stage, double gold, double exp) =>
        Assert.Equal((gold, exp), (FormulaHelper.GetStageGoldReward(stage), FormulaHelper.GetStageExpReward(stage)));

    /// <summary>
    /// A boss multiplies up its own column, 4 * 2 * 2 = 16 at stage 3, and CriticalProb doesn't
    /// grow at all.
    /// </summary>
    [Theory]
    [InlineData(1, AbilityType.Health, FishType.Common, 1)]
    [InlineData(1, AbilityType.Health, FishType.CommonBoss, 4)]
    [InlineData(3, AbilityType.Health, FishType.CommonBoss, 16)]
    [InlineData(5, AbilityType.Health, FishType.Common, 16)]
    [InlineData(9, AbilityType.AttackDamage, FishType.UniqueBoss, 5)]
    [InlineData(9, AbilityType.CriticalProb, FishType.UniqueBoss, 1)]
    public void Fish_grow_with_the_stages(int stage, AbilityType ability, FishType fish, double factor) =>
        Assert.Equal(factor, FormulaHelper.GetCurrentStageFishAbilityBound(stage, ability, fish));

    /// <summary>
    /// 10000 is one attack a second; 1000000 would give 0.01 seconds and is held at two frames of a
    /// sixtieth.
    /// </summary>
    [Theory]
    [InlineData(10000, 1)]
    [InlineData(40000, 0.25)]
    [InlineData(1000000, 1 / 30.0)]
    public void Attacks_never_come_faster_than_every_other_frame(int speed, double seconds) =>
        Assert.Equal(seconds, FormulaHelper.GetAttackSpeedToSeconds(speed), 6);
}
