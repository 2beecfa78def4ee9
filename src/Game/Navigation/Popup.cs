/*
 * Lists the popups as enum members whose spelling matters, because it doubles as the template
 * name: renaming a member means renaming its template as well. The numbers follow from the order,
 * with None as 0 and default, PausePopup as 1 and ResultPopup as 2, so a member inserted in the
 * middle shifts all later ones.
 */
namespace Quellor.Game.Navigation;

/// <summary>The popups that are opened by name; each member is also the name of its template.</summary>
public enum Popup
{
    None, PausePopup, ResultPopup, SettingsPopup, TutorialPopup, TournamentPopup, ExitPopup, CrossPromotionPopup, BuffPopup,
    CommonGachaResultPopup, GachaLevelRewardPopup, ConfirmPopup, ShopPopup, MapInfoPopup, ProfilePopup, MessagePopup, MaintenancePopup,
    CommonInputPopup, RouletteProbInfoPopup, FishDetailInfoPopup, AquariumGoldRewardCollectPopup, AquariumEquipmentRewardCollectPopup,
    SecretSeaSkipPopup, SecretSeaSkipResultPopup, SecretSeaGoldenFisheryResultPopup, SecretSeaFishingContestResultPopup,
    SecretSeaConquerorOfSeaResultPopup, SecretSeaMonstersOfSeaResultPopup, OfflineRewardPopup, AttendancePopup, ChangeNickNamePopup,
    /// <summary>
    /// The first three lack the usual ending, so code can't tell a popup by the suffix "Popup".
    /// </summary>
    LoginSelectConnection, LoginConnectedInfo, LoginDuplicateConnectInfo, LoginSyncDataPopup, SaveUsModeResultPopup, ObtainAvatarPopup,
    PurchaseItemPopup, ConstellationJewelryPopup, ConstellationJewelryProbInfoPopup, ConstellationJewelryEnhancePopup, OtherUserPopup,
    ChatBlockedUserListPopup, AccountDeletePopup, LanguagePopup, EventBannerPopup, EquipmentProbabilityPopup, ContentOpenPopup,
    /// <summary>
    /// MapOpenPopup_Hard is a name of its own beside MapOpenPopup.
    /// </summary>
    MapOpenPopup, UnlockMapFishPopup, TitleLoginInfoPopup, CertificationPopup, InfoNoticePopup, CommonSettingPopup, MapOpenPopup_Hard,
    ActivityPopup, SavingPotPopup, VIPInfoPopup, ActivityNoticePopup, PearlExchangePopup, CollaborateWithPartnerPopup, BattleFailedPopup,
    AskConfirmPopup, DailyLuckBoxPopup, LuckBoxProbablyPopup, DailyRedPacketPopup, DailyRedPacketSelectPopup, DailyRedPacketTipPopup,
    SevenDaySignInPopup, PayWaitPopup, ParcelPopup, GiftFilmPopup,
}
