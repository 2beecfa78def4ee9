/*
 * Checks how a save in the server's storage is judged when it is read back: good, unreadable,
 * absent, or unknown when the server can't be asked. Load makes a new use case for each call, so
 * whatever it knows of earlier uploads has to come from the device's preferences. Package and
 * Record give the shape that a whole save must have.
 */
using System.Text;
using Quellor.Game.App.Settings;
using Quellor.Game.Save;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

public sealed class CloudSaveTests
{
    /// <summary>
    /// Has both records of Package. Their levels differ from each other and from 0, so a mixed-up
    /// or unread field shows.
    /// </summary>
    const string Whole = """{"first":{"level":3},"second":{"level":4}}""";

    [Fact]
    public async Task A_save_comes_back_with_its_time_and_is_known_as_this_devices_own()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        var preferences = new GamePreferenceRepository(device.Preferences, new EncryptedPrefs(device.Preferences));
        Assert.Equal(CloudCopyState.None, (await Load(device)).State);

        var save = new StorageSaveUseCase(device.Storage, preferences, new UploadHistory(device.Preferences), device.Notices);
        Assert.Equal(ServiceStatusCode.Ok, await save.Execute(Encoding.UTF8.GetBytes(Whole), forceSave: true));

        var copy = await Load(device);
        // IsOurs rests on the upload history. Load opens a new one over the same preferences, so
        // the upload must have been written down there.
        Assert.Equal((CloudCopyState.Good, true), (copy.State, copy.IsOurs));
        Assert.Equal(4, copy.Package!.second.level);
        Assert.Equal(preferences.SaveDataTime, copy.Time);
        var asked = await new StorageGetLastModifiedDateUseCase(device.Storage, device.Notices).Execute();
        Assert.Equal((CloudCopyState.Good, copy.Time), asked);
    }

    [Theory]
    [InlineData("""{"first":{"level":3}}""")] // a record is missing
    [InlineData("""{"first":{"lev""")]
    [InlineData("")]
    public async Task A_copy_that_is_not_whole_is_never_taken_for_a_save(string text)
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        // Goes straight to the storage, because the broken text has to arrive there as it is.
        await device.Storage.CreateStorageAsync(new StorageDto { Name = "Default", Bytes = Encoding.UTF8.GetBytes(text) });

        Assert.Equal((CloudCopyState.Unreadable, null), ((await Load(device)).State, (await Load(device)).Package));
    }

    [Fact]
    public async Task A_server_that_can_not_be_asked_is_no_server_without_a_copy()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        await device.Host.DisposeAsync();
        // Queued before loading, as the answer to the question whether to connect again. Without a
        // server the result must be Unknown; None would claim that no copy exists.
        device.Notices.ReconnectAnswers.Enqueue(false);

        Assert.Equal(CloudCopyState.Unknown, (await Load(device)).State);
    }

    static Task<CloudCopy<Package>> Load(TestDevice device) =>
        new StorageLoadUseCase(device.Storage, new UploadHistory(device.Preferences), device.Notices).Execute<Package>();

    public sealed class Package
    {
        /// <summary>
        /// Starts as an object and not as null, so a record missing from the text can't be
        /// recognised by a null here.
        /// </summary>
        public Record first = new();
        public Record second = new();
    }

    public sealed class Record
    {
        public int level;
    }
}
