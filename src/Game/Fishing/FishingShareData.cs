using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing;

/// <summary>Why a fight ended.</summary>
public enum EndGameReason
{
    None, FishCatch, FishRelease, TimeOver,
}

/// <summary>What states, modes, fight and actors share during a catch.</summary>
public sealed class FishingShareData
{
    public IngameFishData? IngameFishData { get; private set; }
    public FightingFishData? TargetFishFightingData { get; set; }
    public FightingCharacterData? CharacterData { get; set; }
    public EndGameReason EndGameReason { get; set; }

    /// <summary>None while no fish is on screen to be caught.</summary>
    public GameFishController? TargetFishController { get; set; }

    /// <summary>The catch is on its way into the box. What there is to say of it waits until it lies there.</summary>
    public bool IsFishFlying => EndGameReason == EndGameReason.FishCatch && TargetFishController is { IsAlive: true } and not GameMonsterController;

    /// <summary>The next fish isn't on its way to the lure yet: a lesson comes first.</summary>
    public bool IsFishHeldBack { get; set; }

    /// <summary>Without a map there is still water to fish in.</summary>
    public GameSeaContainer GameSea { get; set; } = new();

    /// <summary>The sea is an event's: it has no number, and its clock waits for no popup.</summary>
    public bool IsAtEvent { get; set; }

    /// <summary>Where the next fade lies.</summary>
    public GameTransitionType GameTransitionType { get; set; } = GameTransitionType.ForwardToUI;

    public void Initialize(IngameFishData fishData)
    {
        IngameFishData = fishData;
        EndGameReason = EndGameReason.None;
    }

    /// <summary>Everything about the fight is over, the angler's part too.</summary>
    public void Finish()
    {
        FightResult();
        CharacterData?.Dispose();
    }

    public void FightResult()
    {
        GameSea.StopSeaFaceFountain();
        TargetFishFightingData?.Dispose();
    }

    public void EndFighting()
    {
        if (CharacterData is { } character) character.Other = null;
    }
}
