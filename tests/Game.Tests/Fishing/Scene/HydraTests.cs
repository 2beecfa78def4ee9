/*
 * Checks when a skill of the hydra strikes: with the blow in its animation, or soon after that
 * animation is cut short. The constructor builds a small stage by hand, creates the hydra and
 * gives it a fight with one skill and an opponent. Use waits until the skill is ready and fires
 * it, the loop plays the animation, and the strikes are counted from the AttackMessages that
 * arrive.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Tests.Fishing.Scene;

public sealed class HydraTests : IDisposable
{
    const int Quarrel = 8041;
    /// <summary>From the use to the blow, and from there to the first strike.</summary>
    const double Blow = 1.2, Interval = 0.3;

    readonly GameLoop _loop = new();
    readonly FightingFishData _fight;
    readonly GameMonsterController _hydra;
    readonly IDisposable _counting;
    int _strikes;

    public HydraTests()
    {
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        var container = new Container();
        var stage = new FishingStage();
        // The stage and the shared data are bound before Inject, because injection can only hand
        // out what the container already knows.
        stage.BindTo(container);
        var shareData = new FishingShareData();
        container.BindInstance(shareData).BindInstance(new FishSetting());
        container.Inject(stage);
        _loop.Stage.Add(stage);
        var row = Fish.Manager.First(fish => fish.ResourcesIndex == "Island Hydra");
        var made = stage.Environment.CreateGameFishController(new FishData(row));
        // Creation must finish without a frame, as the result is taken on the next line.
        Assert.True(made.IsCompletedSuccessfully);
        _hydra = Assert.IsType<GameHydraController>(made.GetAwaiter().GetResult());
        _fight = new FightingFishData(1000, new AbilityManager(AbilityOwner.Enemy), FishType.UniqueBoss);
        _fight.Other = new FightingCharacterData(1000, new AbilityManager(AbilityOwner.MainCharacter1));
        _fight.SkillSystem.Initialize([SkillFactory.Create(true, 1, CharacterSkill.Manager.GetItemByGlobalIndex(Quarrel)!)], null);
        shareData.TargetFishFightingData = _fight;
        _hydra.PostCreateFightingEntities();
        _fight.SkillSystem.StartCoolTime(CancellationToken.None);
        // Counts any AttackMessage, whoever sends it. The broker is static, so the subscription
        // has to end in Dispose or it would outlive the test.
        _counting = MessageBrokerHelper.Receive<AttackMessage>().Subscribe(_ => _strikes++);
    }

    public void Dispose()
    {
        _counting.Dispose();
        _fight.Dispose();
        _loop.Dispose();
    }

    [Fact]
    public void A_skill_takes_effect_when_the_heads_strike_and_comes_back()
    {
        Use();
        // 1.2 + 0.3 - 0.1 = 1.4 seconds, just short of the first strike.
        _loop.Run(Blow + Interval - 0.1);
        Assert.Equal(0, _strikes);
        _loop.Run(3);
        Assert.Equal(1, _strikes);
        Use();
        _loop.Run(3);
        Assert.Equal(2, _strikes);
    }

    [Fact]
    public void A_skill_whose_movement_is_cut_short_still_takes_effect()
    {
        Use();
        _loop.Run(0.5);
        // Idle replaces the skill's movement at 0.5 seconds, before the blow at 1.2. The strike is
        // then expected by 0.9 seconds, earlier than the undisturbed 1.5, so it can't come from
        // the animation.
        _hydra.Animator.Play(GameMonsterController.Idle);
        _loop.Run(Interval + 0.1);
        Assert.Equal(1, _strikes);
        // Has its own assertion: a skill that was cut short must become usable again too.
        Use();
    }

    void Use()
    {
        // Waits in steps of one second and fails if the skill is still not usable after 20 of
        // them, so that a lost skill can't hang the test.
        for (var waited = 0; !_fight.SkillSystem.CanUseGlobalSkill(); waited++)
        {
            Assert.True(waited < 20, "The skill never came back.");
            _loop.Run(1);
        }
        _fight.SkillSystem.UseGlobalSkill();
    }
}
