using System.Text.Json;

namespace Quellor.LocalServer.Data;

/// <summary>Keeps the server's data in one file. The file is replaced as a whole, and the one before stays beside it.</summary>
sealed class ServerStore
{
    readonly string _file;
    readonly string _previous;

    public ServerStore(string file)
    {
        _file = file;
        _previous = file + ".bak";
        Data = Load();
    }

    public ServerData Data { get; private set; }

    /// <summary>Writes what has changed. Where that fails, the change is taken back and the failure raised.</summary>
    public void Save()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(_file))!);
            var temporary = _file + ".tmp";
            using (var stream = File.Create(temporary))
            {
                JsonSerializer.Serialize(stream, Data, ServerDataJson.Default.ServerData);
                stream.Flush(flushToDisk: true);
            }

            if (File.Exists(_file)) File.Move(_file, _previous, overwrite: true);
            File.Move(temporary, _file);
        }
        catch
        {
            Data = Load();
            throw;
        }
    }

    ServerData Load()
    {
        var data = Read(_file);
        if (data is not null) return data;

        // Kept for whoever wants to look into it; the next save would overwrite it.
        if (File.Exists(_file)) File.Move(_file, $"{_file}.damaged-{Guid.NewGuid():N}");
        return Read(_previous) ?? new ServerData();
    }

    /// <summary>Nothing when the file isn't there or holds no data. A file that can't be opened is a failure, not an absence.</summary>
    static ServerData? Read(string file)
    {
        if (!File.Exists(file)) return null;
        try
        {
            using var stream = File.OpenRead(file);
            return JsonSerializer.Deserialize(stream, ServerDataJson.Default.ServerData);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
