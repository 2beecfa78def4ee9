using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

public sealed class CastingState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : CastingStateBase(FishingFsmState.Casting, character, camera, environment)
{
    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        await BringFishAsync();
        var cast = CastEnds(token);
        Character.SetupCasting(true);
        Camera.SetCamera(CameraFlowState.Casting);
        await SignalAsync(cast, token);
        ChangeState(FishingFsmState.WaitForHooking);
    }
}
