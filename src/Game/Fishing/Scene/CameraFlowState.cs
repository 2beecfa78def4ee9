namespace Quellor.Game.Fishing.Scene;

/// <summary>One shot for each phase of a catch.</summary>
public enum CameraFlowState
{
    Arrival, Idle, Departure, Casting, WaitForHooking, Hooking, Fighting, Landing, Failure,
}
