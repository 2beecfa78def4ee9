using System.Security.Cryptography;
using Quellor.Engine;

namespace Quellor.Game.Save;

/// <summary>
/// Remembers the last two uploads by their hashes, so that a copy whose answer never came back is still recognised as this device's
/// own. Two, because the newest may never have arrived.
/// </summary>
public sealed class UploadHistory(PrefsFacade preferences)
{
    const string Key = "LastCloudUploads";

    public void Add(ReadOnlySpan<byte> package)
    {
        var hash = Hash(package);
        var newest = Hashes()[0];
        if (hash == newest) return;
        preferences.SetString(Key, $"{hash} {newest}");
        preferences.SaveSoon();
    }

    public bool Contains(ReadOnlySpan<byte> package) => Hashes().Contains(Hash(package));

    string[] Hashes() => preferences.GetString(Key).Split(' ');

    static string Hash(ReadOnlySpan<byte> package) => Convert.ToHexStringLower(SHA256.HashData(package));
}
