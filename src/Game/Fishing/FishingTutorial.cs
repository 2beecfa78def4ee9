namespace Quellor.Game.Fishing;

/// <summary>What the tutorial asks of the fishing. At first the player needs no help.</summary>
public static class FishingTutorial
{
    public const int FishIndex = 1;

    /// <summary>A lesson is under way; it may stop the clock of an event.</summary>
    public static bool InTutorial { get; set; }

    /// <summary>Fish keep away from the lure.</summary>
    public static bool PausedFighting { get; set; }

    /// <summary>Until then every cast brings the easy first fish.</summary>
    public static bool HasCaughtFish { get; set; } = true;
}
