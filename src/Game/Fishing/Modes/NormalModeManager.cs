/*
 * Runs fishing on the normal and hard maps from the position that ProgressViewModel holds. For
 * each fight CreateFightingEntities chooses the health gauge, BeginFighting starts the clock on a
 * boss wave, and EndFighting takes both down. The clock shares _bossInfo with these steps, so the
 * bar has to be chosen before the clock starts. When time runs out it only leaves a reason in
 * ShareData. Afterwards CatchFish or ResetWave moves the position.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Combat;
using R3;

namespace Quellor.Game.Fishing.Modes;

/// <summary>
/// Everyday fishing on the normal and the hard maps: wave after wave, the last fish of each stage a boss against the clock, every
/// stage a little stronger.
/// </summary>
public sealed partial class NormalModeManager : GameModeManagerBase
{
    const double HardEnemyFactor = 1.5;

    [Inject] readonly ProgressViewModel _progress = null!;
    [Inject] readonly Container _diContainer = null!;

    /// <summary>
    /// Set from BeginFighting of a boss wave until EndFighting, otherwise null.
    /// </summary>
    GameTimer? _timer;
    /// <summary>
    /// Chosen anew for each fight, and null on ordinary waves or when the container has no bar. It
    /// stays set after the fight, so Disable can be called on it more than once.
    /// </summary>
    NormalModeBossInfoArea? _bossInfo;

    public override GameMode Mode => GameMode.Normal;
    public override GameTimer? Timer => _timer;
    public override int MapIndex => _progress.CurrentMap.Index;
    public override int FishAppearanceMapIndex => MapIndex;

    /// <summary>
    /// Follows from the map's index. The mode inside CurrentProgressData can't be used for this, as
    /// it is written as Normal on hard maps, too.
    /// </summary>
    bool IsHard => _progress.CurGameMode == GameMode.Hard;

    public override void Initialize()
    {
        base.Initialize();
        MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.All, _progress.CurrentProgressData));
        AudioHelper.Play_Map_Bgm(MapIndex);
    }

    public override IngameFishData GenerateTargetFish()
    {
        // In the tutorial the same set fish comes, whatever the map and wave, until one has been
        // caught.
        if (!TutorialState.InTutorial || TutorialState.HasCaughtFishForTutorial) return FishGenerator.GenerateForNormalMode(MapIndex, _progress.IsBossWave);
        TutorialState.FishCreatedForTutorial = true;
        return FishGenerator.GenerateFishForFighting(TutorialState.FishIndexForTutorial);
    }

    public override void CreateFightingEntities()
    {
        var fish = ShareData.TargetFishController;
        // The status bar holds the boss's gauge; without one the fish shows its own.
        _bossInfo = _progress.IsBossWave ? _diContainer.TryResolve<NormalModeBossInfoArea>() : null;
        fish?.ShowHealthGauge(_bossInfo is null);
        // Without a fish the argument isn't evaluated either, so the bar is not prepared.
        if (_bossInfo is not null) fish?.ReplaceHealthGage(_bossInfo.PrepareNormalModeBossFighting());
        base.CreateFightingEntities();
    }

    public override void BeginFighting()
    {
        if (_progress.IsBossWave) StartBossTimer();
        if (IsUnique(ShareData.IngameFishData)) MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(ToastImageType.UniqueFishAppeared));
        base.BeginFighting();
    }

    public override void EndFighting()
    {
        _timer?.Dispose();
        _timer = null;
        _bossInfo?.Disable();
        base.EndFighting();
    }

    /// <summary>A boss that is left behind while it bites has its bar already, and no fight that could end.</summary>
    public override void GameModeFinished()
    {
        _bossInfo?.Disable();
        base.GameModeFinished();
    }

    public override bool CanNextWave() => _progress.CanNextWave();

    public override FishingFsmState CatchFish()
    {
        // NextWave changes the position, so it has to be read afterwards. A boss beaten on a map's
        // last stage can also answer NextWave: the player is then back at wave 1 of that stage and
        // simply casts again.
        var change = _progress.NextWave();
        var now = _progress.CurrentProgressData;
        if (change == ProgressChangeState.NextStage)
        {
            MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.NextStage, now));
            ConfigHelper.CheckAnalyticsProgress(now.Map, now.Stage);
            return FishingFsmState.ChangeStage;
        }
        if (ConfigHelper.AutoTryAtBossWave || now.Wave < _progress.WaveCount)
            MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.NextWave, now));
        return FishingFsmState.Casting;
    }

    /// <summary>
    /// Goes back one stage, to its first wave. On stage 1 the stage stays 1.
    /// </summary>
    public override void ResetWave() => _progress.ResetWaveFailure();

    protected override FightingFishData CreateFishData(int fishIndex)
    {
        var isBoss = _progress.IsBossWave;
        var stage = _progress.GetCurrentTotalStage;
        var kind = Fish.Manager.GetItemByIndex(fishIndex).FishType;
        // Only a common fish changes its kind on a boss wave; the others keep theirs. The result
        // also picks the stage factor below.
        var fishType = kind == FishType.Common && isBoss ? FishType.CommonBoss : kind;
        var fish = CreateFishData(fishIndex, fishType, (type, value) =>
        {
            // The stage factor comes first, then the adjustment for attack or health, and the hard
            // factor last. A health of 100 with a stage factor of 2 is 200 before GetFishHealth;
            // if that leaves it alone, a hard map makes it 300.
            value *= FormulaHelper.GetCurrentStageFishAbilityBound(stage, type, fishType);
            if (type == AbilityType.AttackDamage) value = GetFishAttackDamage(value, isBoss);
            if (type == AbilityType.Health) value = GetFishHealth(value, isBoss);
            return IsHard ? value * HardEnemyFactor : value;
        });
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose(nameof(NormalModeManager), $"Hp: {fish.Abilities[AbilityType.Health]}, Ad: {fish.Abilities[AbilityType.AttackDamage]}, As: {fish.Abilities[AbilityType.AttackSpeed]}");
        return fish;
    }

    void StartBossTimer()
    {
        // A share of the usual time: with 30 seconds and a share of 0.1 it is 3 seconds, if Tell
        // hands the value back unchanged.
        var bonus = Tell(AbilityType.IncreaseBossFightSeconds, (float)Percent(AbilityType.IncreaseBossFightSeconds) * Constants.NORMAL_MODE_BOSS_WAVE_TIME);
        _timer = new GameTimer();
        // Create takes whole seconds, so the bonus, which may have a fraction, is added
        // separately.
        _timer.Create(Constants.NORMAL_MODE_BOSS_WAVE_TIME, (float)GameLoop.Current.Clock.Delta);
        _timer.AddTime(bonus);
        _timer.Observable.Subscribe(left =>
        {
            // Divided by the time with its bonus, so the gauge begins full: 33 / (3 + 30) = 1.
            if (_bossInfo is not null) (_bossInfo.TimerValue, _bossInfo.SecondsLeft) = (left / (bonus + Constants.NORMAL_MODE_BOSS_WAVE_TIME), left);
            // A boss that died in time is caught, even if its last moments take longer.
            if (left <= 0 && ShareData.TargetFishFightingData is not { IsDead: true }) ShareData.EndGameReason = EndGameReason.FishRelease;
        });
        // Started after the subscription, so that the first value already has its listener.
        _timer.Start(Life);
    }

    /// <summary>
    /// No fish counts as not unique.
    /// </summary>
    static bool IsUnique(IngameFishData? fish) => fish?.FishType is FishType.UniqueNormal or FishType.UniqueBoss;
}
