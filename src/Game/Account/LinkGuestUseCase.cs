using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Popups;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>Gives a guest's account to a social login, after a word with the player.</summary>
public sealed class LinkGuestUseCase(ExistSocialAccountUseCase exists, LinkSocialUseCase link, IAuthenticationRepository account, IServerNotices notices)
{
    /// <summary>True once it is linked.</summary>
    public async Task<bool> Execute()
    {
        if (await TapTapHelper.Instance.Login() is not { } login) return false;
        if (await AskAsync(login)) return true;
        TapTapHelper.Instance.Logout();
        return false;
    }

    async Task<bool> AskAsync(TapTapLoginInfo login)
    {
        switch (await exists.Execute(SocialCredentialType.TapTap, login.ObjectId))
        {
            case null:
                await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_LINK_LOST"));
                return false;
            // To link all the same would leave the other angler without an owner.
            case true:
                if (await Notice.AskAsync(LocalizeHelper.FromDescription("DESC_LINK_TAKEN", login.Name), okTerm: "NAME_LINK_OTHER", cancelTerm: "NAME_CANCEL"))
                    await LeaveGuestAsync();
                return false;
        }
        if (!await Notice.AskAsync(LocalizeHelper.FromDescription("DESC_LINK_ASK", login.Name), okTerm: "NAME_LINK", cancelTerm: "NAME_CANCEL")) return false;
        if (await link.Execute(SocialCredentialType.TapTap, login.ObjectId, login.Name, AccountLinkType.UseSource) != ServiceStatusCode.Ok) return false;
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_LINK_DONE", login.Name));
        return true;
    }

    /// <summary>
    /// To the title, where the other angler can sign in. The guest comes back from the harbour's copy, so that must be there first.
    /// </summary>
    async Task LeaveGuestAsync()
    {
        if (await BundleHelper.SaveToServerForceAsync() != ServiceStatusCode.Ok)
        {
            await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_LINK_LOST"));
            return;
        }
        account.KeptGuest = account.VeskoId;
        account.Save();
        await notices.GoToRegistrationAsync();
    }
}
