using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>Sails off for another map or mode. The game manager waits for its end and takes over.</summary>
public sealed class ChangeMapState(
    GameShipController ship, GameCharacterController character, GameFollowCameraController camera, GameTransitionController transition,
    IFishingScreens screens)
    : ShipDepartureState(ship, character, camera, transition, screens, FishingFsmState.ChangeMap)
{
    protected override void OnEnter()
    {
        ShareData.Finish();
        Character.Finish();
        ShareData.TargetFishController?.SetupRunaway();
    }

    protected override void OnDeparted() => ChangeState(FishingFsmState.ChangeMapComplete);
}
