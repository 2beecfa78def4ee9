/*
 * Plays one guest through a whole run against a real local server: sign-up, sign-in, upload of a
 * save, a stop of the server and a download. TestDevice supplies both ends, and the steps build on
 * each other, because the last reads can only match if the save and the account outlive the stop.
 */
using System.Diagnostics;
using System.Text;
using Quellor.Wire;
using Xunit.Abstractions;

namespace Quellor.Game.Tests.Server;

/// <summary>Run it with <c>--logger "console;verbosity=detailed"</c> to read along.</summary>
public sealed class ServerRunTests(ITestOutputHelper console)
{
    [Fact]
    public async Task A_guest_gets_the_cloud_save_back_after_a_server_restart()
    {
        await using var device = new TestDevice();
        var start = Stopwatch.GetTimestamp();
        var time = await device.Client.GetServerTimeNowAsync();
        console.WriteLine($"server answers {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F0} ms after the first question: {time}");

        Assert.Equal(ServiceStatusCode.Ok, await device.SignUpAsync("Marlin"));
        Assert.Equal(ServiceStatusCode.Ok, await device.SignInAsync());
        console.WriteLine($"signed in as {device.Account.Nickname} ({device.Account.VeskoId})");

        // A new player has no save yet, which proves that the bytes read further down are the ones
        // written here.
        Assert.Null((await device.Storage.GetStorageAsync("Default")).StorageDto);
        var save = Encoding.UTF8.GetBytes("""{"avatarBundle":{"SaveVersion":13}}""");
        var kept = await device.Storage.CreateStorageAsync(new StorageDto { Name = "Default", Bytes = save });
        console.WriteLine($"kept {save.Length} bytes at {kept.LastModifiedDate:O}");

        // Nothing here starts the server again, so the next storage call has to succeed without
        // help from the test.
        await device.Host.StopAsync();
        console.WriteLine("server stopped");

        var restored = (await device.Storage.GetStorageAsync("Default")).StorageDto!;
        console.WriteLine($"restored {restored.Bytes!.Length} bytes of {restored.LastModifiedDate:O}");
        Assert.Equal(save, restored.Bytes);
        Assert.Equal(kept.LastModifiedDate, restored.LastModifiedDate);
        Assert.Equal(kept.LastModifiedDate, (await device.Storage.GetLastModifiedDateAsync("Default")).LastModifiedDate);
        // The stop has to stay hidden from the player: a question about reconnecting would be kept
        // in Told.
        Assert.Empty(device.Notices.Told);
    }
}
