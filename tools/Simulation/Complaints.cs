using Quellor.Engine;

namespace Quellor.Simulation;

/// <summary>Hears what the game logs as wrong, in place of the console, until it is disposed.</summary>
public sealed class Complaints : IDisposable
{
    readonly LogSink _before = Log.Sink;

    /// <param name="from">Less serious lines are dropped.</param>
    public Complaints(Action<string> hear, LogLevel from = LogLevel.Error) => Log.Sink = (level, line) =>
    {
        if (level >= from) hear(line);
    };

    public void Dispose() => Log.Sink = _before;
}
