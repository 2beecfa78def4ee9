using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Server;

namespace Quellor.Game.Lobby.Settings;

/// <summary>The letter to those who help. It brings what they would ask for first.</summary>
static class SupportMail
{
    /// <summary>False where there is no mail program.</summary>
    public static bool SendSupportMail(IAuthenticationRepository account) =>
        HostSystem.WriteMail(AppHelper.SupportMail, LocalizeHelper.FromDescription("DESC_SUPPORT_SUBJECT"), BodyFor(account));

    static string BodyFor(IAuthenticationRepository account) =>
        $"[{LocalizeHelper.FromApp("App_Name")}] {AppHelper.GetVersion()}\n" +
        $"{LocalizeHelper.FromDescription("NAME_CONTACTUS_ACCOUNT", $"{account.Nickname}/{account.VeskoId}")}\n\n" +
        $"{LocalizeHelper.FromDescription("DESC_SUPPORT_BODY")}\n\n\n\n__________\n" +
        $"Device Model : {SystemInformation.DeviceModel}\n" +
        $"Device O/S : {SystemInformation.OSName}";
}
