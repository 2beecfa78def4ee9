using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The last fish of a stage flies into the box; the angler has time to enjoy it.</summary>
public sealed class LandingState(GameCharacterController character, GameFollowCameraController camera) : FishingStateBase(FishingFsmState.Landing)
{
    /// <summary>Seconds in which a boss rises, before it tumbles into the box.</summary>
    const float Leap = 0.75f;

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        var fish = ShareData.TargetFishController!;
        ShareData.GameSea.StopSeaFaceFountain();
        fish.Stop();
        fish.SetupLanding();
        character.SetupLanding();
        Task flight;
        if (ShareData.IngameFishData is { IsBossFish: true } && fish is not GameMonsterController)
        {
            character.ChangeSpecificCharacterFacial(CharacterFacialMinorType.Smile_01);
            fish.SetupBeforeLanding(Leap, token);
            flight = ModeManager.PlayCatchAnimationAsync(Leap, token);
        }
        else flight = fish.SetupBeforeSuccessAsync(1, token);
        camera.SetCamera(CameraFlowState.Landing);
        await Frame.Delay(1.5, token);
        // Few frames a second make it longer.
        await SignalAsync(flight, token);
        ChangeState(FishingFsmState.Success);
    }
}
