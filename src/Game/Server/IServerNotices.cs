namespace Quellor.Game.Server;

/// <summary>What the server connection shows, tells and asks the player.</summary>
public interface IServerNotices
{
    /// <summary>Blocks touches while an answer is awaited; the lazy form shows so only after a while.</summary>
    void BeginNetworkProgress(bool isLazy = true);

    void EndNetworkProgress();

    /// <summary>The server can't be reached. True to try again; false when the player rather quits, which is then under way.</summary>
    Task<bool> AskToReconnectAsync();

    /// <summary>Shows the text of a term, filled with the values, until the player has read it.</summary>
    Task TellAsync(string term, params object?[] values);

    /// <summary>The server refuses to play on: says why, without a way back, then quits.</summary>
    Task TellAndQuitAsync(string term);

    /// <summary>This version is too old: says so, opens the page of the new one where there is an http address, and quits.</summary>
    Task TellToUpdateAsync(string? page);

    /// <summary>Goes to the title, where an account can be made. Keeps everything that is stored.</summary>
    Task GoToRegistrationAsync();
}
