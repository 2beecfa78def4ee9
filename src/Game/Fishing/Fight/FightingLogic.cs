/*
 * Messages drive the fight. Two loops for each side use its skills; an attack message then goes
 * through the target's states, changes health and leads to a result message, from which ShowResult
 * moves the gauge, floats the number and sets the reason for the end in the shared data.
 * SubscribeAll has to come before BeginFighting, or blows go unheard. One cancellation source,
 * made by BeginFighting and dropped by EndFighting, ties the loops and the delayed catch to a
 * single fight.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Fishing.Fight;

/// <summary>
/// Runs the fight between the angler and the fish on the line: lets both use their skills, turns each use into a change of health,
/// shows it, and says when and how the fight is over.
/// </summary>
public sealed class FightingLogic(
    FishingShareData shareData,
    SkillEffects skillEffects,
    GameCharacterController gameCharacter,
    GameCameraShakeController cameraShaker,
    FightingEffectValueFloaterController.Pool effectFloater) : IDisposable
{
    /// <summary>Units between the numbers of one burst.</summary>
    const float HeightOffsetInMultiHit = 2;
    /// <summary>Seconds for the last number to be read.</summary>
    const float CatchDelay = 0.4f;

    CompositeDisposable _subscriptions = new();
    /// <summary>
    /// Null between fights, which ShowResult takes as the sign not to start a catch.
    /// </summary>
    CancellationTokenSource? _cts;
    /// <summary>
    /// Numbers stacked so far in the present burst over the fish; the next one floats that many
    /// steps higher.
    /// </summary>
    int _floaterHeightCount;

    public void SubscribeAll()
    {
        // The old subscriptions go first, or a second call would have each blow handled twice.
        _subscriptions.Dispose();
        // Saving power holds skill messages back from SkillEffects altogether, so the fish's flash
        // and the skill's sound stop along with the particles.
        _subscriptions = new CompositeDisposable(
            MessageBrokerHelper.Receive<AttackMessage>().Subscribe(HandleAttackMessage),
            MessageBrokerHelper.Receive<FightingResultMessage>().Subscribe(ShowResult),
            MessageBrokerHelper.Receive<SkillVfxMessage>().Where(_ => !ConfigHelper.OnSavePower).Subscribe(skillEffects.Show),
            MessageBrokerHelper.Receive<UnitStateChangeMessage>().Subscribe(message =>
                Side(message.Target)?.StateManager.Add(message.State, message.Duration, message.SkillValue)));
    }

    public void BeginFighting()
    {
        if (shareData is not { CharacterData: { } angler, TargetFishFightingData: { } fish })
            throw new InvalidOperationException("A fight needs an angler and a fish.");

        // Stops the loops of a fight still running; otherwise each side would strike from two sets
        // of loops at once.
        EndFighting();
        _cts = new CancellationTokenSource();
        _floaterHeightCount = 0;
        // Only the fish's cooldowns are started here, and before its loops first ask whether a
        // skill is ready.
        fish.SkillSystem.StartCoolTime(_cts.Token);
        foreach (var side in (SkillSystem[])[angler.SkillSystem, fish.SkillSystem])
        {
            UseGlobalSkillsAsync(side, _cts.Token).Forget();
            UseSkillsAsync(side, _cts.Token).Forget();
        }
        // The rest of an old skill may have struck it while it bit.
        if (fish.IsDead) CatchAsync(_cts.Token).Forget();
    }

    /// <summary>
    /// Can be called with no fight running, as BeginFighting and Dispose may do.
    /// </summary>
    public void EndFighting()
    {
        _cts?.Cancel();
        _cts?.Dispose();
        _cts = null;
    }

    public void Dispose()
    {
        EndFighting();
        _subscriptions.Dispose();
    }

    /// <summary>
    /// Runs until the token ends it. The delay after each use keeps global skills apart, even when
    /// the next is ready at once.
    /// </summary>
    static async Task UseGlobalSkillsAsync(SkillSystem skills, CancellationToken token)
    {
        Func<bool> isReady = skills.CanUseGlobalSkill;
        while (true)
        {
            await Frame.Until(isReady, token);
            skills.UseGlobalSkill();
            await Frame.Delay(GameDefines.SkillGlobalCoolTime, token);
        }
    }

    /// <summary>
    /// Has no delay of its own: CanUseSkill alone sets the pace.
    /// </summary>
    static async Task UseSkillsAsync(SkillSystem skills, CancellationToken token)
    {
        Func<bool> isReady = skills.CanUseSkill;
        while (true)
        {
            await Frame.Until(isReady, token);
            skills.UseSkill();
        }
    }

    /// <summary>
    /// Whatever isn't the player counts as the fish. Null when that side has no data, and then
    /// attacks and state changes for it are dropped.
    /// </summary>
    FightingDataBase? Side(UnitType unit) => unit == UnitType.Player ? shareData.CharacterData : shareData.TargetFishFightingData;

    void HandleAttackMessage(AttackMessage attack)
    {
        if (Side(attack.Target) is not { } target) return;

        var context = new AttackContext(target, attack);
        // The states may change the damage or cancel it. ChangeAllDamage replaces the context's
        // message, so the message is read from there only afterwards; the attack passed in would
        // still carry the old number.
        target.StateManager.UnderAttack(context);
        var message = context.Message;
        if (context.IgnoreDamage)
        {
            // A cancelled blow still shows its effects, but changes no health, publishes no
            // result, shakes nothing and drains nothing.
            MessageBrokerHelper.Publish(message.DefaultSkillVfx);
            MessageBrokerHelper.Publish(message.PersistSkillVfx);
            return;
        }

        var isBasicAttack = message.SkillType == SkillType.BasicAttack;
        if (isBasicAttack) _floaterHeightCount = 0;
        if (message.IsAttack() || message.SkillType == SkillType.Heal)
        {
            // Health goes by the final damage and the number shown by the message's damage. They
            // are tested apart, so a blow with no final damage can still float a number.
            if (context.FinalDamage > 0) ChangeHealth(context);
            if (message.OriginalDamage > 0)
                MessageBrokerHelper.Publish(new FightingResultMessage(
                    target.UnitType, message.Effect, target.HealthSet, message.OriginalDamage, context.FinalDamage));
        }
        if (!isBasicAttack && target.UnitType == UnitType.Fish) cameraShaker.Shake();
        MessageBrokerHelper.Publish(message.PersistSkillVfx);
        MessageBrokerHelper.Publish(message.DefaultSkillVfx);
        // The striker is found as the target's opponent, and gets health back only after the blow
        // itself has been dealt with.
        if (isBasicAttack && target.Other is { } attacker) DrainHealth(attacker);
    }

    static void ChangeHealth(AttackContext context)
    {
        var target = context.Target;
        // The states have a second say here, on the amount itself. A message that isn't an attack
        // gets this far only as a heal, so the other branch adds health.
        var amount = target.StateManager.ApplyDamage(context.FinalDamage);
        if (context.Message.IsAttack()) target.HealthSet.DecreaseNowHealth(amount);
        else target.HealthSet.IncreaseNowHealth(amount);
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose(nameof(FightingLogic), $"UnderAttack {target.UnitType} Result: Dead: {target.IsDead}, NowHP: {target.HealthSet.NowHealth}, TotalHP: {target.HealthSet.MaxHealth}");
    }

    /// <summary>A basic attack can give health back to whoever strikes it.</summary>
    static void DrainHealth(FightingDataBase attacker)
    {
        if (!FormulaHelper.TryApplyDeepBreath(attacker.Abilities, out var amount)) return;

        var health = attacker.HealthSet;
        health.IncreaseNowHealth(amount);
        if (Log.Level <= LogLevel.Debug)
            Log.Debug(nameof(FightingLogic), $"심호흡 성공, 体力 {attacker.UnitType} Result: Dead: {attacker.IsDead}, NowHP: {health.NowHealth}, TotalHP: {health.MaxHealth}");
        var floater = new FightingEffectData(amount.ToShortString(), EffectValueType.DeepBreath, false);
        MessageBrokerHelper.Publish(new FightingResultMessage(attacker.UnitType, floater, health, amount, amount));
    }

    /// <summary>Decides first and shows then: a picture that fails must not keep the fight from ending.</summary>
    void ShowResult(FightingResultMessage result)
    {
        if (result.Target == UnitType.Player)
        {
            // The fish gets away only if it is still alive: when both are dead, the angler's death
            // doesn't set a reason, and the catch can stand.
            if (result.HealthSet.IsDead && shareData.TargetFishFightingData is { IsDead: false }) shareData.EndGameReason = EndGameReason.FishRelease;
            gameCharacter.HealthGage.SetGage(result.HealthSet);
            Float(gameCharacter.FloaterPoint, result.FloatingData, 0);
            return;
        }

        // More hits on a dead fish start more catches, which all write the same reason. A fish
        // that dies with no fight running is picked up by the check at the end of BeginFighting.
        if (result.HealthSet.IsDead && _cts is { } fight) CatchAsync(fight.Token).Forget();
        if (shareData.TargetFishController is not { } fish) return;
        fish.TargetHealthGage.SetGage(result.HealthSet);
        if (!result.FloatingData.IsStack) _floaterHeightCount = 0;
        // The third stacked number of a burst finds a count of 2 and floats 2 * 2 = 4 units above
        // the point.
        Float(fish.FloaterPoint, result.FloatingData, HeightOffsetInMultiHit * _floaterHeightCount);
        if (result.FloatingData.IsStack) _floaterHeightCount++;
    }

    void Float(Engine.Objects.SceneObject point, FightingEffectData text, float height)
    {
        // Also with the numbers switched off: a blow is heard, and seen in the fish.
        if (!ConfigHelper.OnSavePower) effectFloater.Spawn(point.WorldPosition with { Y = point.WorldPosition.Y + height }, text);
    }

    async Task CatchAsync(CancellationToken fight)
    {
        // Waits on the fight's own token, so that ending the fight in the meantime can call the
        // catch off.
        await Frame.Delay(CatchDelay, fight);
        shareData.EndGameReason = EndGameReason.FishCatch;
    }
}
