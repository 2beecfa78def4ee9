/*
 * Binds the use cases of growth, gear, achievements, mail, league, currency and settings to a
 * container in one chained expression. No list of types is kept, as there is for repositories and
 * view models, so no later step initialises or disposes them. A new use case needs only its own
 * line in the chain.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Account;
using Quellor.Game.App.Settings;
using Quellor.Game.Growth;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Inventory;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.League;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Start;

/// <summary>The use cases of the game scene; each is made anew for whoever asks.</summary>
public static class UseCaseStartup
{
    /// <summary>
    /// Each BindTransient hands back the container, which lets the calls be chained; the last
    /// result is dropped since the method returns nothing. Because every request gets a new object,
    /// a use case must not keep state that a later request should find; that belongs in a
    /// repository or view model. The use cases for volume and push settings are bound in
    /// ProjectInstaller too, for the title.
    /// </summary>
    public static void AddUseCases(Container container) => container
        .BindTransient<ToTitleUseCase>()
        .BindTransient<GetItemUseCase>()
        .BindTransient<VariateCurrencyUseCase>()
        .BindTransient<ItemSellingUseCase>()
        .BindTransient<LicencePromoteUseCase>()
        .BindTransient<LicenceResetUseCase>()
        .BindTransient<RequestAvatarListUseCase>()
        .BindTransient<AvatarEquipUseCase>()
        .BindTransient<AvatarObtainUseCase>()
        .BindTransient<AchievementGetListUseCase>()
        .BindTransient<AchievementChangeProgressUseCase>()
        .BindTransient<AchievementCompleteUseCase>()
        .BindTransient<AchievementCompleteAllUseCase>()
        .BindTransient<AchievementClearUseCase>()
        .BindTransient<GetOffLineRewardUseCase>()
        .BindTransient<ChangeVolumeConfigUseCase>()
        .BindTransient<ChangePushConfigUseCase>()
        .BindTransient<ArtifactEnhanceUseCase>()
        .BindTransient<EquipmentRecommendUseCase>()
        .BindTransient<EquipmentEnhanceToCurrencyUseCase>()
        .BindTransient<EquipmentEquipUseCase>()
        .BindTransient<EquipmentAllSyntheticUseCase>()
        .BindTransient<EquipmentSyntheticUseCase>()
        .BindTransient<EquipmentTransLevelUpUseCase>()
        .BindTransient<CharacterSkillObtainUseCase>()
        .BindTransient<CharacterSkillEnhanceUseCase>()
        .BindTransient<NormalAbilityUpgradeUseCase>()
        .BindTransient<ProSkillUpgradeUseCase>()
        .BindTransient<EquipmentEnhanceToEquipmentUseCase>()
        .BindTransient<LeagueReportScoreUseCase>()
        .BindTransient<MailGetUserCase>();
}
