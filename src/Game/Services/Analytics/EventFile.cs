using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Quellor.Game.App.Clocks;

namespace Quellor.Game.Services.Analytics;

/// <summary>Keeps the latest events in a file on this computer, one JSON object a line. They go nowhere else.</summary>
public sealed class EventFile : IEventSink, IDisposable
{
    const int MostBytes = 1 << 20;

    public static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly FileStream _file;
    readonly StreamWriter _writer;

    /// <summary>The id signs a guest in, and players may send this file to somebody: it goes by another name here.</summary>
    string _user = "", _alias = "";

    public EventFile(string path)
    {
        _file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read);
        _file.Seek(0, SeekOrigin.End);
        _writer = new StreamWriter(_file) { AutoFlush = true };
    }

    public void SetUser(string userId, string name)
    {
        (_user, _alias) = (userId, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(userId)))[..16]);
        // Versions before wrote the id itself.
        using var reader = new StreamReader(new FileStream(_file.Name, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        if (userId.Length > 0 && reader.ReadToEnd().Contains(userId, StringComparison.Ordinal)) _file.SetLength(0);
    }

    public void Track(GameEvent gameEvent)
    {
        if (_file.Length > MostBytes) _file.SetLength(0);
        var line = new JsonObject
        {
            ["time"] = TimeHelper.UtcNow,
            ["user"] = _user,
            ["event"] = gameEvent.EventName,
            ["properties"] = gameEvent.Properties.Length > 0 ? JsonNode.Parse(gameEvent.Properties) : null,
        }.ToJsonString(Plain);
        _writer.WriteLine(_user.Length > 0 ? line.Replace(_user, _alias, StringComparison.Ordinal) : line);
    }

    public void Forget()
    {
        _user = "";
        _file.SetLength(0);
    }

    public void Dispose() => _writer.Dispose();
}
