/*
 * Maps an ability, or a goal's tracking type with its identifier, to the one sign that the
 * tutorial lights up for it. Both overloads are plain switches without state. Whatever has no arm
 * gives TutorialIndicatorType.None, which is 1 and not 0, so compare with None instead of testing
 * for zero. Identifiers are matched as exact text: a Gacha goal with "Artifact" leads to Equipment
 * and with any other identifier to Gacha, while OpenUi knows "15", "16" and "23" and gives None
 * for the rest.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.App.Tutorial;

/// <summary>Where the player has to go for an ability or a goal.</summary>
public static class TutorialHelper
{
    /// <summary>
    /// Gives the single flag of an ability, not the combined NormalAbility. The overload for goals
    /// reaches the same six signs through NormalAbilityUpgrade with "1" to "6", so a sign that
    /// changes here has to change there too.
    /// </summary>
    public static TutorialIndicatorType ConvertToTutorialIndicatorType(AbilityType ability) => ability switch
    {
        AbilityType.AttackDamage => TutorialIndicatorType.NormalAbility_AttackDamage,
        AbilityType.Health => TutorialIndicatorType.NormalAbility_Health,
        AbilityType.CriticalProb => TutorialIndicatorType.NormalAbility_CriticalProb,
        AbilityType.CriticalDamagePercent => TutorialIndicatorType.NormalAbility_CriticalDmg,
        AbilityType.BaitAttackDamagePercent => TutorialIndicatorType.NormalAbility_BaitBuffDmg,
        AbilityType.BaitAttackSpeed => TutorialIndicatorType.NormalAbility_BaitBuffAs,
        _ => TutorialIndicatorType.None,
    };

    /// <param name="customIdentifier">As the goal's row has it.</param>
    public static TutorialIndicatorType ConvertToTutorialIndicatorType(TrackingType trackingType, string customIdentifier) => (trackingType, customIdentifier) switch
    {
        (TrackingType.GetCharacterSkill or TrackingType.EnhanceCharacterSkill, _) => TutorialIndicatorType.ObtainSkill,
        (TrackingType.UseBuff, _) => TutorialIndicatorType.CoinBuff,
        (TrackingType.UseBaitBuff, _) => TutorialIndicatorType.BaitBuff,
        (TrackingType.GetLicense or TrackingType.NewLicense or TrackingType.RefreshLicense or TrackingType.ProskillUpgrade, _) => TutorialIndicatorType.Character,
        (TrackingType.OpenUi, "23") or (TrackingType.ObtainAquariumReward, _) => TutorialIndicatorType.Aquarium,
        (TrackingType.OpenUi, "15") => TutorialIndicatorType.Acheivement,
        (TrackingType.OpenUi, "16") => TutorialIndicatorType.Mail,
        (TrackingType.NormalAbilityUpgrade, "1") => TutorialIndicatorType.NormalAbility_AttackDamage,
        (TrackingType.NormalAbilityUpgrade, "2") => TutorialIndicatorType.NormalAbility_Health,
        (TrackingType.NormalAbilityUpgrade, "3") => TutorialIndicatorType.NormalAbility_CriticalProb,
        (TrackingType.NormalAbilityUpgrade, "4") => TutorialIndicatorType.NormalAbility_CriticalDmg,
        (TrackingType.NormalAbilityUpgrade, "5") => TutorialIndicatorType.NormalAbility_BaitBuffDmg,
        (TrackingType.NormalAbilityUpgrade, "6") => TutorialIndicatorType.NormalAbility_BaitBuffAs,
        (TrackingType.Gacha, "Artifact") => TutorialIndicatorType.Equipment,
        (TrackingType.Gacha, _) => TutorialIndicatorType.Gacha,
        (TrackingType.TryEntryTypeContent or TrackingType.ClearEntryTypeContent, _) => TutorialIndicatorType.SecretSea,
        _ => TutorialIndicatorType.None,
    };
}
