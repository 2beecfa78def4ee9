/*
 * Asks before an account is deleted and tells how it went. AskAsync warns, runs the deletion on a
 * yes and hands its result to TellAsync, which AccountDeletePopupController also calls after its
 * own form.
 */
using Quellor.Game.Account.Deletion;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Lobby.Settings;

/// <summary>The last question before an account is gone for good, and what became of it.</summary>
static class AccountDeletion
{
    /// <summary>
    /// The use case comes as a function, so it is fetched only once the player has agreed.
    /// </summary>
    public static async Task AskAsync(Func<DeleteAccountUseCase> deletion)
    {
        if (!await Notice.WarnAsync(LocalizeHelper.FromDescription("DESC_BACK_TO_TITLE_FOR_DELETE_ACCOUNT"), doTerm: "NAME_ACCOUNT_DELETE", leaveTerm: "NAME_STAY")) return;
        await TellAsync(await deletion().Execute());
    }

    public static async Task TellAsync(bool isDeleted)
    {
        if (isDeleted) NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_ACCOUNT_DELETED"));
        else await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_ACCOUNT_DELETE_FAILED"));
    }
}
