/*
 * Register hands the controllers of the account's pages and popups to ViewTemplates by their
 * types. The list is kept by hand, so a new controller for the account has to be given its own
 * line to be registered along with the others.
 */
using Quellor.Game.Account.Linking;
using Quellor.Game.Account.Profile;
using Quellor.Game.Account.Title;
using Quellor.Game.Navigation;

namespace Quellor.Game.Account;

public static class AccountViews
{
    public static void Register()
    {
        ViewTemplates.Add<TitlePageController>();
        ViewTemplates.Add<TitleLoginInfoPopupController>();
        ViewTemplates.Add<LoginSyncDataPopupController>();
        ViewTemplates.Add<LanguagePopupController>();
        ViewTemplates.Add<InfoNoticePopupController>();
        ViewTemplates.Add<CertificationPopupController>();
        ViewTemplates.Add<ProfilePopupController>();
        ViewTemplates.Add<ChangeNickNamePopupController>();
        ViewTemplates.Add<LoginSelectConnection>();
        ViewTemplates.Add<LoginConnectedInfo>();
        ViewTemplates.Add<LoginDuplicateConnectInfo>();
    }
}
