/*
 * Turns a goal into a hint text, or into a way to the screen where it can be reached. DoorOf picks
 * the content from the tracking type, TabOf the tab inside its panel, and UpgradeOf the ability to
 * point at. GoAsync puts these together: it opens the map for a goal of reaching one, shows the
 * hint as a message when there is no door or no view for it, and otherwise opens the content at
 * the right tab.
 */
using System.Globalization;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Lobby.Missions;

/// <summary>Tells where a goal can be reached, and leads there.</summary>
static class GoalHints
{
    /// <summary>
    /// The arms are tried from the top. Four types have a text of their own, then comes a goal
    /// whose door has a row in the content table and is named after it, and the fishing text takes
    /// the rest.
    /// </summary>
    public static string Of(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.UseBaitBuff => LocalizeHelper.FromDescription("DESC_GOAL_CAT"),
        TrackingType.UseBuff => LocalizeHelper.FromDescription("DESC_GOAL_BOOSTS"),
        TrackingType.UseCharacterSkill => LocalizeHelper.FromDescription("DESC_GOAL_SKILLS"),
        TrackingType.ReachMap => LocalizeHelper.FromDescription("DESC_GOAL_SEA"),
        _ when DoorOf(goal) is { } door && Content.Manager.GetItemByContentType(door) is { } content =>
            LocalizeHelper.FromDescription("DESC_GOAL_DOOR", LocalizeHelper.FromName(content.NameIndex)),
        _ => LocalizeHelper.FromDescription("DESC_GOAL_FISHING"),
    };

    /// <summary>Goals that are reached on deck need no way, only a word.</summary>
    public static async Task GoAsync(Achievement goal, ViewContentManager contents)
    {
        // Has to come before the test for a door: DoorOf has none for this type, so the goal would
        // end in a message instead of the map.
        if (goal.TrackingType == TrackingType.ReachMap)
        {
            NavigationHelper.PushPopup(Popup.MapInfoPopup);
            return;
        }
        // A door alone isn't enough. Content without a view can't be opened, so such a goal gets
        // the hint too.
        if (DoorOf(goal) is not { } door || !contents.HasView(door))
        {
            NavigationHelper.PushToastMessage(Of(goal).Replace("*", "", StringComparison.Ordinal));
            return;
        }
        // Tab and door are chosen apart but must fit together: ProskillUpgrade opens Character at
        // tab 2, TryEnhanceArtifact opens Equipment at tab 1. Types that TabOf doesn't name get
        // tab 0.
        var tab = TabOf(goal);
        var parameters = NavigationHelper.SpawnParam(TabViewController.TabIndexParamKey, tab);
        // The tab is handed over twice: as a parameter for a view that is being opened, and
        // through the callback for when that same view is open already.
        await contents.TryOpenContent(door, parameters, onSameViewOpenedAction: view => view?.GetInChildren<TabViewController>()?.ChangeTabView(tab));
        // Comes after the await, because the sheet can be found only once its panel is there. If
        // the popup or the sheet is missing, the pointing is skipped without an error.
        if (UpgradeOf(goal) is { } upgrade) contents.SidePopupState.PopupBase?.GetInChildren<CharacterGrownSheet>()?.PointAt(upgrade);
    }

    /// <summary>The ability that the goal wants to be raised.</summary>
    static AbilityType? UpgradeOf(Achievement goal) =>
        goal.TrackingType == TrackingType.NormalAbilityUpgrade && int.TryParse(goal.CustomIdentifierType, CultureInfo.InvariantCulture, out var index)
            ? NormalAbilityUpgrade.Manager.FirstOrDefault(row => row.Index == index)?.AbilityType : null;

    /// <summary>Of the panel behind the door.</summary>
    internal static int TabOf(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.NewLicense or TrackingType.RefreshLicense or TrackingType.TryEnhanceArtifact => 1,
        TrackingType.ProskillUpgrade => 2,
        TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent when goal.CustomIdentifierType == nameof(CustomIdentifierType.WorldFishingContest) => 1,
        TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent when goal.CustomIdentifierType == nameof(CustomIdentifierType.ConquerorOfSea) => 2,
        TrackingType.Gacha when goal.CustomIdentifierType == nameof(CustomIdentifierType.Artifact) => 1,
        TrackingType.Gacha when goal.CustomIdentifierType == nameof(CustomIdentifierType.ConstellationJewelry) => 2,
        _ => 0,
    };

    /// <summary>The content in whose screen the goal is reached.</summary>
    public static ContentType? DoorOf(Achievement goal) => goal.TrackingType switch
    {
        TrackingType.NormalAbilityUpgrade or TrackingType.ProskillUpgrade or TrackingType.NewLicense or TrackingType.RefreshLicense => ContentType.Character,
        TrackingType.EquipEquipment or TrackingType.EnhanceEquipment or TrackingType.SyntheticEquipment or TrackingType.TranscendenceEquipment
            or TrackingType.TryEnhanceArtifact => ContentType.Equipment,
        TrackingType.GetCharacterSkill or TrackingType.EnhanceCharacterSkill => ContentType.CharacterSkill,
        TrackingType.Gacha => ContentType.Gacha,
        TrackingType.DisplayOnAquarium or TrackingType.ObtainAquariumReward => ContentType.Aquarium,
        TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent => ContentType.SecretSea,
        TrackingType.OpenUi when int.TryParse(goal.CustomIdentifierType, CultureInfo.InvariantCulture, out var type) => LobbyDoors.DoorOf((ContentType)type),
        _ => null,
    };
}
