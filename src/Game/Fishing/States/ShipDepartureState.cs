/*
 * Ends a trip: the ship sails off, the screen fades, and OnDeparted moves the progress on. A
 * subclass can pass another state name and override OnDeparted to end differently after the same
 * departure.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The ship sails off behind a fade. The trip that follows is set up anew.</summary>
public class ShipDepartureState(
    GameShipController ship, GameCharacterController character, GameFollowCameraController camera, GameTransitionController transition,
    IFishingScreens screens, FishingFsmState name = FishingFsmState.ShipDeparture)
    : FishingStateBase(name)
{
    const double FadeSeconds = 2;

    protected GameCharacterController Character => character;

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        AudioHelper.PlayAtSea(Fx.EFFECT_SHIP_MOVE_START);
        camera.SetCamera(CameraFlowState.Departure);
        character.PlayAnimationByType(CharacterAnimatorType.Idle);
        // Nobody waits for a ship that can't be seen.
        if (!transition.IsClosed)
        {
            var seconds = ship.PlayAnimation(ShipAnimatorState.Departure);
            // The animation starts either way; only the wait for it is dropped when a screen
            // covers the sea.
            if (!screens.IsCovered) await Frame.Delay(seconds, token);
            transition.DoFadeInAsync(ShareData.GameTransitionType).Forget();
        }
        // The fade was not awaited, so this gives it time. It also runs when the transition was
        // closed already.
        await Frame.Delay(FadeSeconds, token);
        OnDeparted();
    }

    protected virtual void OnDeparted() => ModeManager.ChangeProgress();
}
