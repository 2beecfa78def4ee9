/*
 * Writes preferences through one instance and reads them through a new one over the same file, so
 * that what comes back was really stored. Keys and values must not appear in the file as plain
 * text, and an entry that can't be read has to give way to the caller's default.
 */
using Quellor.Engine;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Storage;

public sealed class EncryptedPrefsTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-prefs").FullName;

    string Path => System.IO.Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_come_back_and_are_not_readable_in_the_file()
    {
        var prefs = new EncryptedPrefs(new PrefsFacade(Path));
        prefs.SetString("KEY_UNIQUE_ID", "angler-1");
        prefs.SetInt("KEY_LOGIN_STATE", 2);
        prefs.SetFloat("seconds", 1.5f);
        prefs.SetBool("on", true);
        prefs.SetString("empty", "");

        var again = new EncryptedPrefs(new PrefsFacade(Path));
        Assert.Equal("angler-1", again.GetString("KEY_UNIQUE_ID"));
        Assert.Equal(2, again.GetInt("KEY_LOGIN_STATE"));
        Assert.Equal(1.5f, again.GetFloat("seconds"));
        Assert.True(again.GetBool("on"));
        Assert.Equal("default", again.GetString("empty", "default"));
        var file = File.ReadAllText(Path);
        Assert.DoesNotContain("KEY_UNIQUE_ID", file);
        Assert.DoesNotContain("angler-1", file);
    }

    /// <summary>
    /// One row isn't base64 at all, the other is well formed, so damage is met at different stages
    /// of reading.
    /// </summary>
    [Theory]
    [InlineData("not base64!")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAA==")]
    public void A_damaged_entry_counts_as_missing(string damage)
    {
        new EncryptedPrefs(new PrefsFacade(Path)).SetInt("state", 2);
        var plain = File.ReadAllText(Path);
        // Cut at the quotes, {"key":"value"} gives the key as piece 1 and the value as piece 3.
        // This holds because the file has a single entry.
        var value = plain.Split('"')[3];
        File.WriteAllText(Path, plain.Replace(value, damage));

        Assert.Equal(9, new EncryptedPrefs(new PrefsFacade(Path)).GetInt("state", 9));
    }
}
