using Quellor.Engine.Loop;
using Quellor.Game.App.Tutorial;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States.MonsterState;

/// <summary>The fish appears close to the lure and takes it. A lesson that holds it back also holds the clock.</summary>
public sealed class WaitForHookState(
    GameFollowCameraController camera, GameCharacterController character, GameEnvironmentViewController environment)
    : FishingStateBase(FishingFsmState.WaitForHooking)
{
    protected override void OnEnter() => camera.SetCamera(CameraFlowState.WaitForHooking);

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        if (TutorialState.InTutorial) ModeManager.Timer?.Pause();
        try
        {
            await Frame.Until(() => !TutorialState.PausedFightingForTutorial, token);
        }
        finally
        {
            ModeManager.Timer?.Resume();
        }
        // Gone already, unless its flight into the box was cut short.
        environment.DespawnFish();
        var bite = character.FishTargetPoint.WorldPosition;
        var fish = await ModeManager.CreateGameFishControllerAsync(ShareData.IngameFishData!, bite);
        ShareData.TargetFishController = fish;
        await SignalAsync(fish.PathMoveToAsync(bite, token), token);
        await Frame.Next(token);
        ChangeState(FishingFsmState.Hook);
    }
}
