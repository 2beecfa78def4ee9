namespace Quellor.Game.Server;

/// <summary>Asks the player once, however many calls have lost their connection.</summary>
sealed class LostConnection(IServerNotices notices)
{
    Task<bool>? _question;

    public Task<bool> AskToRetryAsync()
    {
        if (_question is not { IsCompleted: false }) _question = notices.AskToReconnectAsync();
        return _question;
    }
}
