using Quellor.Engine;

namespace Quellor.Game.Lobby.Developer;

/// <summary>The newest lines of the log. Any thread may write one.</summary>
sealed class LogLines
{
    public const int Most = 200;

    readonly Lock _gate = new();
    readonly List<(LogLevel Level, string Text)> _lines = [];

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public void Add(LogLevel level, string text)
    {
        lock (_gate)
        {
            _lines.Add((level, text));
            if (_lines.Count > Most) _lines.RemoveRange(0, _lines.Count - Most);
            Version++;
        }
    }

    public void Clear()
    {
        lock (_gate)
        {
            _lines.Clear();
            Version++;
        }
    }

    /// <summary>Oldest first.</summary>
    /// <param name="collapses">Leaves out what only repeats the line before it.</param>
    public (LogLevel Level, string Text)[] Read(bool collapses)
    {
        lock (_gate) return [.. _lines.Where((line, i) => !collapses || i == 0 || _lines[i - 1].Text != line.Text)];
    }
}
