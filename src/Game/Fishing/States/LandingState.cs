using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The last fish of a stage flies into the box; the angler has time to enjoy it.</summary>
public sealed class LandingState(GameCharacterController character, GameFollowCameraController camera) : FishingStateBase(FishingFsmState.Landing)
{
    /// <summary>Seconds in the air. A boss takes what time there is.</summary>
    const float Flight = 1, BossFlight = 1.4f;

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        ShareData.GameSea.StopSeaFaceFountain();
        ShareData.TargetFishController!.Stop();
        ShareData.TargetFishController.SetupLanding();
        character.SetupLanding();
        ShareData.TargetFishController.SetupBeforeSuccessAsync(ShareData.IngameFishData is { IsBossFish: true } ? BossFlight : Flight, token).Forget();
        camera.SetCamera(CameraFlowState.Landing);
        await Frame.Delay(1.5, token);
        ChangeState(FishingFsmState.Success);
    }
}
