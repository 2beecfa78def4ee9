using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States.MonsterState;

/// <summary>Casts again at once; nobody waits for the fish in the air.</summary>
public sealed class LandingAndCastingState(
    GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : States.LandingAndCastingState(character, camera, environment)
{
    protected override Task PrepareNextFishAsync(Task flight, CancellationToken token)
    {
        ShareData.Initialize(ModeManager.GenerateTargetFish());
        return Task.CompletedTask;
    }
}
