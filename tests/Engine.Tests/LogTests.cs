/*
 * Checks which lines Log lets through at a given level and how they look; Level and Sink are
 * static, so their values are kept at construction and put back in Dispose for other tests.
 */
namespace Quellor.Engine.Tests;

public sealed class LogTests : IDisposable
{
    readonly LogLevel _level = Log.Level;
    readonly LogSink _sink = Log.Sink;

    public void Dispose() => (Log.Level, Log.Sink) = (_level, _sink);

    [Theory]
    [InlineData(LogLevel.Warning, "[W] [Sea] 7|[E] [] ")]
    [InlineData(LogLevel.None, "")]
    public void Level_decides_what_prints(LogLevel level, string expected)
    {
        var lines = new List<string>();
        (Log.Level, Log.Sink) = (level, (_, line) => lines.Add(line));
        Log.Info("Sea", "quiet");
        Log.Warning("Sea", 7);
        Log.Error(null, null);
        Assert.Equal(expected, string.Join('|', lines));
    }
}
