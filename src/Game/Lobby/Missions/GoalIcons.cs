/*
 * Chooses the picture for a goal from its tracking type and, for some types, its identifier, with
 * the general goals icon for whatever has no arm.
 */
using Quellor.Art.Icons;
using Quellor.Game.MasterData;

namespace Quellor.Game.Lobby.Missions;

/// <summary>A picture for each kind of goal.</summary>
static class GoalIcons
{
    /// <summary>
    /// Looked up once and shared by the goals of drawing and of enhancing artifacts.
    /// </summary>
    static readonly Icon Relic = ArtifactIcons.Named("Drowned Crown");

    /// <summary>
    /// The first arm that fits wins, so one with a condition must stand above the plain arm of its
    /// type. A Gacha goal for Artifact gets Relic, while one with an identifier not named here
    /// falls through to the bottle.
    /// </summary>
    public static Icon Of(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.CatchFishCount when goal.CustomIdentifierType == nameof(CustomIdentifierType.Boss) => SystemIcons.Trophy,
        TrackingType.CatchFishCount or TrackingType.TotalCatchFishWeight => MenuIcons.FishBook,
        TrackingType.NormalAbilityUpgrade => StatIcons.Attack,
        TrackingType.EnhanceEquipment or TrackingType.SyntheticEquipment or TrackingType.TranscendenceEquipment or TrackingType.EquipEquipment => MenuIcons.Gear,
        TrackingType.Gacha when goal.CustomIdentifierType == nameof(CustomIdentifierType.Artifact) => Relic,
        TrackingType.Gacha when goal.CustomIdentifierType == nameof(CustomIdentifierType.ConstellationJewelry) => MenuIcons.Stars,
        TrackingType.Gacha => MenuIcons.Bottle,
        TrackingType.UseCharacterSkill or TrackingType.EnhanceCharacterSkill or TrackingType.ProskillUpgrade => MenuIcons.Skills,
        TrackingType.TryEnhanceArtifact => Relic,
        TrackingType.UseBaitBuff => HarbourIcons.PawStamp,
        TrackingType.UseBuff => StatIcons.Speed,
        TrackingType.AccountLevelUp => MenuIcons.Growth,
        TrackingType.PlaySeconds => SystemIcons.Hourglass,
        TrackingType.TryEntryTypeContent => CurrencyIcons.Ticket,
        TrackingType.RefreshLicense => CurrencyIcons.FishMedal,
        _ => MenuIcons.Goals,
    };
}
