using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Platform;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>
/// Leads out of the game to a title where somebody else may sign in. Nothing is forgotten here that the server doesn't have, and a
/// guest's account never: this device holds its only key.
/// </summary>
public sealed class ToTitleUseCase(TimeManager timeManager, IAuthenticationRepository account) : IUseCase
{
    /// <param name="desc">Why; empty for the usual words.</param>
    /// <param name="savesFirst">Off when the server has the save already, or must not get it.</param>
    public async Task Execute(string desc, bool savesFirst = true)
    {
        await TellAsync(desc.Length > 0 ? desc : LocalizeHelper.FromDescription("DESC_BACK_TO_TITLE_FOR_SAFETY_PROGRESS"));
        var isSaved = !savesFirst || await BundleHelper.SaveToServerForceAsync() == ServiceStatusCode.Ok;
        await LeaveAsync(forgets: isSaved);
    }

    /// <summary>At the player's own wish. False when the save couldn't be brought to the harbour: then everything stays as it is.</summary>
    public async Task<bool> SignOutAsync()
    {
        if (await BundleHelper.SaveToServerForceAsync() != ServiceStatusCode.Ok) return false;
        await LeaveAsync(forgets: true);
        return true;
    }

    Task LeaveAsync(bool forgets)
    {
        if (account.SocialCredentialType == SocialCredentialType.TapTap) TapTapHelper.Instance.LeaveGame();
        if (forgets && !account.IsGuest()) LocalTraces.Delete(account, timeManager);
        return NavigationHelper.ChangeSceneAsync(Scene.Title);
    }

    static Task TellAsync(string text) =>
        ConfirmPopupController.AskAsync(new ConfirmPopupParameter(ConfirmType.Notice, new NoticeParameter(LocalizeHelper.FromName("NAME_NOTICE"), text)));
}
