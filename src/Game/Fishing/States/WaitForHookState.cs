/*
 * Leads the target fish to the lure once no lesson holds it back, then moves on to Hook one frame
 * after it arrives.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The fish comes to the lure.</summary>
public sealed class WaitForHookState(GameFollowCameraController camera, GameCharacterController character)
    : FishingStateBase(FishingFsmState.WaitForHooking)
{
    protected override void OnEnter() => camera.SetCamera(CameraFlowState.WaitForHooking);

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        // The condition also writes IsFishHeldBack at each check, so the flag is false by the time
        // the fish sets off.
        await Frame.Until(() => !(ShareData.IsFishHeldBack = TutorialState.PausedFightingForTutorial), token);
        await SignalAsync(ShareData.TargetFishController!.PathMoveToAsync(character.FishTargetPoint.WorldPosition, token), token);
        await Frame.Next(token);
        ChangeState(FishingFsmState.Hook);
    }
}
