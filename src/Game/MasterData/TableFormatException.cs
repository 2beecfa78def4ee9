namespace Quellor.Game.MasterData;

/// <summary>A cell that cannot be read, or a key that is there twice.</summary>
public sealed class TableFormatException(string file, int line, string column, string problem, Exception? cause = null)
    : FormatException($"{file}, line {line}, column {column}: {problem}", cause)
{
    public string File { get; } = file;

    /// <summary>As an editor counts: the header is line 1.</summary>
    public int Line { get; } = line;
    public string Column { get; } = column;
}
