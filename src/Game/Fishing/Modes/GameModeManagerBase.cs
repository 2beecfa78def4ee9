/*
 * Carries a mode through its trips: it makes the angler and the fish, links them for the fight,
 * and owns the FishingFsm that plays the phases. The pieces meet in ShareData, so order matters:
 * CreateCharacter and a fish with its controller must come before CreateFightingEntities, and that
 * before the fight. Derived modes supply the fish, the rewards and the decisions between phases.
 * When a phase fails, RecoverAsync waits and asks GameManager for a new trip through
 * ChangeProgressMessage. Dispose ends the mode and whatever waits on Life.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Fishing.Modes;

/// <summary>What all modes share: the angler's side of the fight, the fish on its way into the sea, and the machine of the phases.</summary>
public abstract partial class GameModeManagerBase : IGameModeManager
{
    /// <summary>Seconds until fishing starts over after a phase has failed again.</summary>
    const double LongestRecovery = 30;

    [Inject] protected readonly FishGenerator FishGenerator = null!;
    [Inject] protected readonly ICharacterAbilityManager CharacterAbilityManager = null!;
    [Inject] protected readonly FishingShareData ShareData = null!;
    [Inject] protected readonly ICurrencyManageable CurrencyManager = null!;
    [Inject] protected readonly FightingLogic FightingLogic = null!;
    [Inject] protected readonly GameEnvironmentViewController GameEnvironmentViewController = null!;
    [Inject] protected readonly GameFishContainer GameFishContainer = null!;
    [Inject] protected readonly GameCharacterController GameCharacter = null!;
    [Inject] readonly GameShipController _gameShip = null!;
    [Inject] readonly AsyncMessageBroker _asyncMessageBroker = null!;
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
    [Inject] readonly ITrackingManageable _trackingManageable = null!;
    [Inject] readonly Container _container = null!;

    /// <summary>
    /// Cancelled in Dispose but not by StopFsm, so a wait on Life goes on while the machine stands
    /// still.
    /// </summary>
    readonly CancellationTokenSource _cts = new();
    FishingFsm? _fsm;
    /// <summary>
    /// Failed phases since the last ForgetFailures; sets the length of the next pause in
    /// RecoverAsync.
    /// </summary>
    int _failures;

    public abstract GameMode Mode { get; }
    public abstract int MapIndex { get; }
    public abstract int FishAppearanceMapIndex { get; }
    public abstract GameTimer? Timer { get; }

    /// <summary>
    /// Reads the field and not Fsm, so that asking for the state doesn't make a machine. Until
    /// there is one, the answer is Null.
    /// </summary>
    public FishingFsmState CurrentState => _fsm?.CurrentState.CurrentValue ?? FishingFsmState.Null;

    protected CancellationToken Life => _cts.Token;

    // Made late: the phases know this mode.
    FishingFsm Fsm
    {
        get
        {
            if (_fsm is not null) return _fsm;
            // Resolved once for each mode, so RecoverAsync is attached a single time and one
            // failure starts one recovery.
            _fsm = _container.Resolve<FishingFsm>();
            _fsm.Failed += state => RecoverAsync(state).Forget();
            return _fsm;
        }
    }

    public virtual void Initialize() => FightingLogic.SubscribeAll();

    public void CreateCharacter()
    {
        // ShareData still holds the angler of the trip before, who is disposed here before the new
        // one takes the place.
        ShareData.CharacterData?.Dispose();
        var abilities = CharacterAbilityManager.GetAbilities();
        var character = new FightingCharacterData(FormulaHelper.CalculateHealthValue(abilities), abilities);
        var attack = CharacterSkill.Manager.GetItemByTypeWithUser(SkillType.BasicAttack, UnitType.Player);
        // Enabled active skills come first and the basic attack last, so the angler has an attack
        // even when no skill passes the filter.
        character.SkillSystem.Initialize(
            [
                .. _characterSkillViewModel.characterSkillDatas.Values.Where(skill => skill.CharacterSkillTableData is { Enable: true, IsPassiveSkill: false }),
                SkillFactory.Create(true, 1, attack),
            ],
            _trackingManageable);
        character.SkillSystem.StartCoolTime(Life);
        ShareData.CharacterData = character;
    }

    public abstract IngameFishData GenerateTargetFish();

    public virtual async Task<GameFishController> CreateGameFishControllerAsync(IngameFishData fishData, Vector2 lurePoint)
    {
        var fish = await GameEnvironmentViewController.CreateGameFishController(fishData);
        // The lure point only chooses the kind of spawn point and is not itself the position:
        // Vector2.Zero stands for the first kind, any other value for the second.
        fish.WorldPosition = lurePoint == Vector2.Zero ? GameFishContainer.GetRandomSpawnPoint() : GameFishContainer.GetRandomSpawnPointSecretSea();
        return fish;
    }

    public virtual void CreateFightingEntities()
    {
        // All three are checked before anything is changed, so a call that throws here leaves
        // ShareData as it was.
        if (ShareData is not { IngameFishData: { } catching, CharacterData: { } angler, TargetFishController: { } actor })
            throw new InvalidOperationException("There is no fish on the line.");

        // The mode's own override decides how strong the fish is and of what type. Its type and
        // boss flag are then copied back to the catch, so that both records agree.
        var fish = CreateFishData(catching.FishTableData.Index);
        ShareData.TargetFishFightingData = fish;
        (catching.IsBossFish, catching.FishType) = (fish.IsBossFish, fish.FishType);
        (angler.Other, fish.Other) = (fish, angler);
        actor.TargetHealthGage.Initialize(1, fish.IsBossFish, false);
        actor.TargetHealthGage.SetGage(fish.HealthSet);
    }

    public virtual void BeginFighting() => FightingLogic.BeginFighting();

    public virtual void EndFighting() => FightingLogic.EndFighting();

    public abstract bool CanNextWave();

    public abstract void CatchRewards();

    public async Task PlayCatchAnimationAsync(float delay, CancellationToken token)
    {
        await Frame.Delay(delay, token);
        // Looked up only after the delay, since the fish may be gone by then; in that case nothing
        // is played.
        if (ShareData.TargetFishController is { IsAlive: true } fish) await fish.TumbleAsync(_gameShip.FishPathPositions, token);
    }

    public abstract FishingFsmState CatchFish();

    public virtual void ChangeStage()
    {
        // Without a character there is nobody to heal, and the gage stays as it is.
        if (ShareData.CharacterData is not { } angler) return;
        angler.RecoveryHealth();
        GameCharacter.HealthGage.SetGage(angler.HealthSet);
    }

    /// <summary>
    /// A miss with the angler still alive counts as time over. A dead angler, or none at all, gives
    /// false.
    /// </summary>
    public virtual void MissFish() => MessageBrokerHelper.Publish(CatchFishInfoMessage.Missed with { IsTimeOver = ShareData.CharacterData is { IsDead: false } });

    public virtual void ResetWave()
    {
    }

    public virtual void GameModeFinished()
    {
    }

    /// <summary>
    /// Not awaited: GameManager takes the message in its turn, stops this machine and sets up the
    /// next trip.
    /// </summary>
    public virtual void ChangeProgress() => _asyncMessageBroker.PublishAsync(new ChangeProgressMessage(true)).Forget();

    public void PlayFsm(FishingFsmState startState) => Fsm.Play(startState);

    /// <summary>
    /// Uses the field, so that stopping a mode that has never played doesn't make a machine first.
    /// </summary>
    public void StopFsm() => _fsm?.Stop();

    public void ChangeState(FishingFsmState state) => Fsm.ChangeState(state);

    public Task WaitUntilStateExitAsync(FishingFsmState exitState, CancellationToken token) => Fsm.WaitUntilExitAsync(exitState, token);

    public virtual void Dispose()
    {
        // Life ends first, so a recovery still in its pause is cancelled and can't ask for another
        // trip. The source is not disposed, which keeps Life readable afterwards.
        _cts.Cancel();
        StopFsm();
        FightingLogic.Dispose();
        Timer?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected abstract FightingFishData CreateFishData(int fishIndex);

    /// <summary>A catch proves that fishing works.</summary>
    protected void ForgetFailures() => _failures = 0;

    /// <summary>A phase that fails ends the trip, not the fishing: a new one begins, after longer and longer pauses when it fails again.</summary>
    async Task RecoverAsync(FishingFsmState failed)
    {
        if (failed == FishingFsmState.ChangeMap)
        {
            // The game manager waits for this phase to end and sets up the next map.
            ChangeState(FishingFsmState.ChangeMapComplete);
            return;
        }
        // The pauses are 1, 2, 4, 8 and 16 seconds, then 30: from the sixth failure in a row the
        // shift stays at 5, and 32 is cut to LongestRecovery.
        await Frame.Delay(Math.Min(LongestRecovery, 1 << Math.Min(_failures++, 5)), Life);
        // If the machine has moved to another state during the pause, the fishing goes on already,
        // and a new trip would break into it.
        if (Fsm.CurrentState.CurrentValue == failed) ChangeProgress();
    }
}
