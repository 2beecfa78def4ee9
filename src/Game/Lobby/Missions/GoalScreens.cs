using System.Globalization;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Which content a goal takes place in. While the game has no screen for it, nobody can reach the goal.</summary>
static class GoalScreens
{
    /// <summary>None for goals that need nothing but the sea and the angler.</summary>
    public static ContentType? ScreenOf(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.DisplayOnAquarium or TrackingType.ObtainAquariumReward => ContentType.Aquarium,
        // Both cost medals, and those are collected in the fish book.
        TrackingType.NewLicense or TrackingType.RefreshLicense => ContentType.FishCollection,
        TrackingType.ClearDailyAchievement => ContentType.Achievement,
        TrackingType.OpenUi when int.TryParse(goal.CustomIdentifierType, CultureInfo.InvariantCulture, out var content) => (ContentType)content,
        TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent => goal.CustomIdentifierType switch
        {
            nameof(CustomIdentifierType.GoldenSeaArea) => ContentType.SecretSeaGoldenFishery,
            nameof(CustomIdentifierType.WorldFishingContest) => ContentType.SecretSeaFishingContest,
            nameof(CustomIdentifierType.ConquerorOfSea) => ContentType.SecretSeaConquerorOfSea,
            _ => ContentType.SecretSea,
        },
        _ => null,
    };
}
