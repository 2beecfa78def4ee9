using System.Text.Json;
using Quellor.LocalServer.Hosting;

namespace Quellor.LocalServer.Data;

/// <summary>Keeps the server's data in one file. The file is replaced as a whole, and the one before stays beside it.</summary>
sealed class ServerStore
{
    readonly string _file;
    readonly string _previous;

    /// <summary>As it was read or written last.</summary>
    byte[] _kept;

    public ServerStore(string file)
    {
        _file = Path.GetFullPath(file);
        _previous = _file + ".bak";
        (Data, _kept) = Load();
    }

    public ServerData Data { get; private set; }

    /// <summary>Writes what has changed. Where that fails, the change is taken back and the failure raised.</summary>
    public void Save()
    {
        try
        {
            var content = JsonSerializer.SerializeToUtf8Bytes(Data, ServerDataJson.Default.ServerData);
            Write(content);
            _kept = content;
        }
        catch (Exception error)
        {
            Data = Read(_kept)!;
            if (error is IOException or UnauthorizedAccessException) throw new RpcFailure(RpcStatus.FailedPrecondition, $"the server can't write: {error.Message}");
            throw;
        }
    }

    /// <summary>Writes everything again if somebody has taken the file away meanwhile.</summary>
    public void Restore()
    {
        if (File.Exists(_file) || Data.Accounts.Count == 0) return;
        try
        {
            Write(_kept);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The next change tries again, and says so.
        }
    }

    void Write(byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        var temporary = _file + ".tmp";
        using (var stream = new FileStream(temporary, OwnersOnly))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }

        if (File.Exists(_file)) File.Move(_file, _previous, overwrite: true);
        File.Move(temporary, _file);
    }

    /// <summary>What lies in the file signs the player in.</summary>
    static FileStreamOptions OwnersOnly
    {
        get
        {
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, BufferSize = 0 };
            if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            return options;
        }
    }

    (ServerData, byte[]) Load()
    {
        foreach (var file in new[] { _file, _previous })
        {
            if (!Path.Exists(file)) continue;
            var content = Directory.Exists(file) ? [] : File.ReadAllBytes(file); // one that can't be opened is a failure, not an absence
            if (Read(content) is { } data) return (data, content);
            // Kept for whoever wants to look into it; the next save would overwrite it. This moves files, too.
            Directory.Move(file, $"{file}.damaged-{Guid.NewGuid():N}");
        }
        var empty = new ServerData { Accounts = [] };
        return (empty, JsonSerializer.SerializeToUtf8Bytes(empty, ServerDataJson.Default.ServerData));
    }

    /// <summary>Null for what is no server's data, or only in part.</summary>
    static ServerData? Read(byte[] content)
    {
        try
        {
            return JsonSerializer.Deserialize(content, ServerDataJson.Default.ServerData) is { } data && data.IsWhole ? data : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
