/*
 * Turns events of the server connection into progress displays, popups and scene changes. Texts
 * are looked up by term in the current language before a popup shows them. Methods that end the
 * game await their popup first, so that Quit comes only after it has finished.
 */
using Quellor.Engine.Window;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.App.Start;

/// <summary>Shows the player how the talk with the server goes.</summary>
public sealed class ServerNotices : IServerNotices
{
    public void BeginNetworkProgress(bool isLazy = true) => NavigationHelper.BeginNetworkProgress(isLazy);

    public void EndNetworkProgress() => NavigationHelper.EndNetworkProgress();

    /// <summary>
    /// True leaves the game running; a refusal calls Quit and still returns false to the caller.
    /// </summary>
    public async Task<bool> AskToReconnectAsync()
    {
        if (await Notice.AskToRetryAsync(LocalizeHelper.FromDescription("DESC_SERVER_DISCONNECTED"))) return true;
        AppHelper.Quit();
        return false;
    }

    /// <summary>
    /// Format runs even without values, so a literal brace in the text must be doubled.
    /// </summary>
    public Task TellAsync(string term, params object?[] values) =>
        Notice.TellAsync(string.Format(LocalizeHelper.FromDescription(term), values));

    public async Task TellAndQuitAsync(string term)
    {
        await Notice.TellEndAsync(LocalizeHelper.FromDescription(term));
        AppHelper.Quit();
    }

    public async Task TellToUpdateAsync(string? page)
    {
        await Notice.TellEndAsync(LocalizeHelper.FromDescription("DESC_UPDATE_GUIDE_0001"), "DESC_UnderVersion");
        HostSystem.OpenUrl(page);
        AppHelper.Quit();
    }

    public async Task GoToRegistrationAsync()
    {
        // Whoever has lost the account keeps what is on this device.
        if (!NavigationHelper.IsShowingView(Page.TitlePage)) await NavigationHelper.ChangeSceneAsync(Scene.Title);
    }
}
