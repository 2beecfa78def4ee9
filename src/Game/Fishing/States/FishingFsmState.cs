namespace Quellor.Game.Fishing.States;

/// <summary>The phases of fishing. Null is none.</summary>
public enum FishingFsmState
{
    Null, ShipArrival, Casting, WaitForHooking, Hook, InFighting, WaitForLandingPoint, Landing, LandingAndCasting, Success, Failure,
    ShipDeparture, ChangeStage, ChangeMap, ChangeMapComplete, Idle,
}
