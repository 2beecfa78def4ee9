/*
 * Checks how the states of a fighter change blows and hold back its skills, how skills end with
 * their fighter, and how health is bounded. All but the health test work on one fish fighter built
 * without a stage, while the loop runs down states and cooldowns. A blow goes through the
 * StateManager in two steps: UnderAttack decides whether it counts, ApplyDamage returns what is
 * left of it.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Tests.Fishing;

public sealed class UnitStateTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly FightingFishData _fish;

    public UnitStateTests()
    {
        // The tables are static and shared between tests, so they are loaded once.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        _fish = new FightingFishData(10_000, new AbilityManager(AbilityOwner.Enemy), FishType.Common);
    }

    public void Dispose() => _loop.Dispose();

    /// <summary>What is left of a blow of 1000; nothing when it was turned away with a word.</summary>
    [Theory]
    [InlineData(UnitStateType.Invulnerable, SkillType.BasicAttack, SkillAttribute.None, 0, null)]
    [InlineData(UnitStateType.Invulnerable, SkillType.Normal, SkillAttribute.InvulnerableBreaker10, 0, 100)]
    [InlineData(UnitStateType.Invulnerable, SkillType.Heal, SkillAttribute.None, 0, 1000)]
    [InlineData(UnitStateType.Immortality, SkillType.BasicAttack, SkillAttribute.None, 0, 0)]
    [InlineData(UnitStateType.BlindFolded, SkillType.Normal, SkillAttribute.None, 0, null)]
    [InlineData(UnitStateType.BlindFolded, SkillType.BasicAttack, SkillAttribute.None, 0, 1000)]
    [InlineData(UnitStateType.Evade, SkillType.BasicAttack, SkillAttribute.None, 10000, null)]
    [InlineData(UnitStateType.Evade, SkillType.Normal, SkillAttribute.None, 10000, 1000)]
    public void States_change_what_a_blow_does(UnitStateType state, SkillType skill, SkillAttribute attribute, double chance, int? left)
    {
        // A null in the rows above stands for a blow that is ignored and announced by exactly one
        // message. A 0 is different: under Immortality the blow counts and no word appears, but no
        // damage is left.
        var words = 0;
        using var counting = MessageBrokerHelper.Receive<FightingResultMessage>().Subscribe(_ => words++);
        // The state lasts 5 seconds and the loop doesn't run here, so it can't expire. A chance of
        // 10000 makes evading certain, which keeps the test free of luck.
        _fish.StateManager.Add(state, 5, chance);
        var context = new AttackContext(_fish, new AttackMessage(UnitType.Player, UnitType.Fish, skill, 1000, attribute, default, default, default));
        _fish.StateManager.UnderAttack(context);

        Assert.Equal(left is null, context.IgnoreDamage);
        Assert.Equal(left is null ? 1 : 0, words);
        // With InvulnerableBreaker10 a tenth gets through: 1000 becomes 100.
        if (left is { } damage) Assert.Equal(damage, _fish.StateManager.ApplyDamage(context.FinalDamage));
    }

    [Fact]
    public void The_same_state_twice_lasts_longer_and_a_stunned_fighter_waits()
    {
        _fish.StateManager.Add(UnitStateType.Stun, 2, 0);
        // The durations add up to 2 + 1 = 3 seconds: still paused at 2.9, free at 3.1.
        _fish.StateManager.Add(UnitStateType.Stun, 1, 0);
        _loop.Run(2.9);
        Assert.True(_fish.SkillSystem.Pause);
        _loop.Run(0.2);
        Assert.False(_fish.SkillSystem.Pause);
    }

    [Fact]
    public void Two_states_that_hold_a_fighter_back_do_so_until_both_are_over()
    {
        _fish.StateManager.Add(UnitStateType.Stun, 1, 0);
        _fish.StateManager.Add(UnitStateType.ElectricShock, 3, 0);
        _loop.Run(2);
        // The stun ended after 1 second, but its end must not release the pause that the shock
        // holds until second 3.
        Assert.True(_fish.SkillSystem.Pause);
        _loop.Run(1.2);
        Assert.False(_fish.SkillSystem.Pause);
    }

    /// <summary>Every trip has a new fighter: what the old ones left running would slow the game down more and more.</summary>
    [Fact]
    public void The_skills_of_a_fighter_end_with_it()
    {
        var attack = SkillFactory.Create(true, 1, CharacterSkill.Manager.GetItemByTypeWithUser(SkillType.BasicAttack, UnitType.Player));
        _fish.Abilities.SetStaticAbilityValue(AbilityType.AttackSpeed, AbilityAllocator.EnemyBase, 2000, AbilityRefType.Number);
        _fish.SkillSystem.Initialize([attack], null);
        _fish.SkillSystem.StartCoolTime(CancellationToken.None);
        _loop.Run(1);
        var left = attack.Cooldown.Left;
        _fish.Dispose();
        _loop.Run(1);

        // The cooldown must still have been running when the fighter was disposed, or the equality
        // below would prove nothing.
        Assert.InRange(left, 1, 10);
        // A further second has passed, and an exact match shows that nothing counted on after
        // Dispose.
        Assert.Equal(left, attack.Cooldown.Left);
    }

    [Fact]
    public void Health_stays_within_its_bounds_only_when_healing()
    {
        var health = new HealthSet(100);
        health.DecreaseNowHealth(120);
        // Damage may take health below zero, 100 - 120 = -20, but the ratio stops at 0.
        Assert.Equal((-20, true, 0f), (health.NowHealth, health.IsDead, health.Ratio));
        // -20 + 10 would still be negative; healing lifts it to 0. From there 130 more is cut to
        // the maximum of 100.
        health.IncreaseNowHealth(10);
        Assert.Equal(BigInteger.Zero, health.NowHealth);
        health.IncreaseNowHealth(130);
        Assert.Equal(100, health.NowHealth);
    }
}
