/*
 * Runs the fight until ShareData names a reason for its end, then picks the next phase: Failure
 * for all but FishCatch, else a landing, with a new cast if another wave can follow.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

public sealed class InFightingState(GameCharacterController character, GameFollowCameraController camera)
    : FishingStateBase(FishingFsmState.InFighting)
{
    protected override void OnEnter()
    {
        ModeManager.BeginFighting();
        camera.SetCamera(CameraFlowState.Fighting);
        character.SetupFighting();
    }

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        // Angler and fish both run beside the wait below, on the phase's token.
        character.PlayFightingAnimationAsync(token).Forget();
        ShareData.TargetFishController!.FightingMoveAsync(character.LurePoint.WorldPosition, token).Forget();
        await Frame.Until(() => ShareData.EndGameReason != EndGameReason.None, token);
        if (ShareData.EndGameReason != EndGameReason.FishCatch)
        {
            ChangeState(FishingFsmState.Failure);
            return;
        }
        ModeManager.CatchRewards();
        ChangeState(ModeManager.CanNextWave() ? FishingFsmState.LandingAndCasting : FishingFsmState.Landing);
    }

    /// <summary>
    /// Runs however the phase is left, so the fight is also closed when the machine stops halfway.
    /// </summary>
    protected override void OnExit()
    {
        ModeManager.EndFighting();
        ShareData.EndFighting();
    }
}
