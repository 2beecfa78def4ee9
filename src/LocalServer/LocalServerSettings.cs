namespace Quellor.LocalServer;

/// <param name="DataFile">Where accounts and cloud saves are kept.</param>
public sealed record LocalServerSettings(string DataFile)
{
    /// <summary>The port asked for; where it is taken, the system gives a free one.</summary>
    public int Port { get; init; } = 37863;

    /// <summary>The game's tables and texts.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>A text for everybody who comes, if there is one.</summary>
    public string NoticeFile { get; init; } = Path.Combine(Path.GetDirectoryName(Path.GetFullPath(DataFile))!, "notice.txt");

    /// <summary>Serves the short cuts of whoever works on the game.</summary>
    public bool IsDeveloper { get; init; }

    /// <summary>Where the server says what it has refused.</summary>
    public Action<string> Warn { get; init; } = _ => { };

    public TimeProvider Clock { get; init; } = TimeProvider.System;
}
