namespace Quellor.LocalServer;

/// <summary>Tells the game's log what the server has refused. The same once a minute: whoever causes it may do so thousands of times.</summary>
sealed class Journal(Action<string> write, TimeProvider clock)
{
    static readonly TimeSpan Silence = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, long> _told = [];

    /// <param name="line">One of few; nothing that a caller has sent.</param>
    public void Warn(string line)
    {
        lock (_told)
        {
            var now = clock.GetTimestamp();
            if (_told.TryGetValue(line, out var last) && clock.GetElapsedTime(last, now) < Silence) return;
            _told[line] = now;
        }
        write(line);
    }
}
