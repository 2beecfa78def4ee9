/*
 * Takes the place of the player in the client's notices: what is said lands in Told as plain text
 * for the test to compare, and questions about reconnecting are answered from a queue that the
 * test fills beforehand.
 */
using Quellor.Game.Server;

namespace Quellor.Game.Tests.Server;

/// <summary>Remembers what the player was told, and answers for them.</summary>
sealed class TestNotices : IServerNotices
{
    public List<string> Told { get; } = [];
    public Queue<bool> ReconnectAnswers { get; } = [];

    public void BeginNetworkProgress(bool isLazy)
    {
    }

    public void EndNetworkProgress()
    {
    }

    public Task<bool> AskToReconnectAsync()
    {
        Told.Add("reconnect?");
        // Dequeue throws on an empty queue, so a question that the test didn't expect can't pass
        // as answered.
        return Task.FromResult(ReconnectAnswers.Dequeue());
    }

    public Task TellAsync(string term, params object?[] values)
    {
        Told.Add(term);
        return Task.CompletedTask;
    }

    public Task TellAndQuitAsync(string term) => TellAsync(term + ", quit");

    public Task TellToUpdateAsync(string? page) => TellAsync("update at " + page);

    public Task GoToRegistrationAsync() => TellAsync("registration");
}
