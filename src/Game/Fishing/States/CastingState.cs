/*
 * Brings the next fish first and casts second, because CastAsync ends by asking for WaitForHooking
 * and the later phases need the fish in ShareData.
 */
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

public sealed class CastingState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : CastingStateBase(FishingFsmState.Casting, character, camera, environment)
{
    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        await BringFishAsync();
        await CastAsync(token);
    }
}
