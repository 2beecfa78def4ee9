/*
 * Tests which preferences survive leaving an account. Each Open builds a new store on the same
 * file, so a value seen by the next repository must have been written to disk.
 */
using Quellor.Engine;
using Quellor.Game.App.Settings;
using Quellor.Game.Storage;

namespace Quellor.Game.Tests.App;

public sealed class GamePreferenceRepositoryTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("preferences");

    GamePreferenceRepository Open()
    {
        var store = new PrefsFacade(Path.Combine(_folder.FullName, "preferences.json"));
        return new GamePreferenceRepository(store, new EncryptedPrefs(store));
    }

    [Fact]
    public void Leaving_an_account_forgets_its_traces_and_keeps_the_settings()
    {
        var time = new DateTime(2026, 5, 4, 3, 2, 1, DateTimeKind.Utc);
        var first = Open();
        // The defaults of an empty file.
        Assert.Equal((1f, 60, true, 0), (first.BgmVolume, first.FramePerSeconds, first.AutoTryAtBossWave, first.UserAge));
        Assert.Null(first.SaveDataTime);
        (first.BgmVolume, first.UserAge, first.AutoTryAtBossWave, first.SaveDataTime) = (0.25f, 30, false, time);
        first.Save();

        var second = Open();
        Assert.Equal((0.25f, 30, false, time), (second.BgmVolume, second.UserAge, second.AutoTryAtBossWave, second.SaveDataTime));
        // No Save follows, so Delete has to write by itself. Age and save time fall back to their
        // defaults, while volume and the boss wave setting stay.
        second.Delete();

        var third = Open();
        Assert.Equal((0.25f, 0, false, null), (third.BgmVolume, third.UserAge, third.AutoTryAtBossWave, third.SaveDataTime));
    }

    public void Dispose() => _folder.Delete(true);
}
