/*
 * Adds the controllers of the lobby's page and popups to ViewTemplates, one call for each type.
 */
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.Lobby.Notices;
using Quellor.Game.Lobby.Settings;
using Quellor.Game.Navigation;

namespace Quellor.Game.Lobby;

public static class LobbyViews
{
    public static void Register()
    {
        ViewTemplates.Add<LobbyPageController>();
        ViewTemplates.Add<ExitPopupController>();
        // The only entry that also passes a Popup value; the others are added by their type alone.
        ViewTemplates.Add<SettingPopupController>(Popup.SettingsPopup);
        ViewTemplates.Add<CommonSettingPopupController>();
        ViewTemplates.Add<AccountDeletePopupController>();
        ViewTemplates.Add<OfflineRewardPopupController>();
        ViewTemplates.Add<AskConfirmPopupController>();
        ViewTemplates.Add<AchievementPopupController>();
        ViewTemplates.Add<AttendancePopupController>();
        ViewTemplates.Add<MailPopupController>();
        ViewTemplates.Add<MaintenancePopupController>();
    }
}
