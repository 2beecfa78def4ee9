/*
 * Checks how ServerStore copes when its data file is damaged, can't be written or disappears.
 * xUnit makes a new object for each test case, so each works in a temporary folder of its own,
 * which Dispose deletes. Add changes the data in memory and saves it; a second ServerStore on the
 * same path then shows what the disk holds.
 */
using Quellor.LocalServer.Data;

namespace Quellor.LocalServer.Tests.Data;

public sealed class ServerStoreTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-").FullName;

    string DataFile => Path.Combine(_folder, "server.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("")]
    [InlineData("{\"Accounts\":[{\"Ves")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{}")]
    [InlineData("{\"Accounts\":null}")]
    [InlineData("{\"Accounts\":[null]}")]
    [InlineData("{\"Accounts\":[{}]}")]
    [InlineData("{\"Accounts\":[{\"VeskoId\":null,\"Username\":\"\",\"Nickname\":\"\"}]}")]
    [InlineData("{\"Accounts\":[{\"VeskoId\":\"a\",\"Username\":\"\",\"Nickname\":\"\",\"Letters\":null}]}")]
    [InlineData("{\"Accounts\":[{\"VeskoId\":\"a\",\"Username\":\"\",\"Nickname\":\"\",\"Sessions\":[null]}]}")]
    [InlineData("\0\0\0\0\0\0\0\0")]
    public void A_damaged_file_is_set_aside_and_the_one_before_counts(string damage)
    {
        var store = new ServerStore(DataFile);
        Add(store, "first");
        // Only this second save makes an earlier state to fall back on: "second" is lost with the
        // damaged file, and "first" remains.
        Add(store, "second");
        File.WriteAllText(DataFile, damage);

        Assert.Equal("first", new ServerStore(DataFile).Data.Accounts.Single().VeskoId);
        Assert.Single(Directory.GetFiles(_folder, "*.damaged-*"));
    }

    [Fact]
    public void What_could_not_be_written_is_taken_back()
    {
        var store = new ServerStore(DataFile);
        Add(store, "first");
        Directory.CreateDirectory(DataFile + ".tmp"); // in the way of the next write

        Assert.ThrowsAny<Exception>(() => Add(store, "second"));
        // The failed save has to undo the change in memory too, or a later save would write
        // "second" after all.
        Assert.Equal("first", store.Data.Accounts.Single().VeskoId);
    }

    [Fact]
    public void What_was_taken_away_is_written_again_in_the_end()
    {
        var store = new ServerStore(DataFile);
        Add(store, "first");
        // Takes any spare copy along with the data file, so Restore has only the store's memory to
        // draw on.
        foreach (var file in Directory.GetFiles(_folder)) File.Delete(file);

        store.Restore();

        Assert.Equal("first", new ServerStore(DataFile).Data.Accounts.Single().VeskoId);
        // Windows has no such file modes, and asking for them there throws.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(DataFile));
    }

    static void Add(ServerStore store, string id)
    {
        store.Data.Accounts.Add(new Account { VeskoId = id, Username = id, Nickname = id });
        store.Save();
    }
}
