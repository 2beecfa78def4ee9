/*
 * Opens a trip: OnEnter lifts the fade, creates the character and sets camera and pose, then
 * OnExecuteAsync plays the arrival and hands over to Casting when it ends.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The ship sails in. Every trip begins here.</summary>
public sealed class ShipArrivalState(
    GameFollowCameraController camera, GameCharacterController character, GameShipController ship, GameTransitionController transition)
    : FishingStateBase(FishingFsmState.ShipArrival)
{
    protected override void OnEnter()
    {
        // First of all: whatever fails later, the screen is open.
        transition.DoFadeOutAsync().Forget();
        ModeManager.CreateCharacter();
        camera.SetCamera(CameraFlowState.Arrival);
        character.SetupShipArrival();
    }

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        AudioHelper.PlayAtSea(Fx.EFFECT_SHIP_MOVE_ARRIVAL);
        character.ChangeCharacterFacial(CharacterFacialMajorType.Basic);
        // PlayAnimation starts the ship and returns the seconds to wait, so its result sets the
        // length of this phase.
        await Frame.Delay(ship.PlayAnimation(ShipAnimatorState.Arrival), token);
        ChangeState(FishingFsmState.Casting);
    }
}
