using System.Numerics;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Modes;

/// <summary>
/// All that differs between fishing a map and the events: which fish comes, how strong it is, what it pays and what follows. The
/// fishing states ask; they know no mode.
/// </summary>
public interface IGameModeManager : IDisposable
{
    GameMode Mode { get; }
    FishingFsmState CurrentState { get; }

    /// <summary>Whose scenery is shown.</summary>
    int MapIndex { get; }
    /// <summary>Whose fish pass by in it.</summary>
    int FishAppearanceMapIndex { get; }

    /// <summary>None while nothing is against the clock.</summary>
    GameTimer? Timer { get; }

    /// <summary>Before every trip.</summary>
    void Initialize();

    void CreateCharacter();
    IngameFishData GenerateTargetFish();

    /// <param name="lurePoint">Zero for the usual waters.</param>
    Task<GameFishController> CreateGameFishControllerAsync(IngameFishData fishData, Vector2 lurePoint);
    void CreateFightingEntities();
    void BeginFighting();
    void EndFighting();

    /// <summary>Whether another fish of this stage follows the one that was caught.</summary>
    bool CanNextWave();
    void CatchRewards();

    /// <summary>A great fish that hangs before the ship tumbles into the box.</summary>
    /// <param name="delay">Seconds until it is there.</param>
    Task PlayCatchAnimationAsync(float delay, CancellationToken token);

    /// <summary>Moves on after a catch and says with which phase.</summary>
    FishingFsmState CatchFish();
    void ChangeStage();

    void MissFish();
    void ResetWave();

    /// <summary>Has the next trip set up; it begins by itself.</summary>
    void ChangeProgress();

    /// <summary>The player leaves; nothing of the event may go on.</summary>
    void GameModeFinished();

    void PlayFsm(FishingFsmState startState);
    void StopFsm();
    void ChangeState(FishingFsmState state);
    Task WaitUntilStateExitAsync(FishingFsmState exitState, CancellationToken token);
}
