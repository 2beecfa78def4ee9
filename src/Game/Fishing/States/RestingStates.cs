namespace Quellor.Game.Fishing.States;

/// <summary>The ship has left; the mode is about to be replaced.</summary>
public sealed class ChangeMapCompleteState() : FishingStateBase(FishingFsmState.ChangeMapComplete);

/// <summary>Nothing happens until somebody asks for another phase.</summary>
public sealed class IdleState() : FishingStateBase(FishingFsmState.Idle);
