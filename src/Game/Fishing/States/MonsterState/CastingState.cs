using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States.MonsterState;

/// <summary>Throws the lure into empty water: what comes to it is chosen, but not there yet.</summary>
public sealed class CastingState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : CastingStateBase(FishingFsmState.Casting, character, camera, environment)
{
    protected override Task OnExecuteAsync(CancellationToken token)
    {
        ShareData.Initialize(ModeManager.GenerateTargetFish());
        return CastAsync(token);
    }
}
