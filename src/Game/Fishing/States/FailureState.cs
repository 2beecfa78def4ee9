/*
 * Plays out a lost fight. The entry records the miss, turns angler and camera to failure and lets
 * the fish flee; after a short delay the wave is reset, help is offered and ShipDeparture asked
 * for.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The fish gets away.</summary>
public sealed class FailureState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment, IFishingScreens screens)
    : FishingStateBase(FishingFsmState.Failure)
{
    protected override void OnEnter()
    {
        ModeManager.MissFish();
        ShareData.FightResult();
        character.Finish();
        character.SetupFailure();
        camera.SetCamera(CameraFlowState.Failure);
        AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_FAIL);
        ShareData.TargetFishController?.SetupRunaway();
    }

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        await Frame.Delay(2, token);
        ModeManager.ResetWave();
        screens.OfferHelpAfterLoss();
        ShareData.GameTransitionType = GameTransitionType.BackwardToUI;
        ChangeState(FishingFsmState.ShipDeparture);
    }

    /// <summary>
    /// Runs also when the phase is cut short, so the fleeing fish doesn't stay behind.
    /// </summary>
    protected override void OnExit() => environment.DespawnFish();
}
