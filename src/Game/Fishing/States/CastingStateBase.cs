using System.Numerics;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>Throws the lure, while the next fish swims in.</summary>
public abstract class CastingStateBase(
    FishingFsmState name, GameCharacterController character, GameFollowCameraController camera, GameEnvironmentViewController environment)
    : FishingStateBase(name)
{
    protected GameCharacterController Character => character;
    protected GameFollowCameraController Camera => camera;

    /// <summary>Begin to listen before the clip plays: a message that nobody hears is gone.</summary>
    protected static Task CastEnds(CancellationToken token) => MessageBrokerHelper.Receive<CastingAwaitMessage>().WaitUntilAsync(token);

    /// <summary>Throws the lure; then it waits for a bite.</summary>
    protected async Task CastAsync(CancellationToken token)
    {
        var cast = CastEnds(token);
        character.SetupCasting(true);
        camera.SetCamera(CameraFlowState.Casting);
        await SignalAsync(cast, token);
        ChangeState(FishingFsmState.WaitForHooking);
    }

    protected async Task BringFishAsync()
    {
        // Gone already, unless its flight into the box was cut short.
        environment.DespawnFish();
        var fishData = ModeManager.GenerateTargetFish();
        ShareData.Initialize(fishData);
        var fish = await ModeManager.CreateGameFishControllerAsync(fishData, Vector2.Zero);
        ShareData.TargetFishController = fish;
        fish.SetFirstMove();
    }
}
