/*
 * Lands a caught fish and casts again within one swing, so that the two phases overlap instead of
 * following each other. The flight into the box and the end of the cast are held as tasks, while
 * the catch is booked one second in. PrepareNextFishAsync decides whether the next fish waits for
 * that flight, and a subclass may override it.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>Between two waves: the fish flies into the box and the lure goes out again in one swing.</summary>
public class LandingAndCastingState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : CastingStateBase(FishingFsmState.LandingAndCasting, character, camera, environment)
{
    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        // Taken before the swing is set up, and awaited only as the last step.
        var cast = CastEnds(token);
        ShareData.GameSea.StopSeaFaceFountain();
        ShareData.TargetFishController!.Stop();
        ShareData.TargetFishController.SetupLanding();
        Character.SetupLandingAndCasting();
        var flight = ShareData.TargetFishController.SetupBeforeSuccessAsync(1, token);
        Camera.SetCamera(CameraFlowState.Landing);
        AudioHelper.PlayAtSea(Fx.EFFECT_FISHING_CASTING_CATCH);
        await Frame.Delay(1, token);

        ShareData.FightResult();
        Character.Finish();
        // The phase that CatchFish returns is not used here: this state goes on to WaitForHooking.
        ModeManager.CatchFish();

        await PrepareNextFishAsync(flight, token);
        Character.SetupCasting(false);
        Camera.SetCamera(CameraFlowState.Casting);
        await SignalAsync(cast, token);
        ChangeState(FishingFsmState.WaitForHooking);
    }

    /// <param name="flight">Of the fish before it, into the box.</param>
    protected virtual async Task PrepareNextFishAsync(Task flight, CancellationToken token)
    {
        await SignalAsync(flight, token);
        await BringFishAsync();
    }
}
