/*
 * Tests the preferences file and the ownership of the data folder, each in a temporary folder of
 * its own that Dispose removes. A restart is played by opening a second PrefsFacade on the same
 * path, which sees only what Save has put on disk.
 */
namespace Quellor.Engine.Tests.Storage;

public sealed class PrefsFacadeTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-prefs").FullName;

    /// <summary>
    /// Hides the framework's Path within this class, which is why that one is written out in full.
    /// </summary>
    string Path => System.IO.Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_survive_a_restart()
    {
        var written = new PrefsFacade(Path);
        // A float can't hold this number exactly, so a detour through one would show.
        written.SetInt("count", int.MinValue + 1);
        written.SetFloat("volume", 0.1f);
        written.SetString("name", "Ånn \"the\" angler");
        written.SetString("gone", "x");
        written.DeleteKey("gone");
        written.DeleteKey("never there");
        written.Save();

        var read = new PrefsFacade(Path);
        Assert.Equal(int.MinValue + 1, read.GetInt("count"));
        Assert.Equal(0.1f, read.GetFloat("volume"));
        Assert.Equal("Ånn \"the\" angler", read.GetString("name"));
        Assert.False(read.HasKey("gone"));
        Assert.Equal(7, read.GetInt("gone", 7));
    }

    [Fact]
    public void An_unreadable_file_is_kept_and_the_game_goes_on()
    {
        // Cut off in the middle of a key, as by a broken write. Nothing is taken from it, but its
        // text must survive under another name.
        File.WriteAllText(Path, "{\"count\": 3, \"na");

        var preferences = new PrefsFacade(Path);
        preferences.SetInt("count", 4);
        preferences.Save();

        Assert.Equal(4, new PrefsFacade(Path).GetInt("count"));
        Assert.Equal("{\"count\": 3, \"na", File.ReadAllText(Path + ".damaged-1"));
    }

    [Fact]
    public void What_could_not_be_written_goes_out_next_time()
    {
        var preferences = new PrefsFacade(Path);
        preferences.SetInt("count", 4);
        // A folder in the place of the temporary file makes the write fail. Save must not throw,
        // and must remember that there is still something to write, as nothing is set before the
        // second call.
        var obstacle = Directory.CreateDirectory(Path + ".tmp");
        preferences.Save();
        Assert.False(File.Exists(Path));

        obstacle.Delete();
        preferences.Save();
        Assert.Equal(4, new PrefsFacade(Path).GetInt("count"));
    }

    [Fact]
    public void Only_one_owner_has_a_folder()
    {
        // Null means that someone else owns the folder. Ownership ends with this using, so the
        // next attempt succeeds.
        using (DataFolder.TryOwn(_folder))
            Assert.Null(DataFolder.TryOwn(_folder));

        using var next = DataFolder.TryOwn(_folder);
        Assert.NotNull(next);
    }

    [Fact]
    public void A_folder_that_can_not_be_written_is_not_taken_for_one_in_use()
    {
        File.WriteAllText(Path, "");
        // A folder can't be made below a file. That has to throw, as null would wrongly say that
        // another owner is there.
        Assert.ThrowsAny<IOException>(() => DataFolder.TryOwn(System.IO.Path.Combine(Path, "folder")));
        if (OperatingSystem.IsLinux()) Assert.ThrowsAny<Exception>(() => DataFolder.TryOwn("/proc"));
    }

    [Fact]
    public void The_folder_is_closed_to_others_unless_it_holds_their_things()
    {
        if (OperatingSystem.IsWindows()) return;
        // Open is rwxr-xr-x and Closed is rwx for the owner alone.
        const UnixFileMode Open = (UnixFileMode)0b111_101_101, Closed = (UnixFileMode)0b111_000_000;
        var (made, shared) = (System.IO.Path.Combine(_folder, "made"), Directory.CreateDirectory(System.IO.Path.Combine(_folder, "shared")).FullName);
        File.SetUnixFileMode(shared, Open);
        foreach (var name in new[] { "photo", "server.json.bak" })
        {
            File.WriteAllText(System.IO.Path.Combine(shared, name), "");
            File.SetUnixFileMode(System.IO.Path.Combine(shared, name), Open);
        }
        using var first = DataFolder.TryOwn(made);
        using var second = DataFolder.TryOwn(shared);
        // TryOwn closes the folder it makes itself, but leaves the mode of one that already holds
        // a foreign file.
        Assert.Equal((Closed, Open), (File.GetUnixFileMode(made), File.GetUnixFileMode(shared)));

        // What signs the player in is closed even there, and so is all that follows.
        File.WriteAllText(System.IO.Path.Combine(shared, "new"), "");
        // The new file was written without naming a mode and still comes out as rw for the owner
        // only, so owning the folder also narrows what later files get.
        foreach (var (name, mode) in new[] { ("photo", Open), ("server.json.bak", Closed), ("new", (UnixFileMode)0b110_000_000) })
            Assert.Equal((name, mode), (name, File.GetUnixFileMode(System.IO.Path.Combine(shared, name))));
    }
}
