/*
 * Shows the server connection's messages as popups and its waiting state as an overlay. The
 * methods that end the game or leave for the title do so through the two delegates given at
 * construction, and the quitting ones wait until the popup has been answered.
 */
using Quellor.Engine.Window;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Server;

/// <param name="quit">Saves and ends the game.</param>
/// <param name="goToRegistration">Opens the title where an account can be made; nothing to do while the title is open.</param>
public sealed class ServerNotices(Action quit, Func<Task> goToRegistration) : IServerNotices
{
    /// <summary>
    /// Set between Begin and End. AskToReconnectAsync hides the overlay without clearing this, so
    /// it can tell afterwards whether to show it again.
    /// </summary>
    bool _isWaiting;

    public void BeginNetworkProgress(bool isLazy = true)
    {
        _isWaiting = true;
        NavigationHelper.BeginNetworkProgress(isLazy);
    }

    public void EndNetworkProgress()
    {
        _isWaiting = false;
        NavigationHelper.EndNetworkProgress();
    }

    public async Task<bool> AskToReconnectAsync()
    {
        NavigationHelper.EndNetworkProgress(); // it would cover the question
        // Any result but Cancel counts as a retry; back key and close button are off, so the
        // player has to pick one of the two buttons.
        var retries = await Notice.ShowAsync(new MessagePopupParameter
        {
            Explain = LocalizeHelper.FromDescription("DESC_SERVER_LOST"),
            OkButton = new ButtonDesc { Visible = true, CaptionTerm = "NAME_SERVER_RETRY" },
            CancelButton = new ButtonDesc { Visible = true, CaptionTerm = "NAME_SERVER_QUIT" },
            ActiveBackKey = false,
            VisibleCloseButton = false,
        }) != DialogResult.Cancel;
        // Read only after the answer, since EndNetworkProgress may have been called while the
        // question was open; the overlay then stays hidden.
        if (!retries) quit();
        else if (_isWaiting) NavigationHelper.BeginNetworkProgress();
        return retries;
    }

    public Task TellAsync(string term, params object?[] values) =>
        Notice.ShowAsync(new MessagePopupParameter { Explain = LocalizeHelper.FromDescription(term, values) });

    public async Task TellAndQuitAsync(string term)
    {
        await Notice.ShowAsync(new MessagePopupParameter
        {
            TitleTerm = "NAME_NOTICE",
            Explain = LocalizeHelper.FromDescription(term),
            ActiveBackKey = false,
            VisibleCloseButton = false,
        });
        quit();
    }

    public async Task TellToUpdateAsync(string? page)
    {
        await Notice.ShowAsync(new MessagePopupParameter
        {
            TitleTerm = "DESC_UnderVersion",
            Explain = LocalizeHelper.FromDescription("DESC_UPDATE_GUIDE_0001"),
            ActiveBackKey = false,
            VisibleCloseButton = false,
        });
        // Comes before quit, which ends the game.
        HostSystem.OpenUrl(page);
        quit();
    }

    public Task GoToRegistrationAsync() => goToRegistration();
}
