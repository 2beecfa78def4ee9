using System.Globalization;
using Quellor.Engine.Templates;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Some goals lead to a screen that isn't part of the game yet. Nobody's quest may end there: such a goal counts as reached.</summary>
static class MissingScreens
{
    public static bool Block(Achievement goal) =>
        ContentOf(goal) is { } type
        && Content.Manager.GetItemByContentType(type) is { } content
        && Resources.Find($"View/{type}{content.ContentPageType}") is null;

    static ContentType? ContentOf(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.OpenUi when int.TryParse(goal.CustomIdentifierType, CultureInfo.InvariantCulture, out var type) => (ContentType)type,
        // Both cost medals, and those are handed out in the fish book.
        TrackingType.NewLicense or TrackingType.RefreshLicense => ContentType.FishCollection,
        TrackingType.DisplayOnAquarium or TrackingType.ObtainAquariumReward => ContentType.Aquarium,
        TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent => goal.CustomIdentifierType switch
        {
            nameof(CustomIdentifierType.GoldenSeaArea) => ContentType.SecretSeaGoldenFishery,
            nameof(CustomIdentifierType.WorldFishingContest) => ContentType.SecretSeaFishingContest,
            nameof(CustomIdentifierType.ConquerorOfSea) => ContentType.SecretSeaConquerorOfSea,
            _ => null,
        },
        _ => null,
    };
}
