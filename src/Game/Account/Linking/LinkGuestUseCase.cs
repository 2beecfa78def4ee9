using Quellor.Game.Account.SignIn;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Popups;
using Quellor.Wire;

namespace Quellor.Game.Account.Linking;

/// <summary>
/// Gives a guest's account to a social login. Where that login has an angler already, the player chooses who keeps it; the other one
/// waits on this device as its guest.
/// </summary>
public sealed class LinkGuestUseCase(ExistSocialAccountUseCase exists, LinkSocialUseCase link, IAuthenticationRepository account, IServerNotices notices)
{
    /// <summary>True once it is linked.</summary>
    public async Task<bool> Execute()
    {
        if (await TapTapHelper.Instance.Login() is not { } login) return false;
        if (await LinkAsync(login)) return true;
        TapTapHelper.Instance.Logout();
        return false;
    }

    async Task<bool> LinkAsync(TapTapLoginInfo login)
    {
        if (await exists.Execute(SocialCredentialType.TapTap, login.ObjectId) is not { } isTaken)
        {
            await TellLostAsync();
            return false;
        }
        if (isTaken)
        {
            if (await exists.FindAsync(SocialCredentialType.TapTap, login.ObjectId) is not { } other)
            {
                await TellLostAsync();
                return false;
            }
            switch (await AskWhoStaysAsync(other))
            {
                case AccountLinkType.UseSource:
                    // Noted first: this device is about to hold the only key to the other one.
                    KeepGuest(other.VeskoId!);
                    break;
                case AccountLinkType.UseDest:
                    await LeaveGuestAsync();
                    return false;
                default:
                    NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_LINK_CANCELLED"));
                    return false;
            }
        }
        var code = await link.Execute(SocialCredentialType.TapTap, login.ObjectId, login.Name, AccountLinkType.UseSource);
        if (code != ServiceStatusCode.Ok)
        {
            if (code != ServiceStatusCode.Unknown) KeepGuest(""); // refused: the other one still has its login
            return false;
        }
        BundleHelper.AutoSaveToServer();
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_LINK_DONE", login.Name));
        return true;
    }

    async Task<AccountLinkType> AskWhoStaysAsync(AccountResponse other)
    {
        return await NavigationHelper.WaitForPopPushPopupAsync(Popup.LoginDuplicateConnectInfo, NavigationHelper.SpawnParam(LoginDuplicateConnectInfo.OtherKey, other)) is LoginDuplicateConnectInfo.Response answer
            ? answer.Link
            : AccountLinkType.None;
    }

    /// <summary>
    /// To the title, where the other angler can sign in. The guest comes back from the harbour's copy, so that must be there first.
    /// </summary>
    async Task LeaveGuestAsync()
    {
        if (await BundleHelper.SaveToServerForceAsync() != ServiceStatusCode.Ok)
        {
            await TellLostAsync();
            return;
        }
        KeepGuest(account.VeskoId);
        await notices.GoToRegistrationAsync();
    }

    void KeepGuest(string id)
    {
        account.KeptGuest = id;
        account.Save();
    }

    static Task TellLostAsync() => Notice.TellAsync(LocalizeHelper.FromDescription("DESC_LINK_LOST"));
}
