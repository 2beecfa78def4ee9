/*
 * Tests how records become JSON and how a whole set of them is saved, restored and deleted. Three
 * small bundles stand for a game: Open registers them over the test's folder and loads, Play
 * changes two of them and writes, and Amounts reads those two back. Each Open makes a new system,
 * so what it shows comes from the files. The tests in between damage, block or remove files to see
 * which state returns.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.Storage;

/// <summary>
/// Has fields that are written next to a property and a private lookup that are not, as the
/// expected JSON shows.
/// </summary>
public sealed class PurseBundle : VersionedBundle
{
    public double gold = 300;
    public List<string> notes = ["fresh"];
    public string name = "";
    public int Doubled => 2;
    readonly Dictionary<int, int> _lookup = [];
    public override void Initialize() => _lookup[1] = 1;
}

public sealed class PierBundle : VersionedBundle
{
    public int planks;
}

/// <summary>
/// Play leaves this one alone, so the write time of its file tells whether unchanged records are
/// written again.
/// </summary>
public sealed class QuietBundle : VersionedBundle
{
    public int stones = 5;
}

public sealed class SaveFilesTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-saves").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_record_is_written_as_its_fields_version_first()
    {
        // JSON has no number for infinity, so the largest double is written in its place, and
        // missing lists and texts become empty ones.
        var purse = new PurseBundle { gold = double.PositiveInfinity, notes = null!, name = null! };

        var json = System.Text.Encoding.UTF8.GetString(RecordJson.Write(purse));

        Assert.Equal("""{"SaveVersion":0,"gold":1.7976931348623157E+308,"notes":[],"name":""}""", json);
    }

    [Fact]
    public void Reading_keeps_the_starting_value_of_what_is_missing()
    {
        // There is no gold in the text, so the 300 of a new purse stays, and the unknown entry is
        // passed over.
        var purse = (PurseBundle)RecordJson.Read("""{"notes":["a","b"],"unknown":[1]}"""u8, typeof(PurseBundle));

        Assert.Equal(300, purse.gold);
        Assert.Equal(["a", "b"], purse.notes);
    }

    [Fact]
    public void A_new_save_starts_fresh_and_comes_back()
    {
        var first = Open(out var complete);
        Assert.False(complete);
        // A new record takes the version given to Load, so it isn't taken for an outdated one next
        // time.
        Assert.Equal(13, first.GetBundle<PurseBundle>()!.SaveVersion);
        Play(first, gold: 10, planks: 1);

        var second = Open(out complete);

        Assert.True(complete);
        Assert.Equal((10, 1), Amounts(second));
        Assert.DoesNotContain("gold", File.ReadAllText(Path.Combine(_folder, "PurseBundle")));
    }

    [Fact]
    public void Only_what_changed_is_written()
    {
        Play(Open(out _), gold: 10, planks: 1);
        var before = File.GetLastWriteTimeUtc(Path.Combine(_folder, "QuietBundle"));

        Play(Open(out _), gold: 11, planks: 2);

        Assert.Equal(before, File.GetLastWriteTimeUtc(Path.Combine(_folder, "QuietBundle")));
    }

    /// <summary>
    /// Two passes are saved, and only the purse of the second is damaged. The pier has to go back
    /// as well: (10, 1) is a state that was once played, whereas (10, 2) would mix two. For null,
    /// the file is cut down to its first 44 characters.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("garbage that is no cipher text")]
    [InlineData(null)]
    public void A_damaged_file_brings_back_the_whole_save_before(string? damage)
    {
        Play(Open(out _), gold: 10, planks: 1);
        Play(Open(out _), gold: 20, planks: 2);
        var path = Path.Combine(_folder, "PurseBundle");
        File.WriteAllText(path, damage ?? File.ReadAllText(path)[..44]);

        var restored = Open(out _);

        Assert.Equal((10, 1), Amounts(restored));
        Assert.Empty(restored.Lost);
        // Opened once more, because the restored state must hold on the disk too.
        Assert.Equal((10, 1), Amounts(Open(out _)));
        Assert.True(File.Exists(path + ".damaged-1"));
    }

    [Fact]
    public void A_record_written_only_once_has_a_second_copy()
    {
        Play(Open(out _), gold: 10, planks: 1);
        File.WriteAllText(Path.Combine(_folder, "PurseBundle"), "broken");

        var saves = Open(out var complete);

        Assert.True(complete);
        Assert.Equal((10, 1), Amounts(saves));
    }

    [Fact]
    public void A_record_with_nothing_to_come_back_from_is_reported_and_kept()
    {
        Play(Open(out _), gold: 10, planks: 1);
        // Both the file and its copy are broken, so nothing is left to restore the purse from.
        foreach (var copy in (string[])["", ".bak"]) File.WriteAllText(Path.Combine(_folder, "PurseBundle" + copy), "broken");

        var saves = Open(out var complete);

        Assert.False(complete);
        Assert.Equal(["PurseBundle"], saves.Lost);
        // Only the purse falls back to its starting 300, and the pier keeps its plank.
        Assert.Equal((300, 1), Amounts(saves));
        Assert.Equal("broken", File.ReadAllText(Path.Combine(_folder, "PurseBundle.damaged-1")));
    }

    [Fact]
    public void A_record_older_than_the_reset_version_starts_fresh()
    {
        var saves = Open(out _);
        // One below the 13 that Open loads with, so the purse is dropped while the pier, still at
        // 13, stays.
        saves.GetBundle<PurseBundle>()!.SaveVersion = 12;
        Play(saves, gold: 10, planks: 1);

        Assert.Equal((300, 1), Amounts(Open(out _)));
    }

    [Fact]
    public void A_failed_pass_leaves_the_old_save_and_is_made_up_for_later()
    {
        var saves = Open(out _);
        Play(saves, gold: 10, planks: 1);
        // A folder in the place of the temporary file makes the pier's write fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(_folder, "PierBundle.tmp"));

        Play(saves, gold: 20, planks: 2);
        // The purse could have been written, but it stays at 10, since a pass counts for all of
        // its records or for none.
        Assert.Equal((10, 1), Amounts(Open(out _)));
        Assert.NotNull(saves.LastFailure);

        obstacle.Delete();
        saves.Save();
        Assert.True(saves.Flush());
        Assert.Null(saves.LastFailure);
        Assert.Equal((20, 2), Amounts(Open(out _)));
    }

    [Fact]
    public void Deleted_saves_stay_deleted()
    {
        var saves = Open(out _);
        Play(saves, gold: 10, planks: 1);
        // The second pass leaves an older state behind, which must not come back after deleting
        // either.
        Play(saves, gold: 20, planks: 1);

        saves.Delete();

        Assert.Equal((300, 0), Amounts(Open(out _)));
    }

    /// <summary>
    /// The types have to be registered before Load, which reports whether the save was complete.
    /// </summary>
    ManagedBundleSystem Open(out bool complete)
    {
        var saves = new ManagedBundleSystem(EasyFile.In(_folder));
        foreach (var type in (Type[])[typeof(PurseBundle), typeof(PierBundle), typeof(QuietBundle)]) saves.Register(type);
        complete = saves.Load(13);
        return saves;
    }

    /// <summary>
    /// Flush comes after Save so that the files can be looked at right away. Its result is not
    /// checked here, as one test expects the pass to fail.
    /// </summary>
    static void Play(ManagedBundleSystem saves, double gold, int planks)
    {
        saves.GetBundle<PurseBundle>()!.gold = gold;
        saves.GetBundle<PierBundle>()!.planks = planks;
        saves.Save();
        saves.Flush();
    }

    static (double Gold, int Planks) Amounts(ManagedBundleSystem saves) =>
        (saves.GetBundle<PurseBundle>()!.gold, saves.GetBundle<PierBundle>()!.planks);
}
