/*
 * Checks how AbilityManager turns values from several sources into one total, and how it picks the
 * multiplied critical blow. The constructor puts five rows into the shared table Ability.Manager,
 * which give the kinds and limits the tests rely on. Values are then set through the static and
 * dynamic methods and read back through the indexer. Percentages and probabilities count in
 * ten-thousandths, so 10000 is the whole.
 */
using System.Numerics;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Tests.Player.Abilities;

public sealed class AbilityManagerTests : IDisposable
{
    /// <summary>
    /// A limit of -1 leaves the total alone, while 10000 caps CriticalProb at certainty.
    /// </summary>
    public AbilityManagerTests() => Rows.Fill(Ability.Manager,
        new { AbilityType = AbilityType.AttackDamage, AbilityProcType = AbilityProcType.NumberPercent, LimitAbilityValue = -1 },
        new { AbilityType = AbilityType.CriticalProb, AbilityProcType = AbilityProcType.ProbabilityOnly, LimitAbilityValue = 10000 },
        new { AbilityType = AbilityType.TransCriticalProb, AbilityProcType = AbilityProcType.ProbabilityOnly, LimitAbilityValue = -1 },
        new { AbilityType = AbilityType.TransCriticalX2Prob, AbilityProcType = AbilityProcType.ProbabilityOnly, LimitAbilityValue = -1 },
        new { AbilityType = AbilityType.TransCriticalX3Prob, AbilityProcType = AbilityProcType.ProbabilityOnly, LimitAbilityValue = -1 });

    /// <summary>
    /// The table is static and outlives the test, so the game's own rows are loaded again.
    /// </summary>
    public void Dispose() => TsvTableData.Load();

    [Theory]
    [InlineData(150, 2500, 187)]
    [InlineData(150, -2000, 120)]
    [InlineData(7, 1, 7)]
    [InlineData(0, 5000, 0)]
    public void Percentages_raise_the_flat_part(int number, int percent, int total)
    {
        // 150 with 2500 is 150 * 1.25 = 187.5, and the part after the point is cut off; -2000
        // takes a fifth away and leaves 120.
        var abilities = new AbilityManager(AbilityOwner.MainCharacter1);
        abilities.SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.MainCharacterBase, number, AbilityRefType.Number);
        abilities.SetDynamicAbilityValue(AbilityType.AttackDamage, AbilityAllocator.MainCharacterCoinBuff, percent, AbilityRefType.Percent);

        Assert.Equal(total, abilities[AbilityType.AttackDamage]);
    }

    [Fact]
    public void Sources_are_set_added_and_removed_by_themselves_and_limits_hold()
    {
        var abilities = new AbilityManager(AbilityOwner.MainCharacter1);
        abilities.SetStaticAbilityValue(AbilityType.CriticalProb, AbilityAllocator.MainCharacterBase, 9000, AbilityRefType.Probability);
        // Setting the same source again replaces its 9000, whereas the two additions below sum to
        // 12000.
        abilities.SetStaticAbilityValue(AbilityType.CriticalProb, AbilityAllocator.MainCharacterBase, 500, AbilityRefType.Probability);
        abilities.AddStaticAbilityValue(AbilityType.CriticalProb, AbilityAllocator.BerserkerState, 6000, AbilityRefType.Percent);
        abilities.AddStaticAbilityValue(AbilityType.CriticalProb, AbilityAllocator.BerserkerState, 6000, AbilityRefType.Percent);
        abilities.SetDynamicAbilityValue(AbilityType.CriticalProb, AbilityAllocator.BerserkerState, 7, AbilityRefType.Percent);

        // 500 + 12000 + 7 is 12507, which the limit holds at 10000.
        Assert.Equal(10000, abilities[AbilityType.CriticalProb]);
        // Static and dynamic values of one source are kept apart: this takes the 12000 and leaves
        // 500 + 7.
        abilities.RemoveStaticAbilityValues(AbilityAllocator.BerserkerState);
        Assert.Equal(507, abilities[AbilityType.CriticalProb]);
        abilities.RemoveDynamicAbilityValue(AbilityType.CriticalProb, AbilityAllocator.BerserkerState, false);
        Assert.Equal(500, abilities[AbilityType.CriticalProb]);
        Assert.Equal(BigInteger.Zero, abilities[AbilityType.None]);
    }

    [Theory]
    [InlineData(9999, 10000, 0, EffectValueType.TransCriticalDamage, 1)]
    [InlineData(10000, 0, 0, EffectValueType.TransCriticalDamage, 1)]
    [InlineData(10000, 10000, 0, EffectValueType.TransCriticalX2Damage, 2)]
    [InlineData(5000, 10000, 10000, EffectValueType.TransCriticalX3Damage, 3)]
    [InlineData(10000, 10000, 10000, EffectValueType.TransCriticalX3Damage, 3)]
    public void A_multiplied_blow_needs_the_one_below_it_to_be_certain(int trans, int twofold, int threefold, EffectValueType type, double factor)
    {
        // A step counts once the one right below it reaches 10000, so at 9999 the certain twofold
        // blow is still passed over. The threefold one looks at the twofold alone and wins even
        // where the first chance is 5000.
        var abilities = new AbilityManager(AbilityOwner.MainCharacter1);
        abilities.SetStaticAbilityValue(AbilityType.TransCriticalProb, AbilityAllocator.MainCharacterBase, trans, AbilityRefType.Probability);
        abilities.SetStaticAbilityValue(AbilityType.TransCriticalX2Prob, AbilityAllocator.MainCharacterBase, twofold, AbilityRefType.Probability);
        abilities.SetStaticAbilityValue(AbilityType.TransCriticalX3Prob, AbilityAllocator.MainCharacterBase, threefold, AbilityRefType.Probability);

        Assert.Equal((type, factor), abilities.GetTransCriticalXnDamageValue());
    }
}
