using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The last fish of a stage flies into the box; the angler has time to enjoy it.</summary>
public sealed class LandingState(GameCharacterController character, GameFollowCameraController camera) : FishingStateBase(FishingFsmState.Landing)
{
    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        ShareData.GameSea.StopSeaFaceFountain();
        ShareData.TargetFishController!.Stop();
        ShareData.TargetFishController.SetupLanding();
        character.SetupLanding();
        ShareData.TargetFishController.SetupBeforeSuccessAsync(1, token).Forget();
        camera.SetCamera(CameraFlowState.Landing);
        await Frame.Delay(1.5, token);
        ChangeState(FishingFsmState.Success);
    }
}
