/*
 * Tests what happens to a call when the server is gone, slow or failing. The first two tests stop
 * or dispose the host of a real TestDevice; the others run one filter alone, with Fail as the next
 * step in the chain. What decides is the status code and whether the RpcCall is marked repeatable.
 * _sends counts the attempts, _clock the waits and the notices what the player was asked.
 */
using Grpc.Core;
using Quellor.Game.Server;
using Quellor.Game.Server.Clients;
using Quellor.Game.Server.Filters;
using Quellor.Wire;

namespace Quellor.Game.Tests.Server;

public sealed class LostConnectionTests
{
    static readonly RpcCall Repeatable = new("IStorageService/CreateStorageAsync", [], IsRepeatable: true);
    static readonly RpcCall Once = new("IMailboxService/TakeItems", [], IsRepeatable: false);

    readonly TestNotices _notices = new();
    readonly TestClock _clock = new();
    int _sends;

    [Fact]
    public async Task An_upload_survives_a_server_that_stops_in_its_middle()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        var storage = device.Storage;
        var save = new byte[8 << 20];
        Random.Shared.NextBytes(save);
        // Signs in beforehand, so that the stop below meets the upload and not the sign-in.
        await storage.GetStorageAsync("Default");

        var upload = storage.CreateStorageAsync(new StorageDto { Name = "Default", Bytes = save });
        await device.Host.StopAsync();

        // The test never starts the host again itself, yet the upload and the read after it
        // succeed.
        Assert.Equal(ServiceStatusCode.Ok, (await upload).StatusCode);
        Assert.Equal(save, (await storage.GetStorageAsync("Default")).StorageDto!.Bytes);
        Assert.Empty(device.Notices.Told);
    }

    [Fact]
    public async Task A_server_that_can_not_start_is_a_question_to_the_player()
    {
        await using var device = new TestDevice();
        await device.Host.DisposeAsync();
        // Yes to the first question brings another attempt, which fails and asks again; the no
        // then lets the error through.
        device.Notices.ReconnectAnswers.Enqueue(true);
        device.Notices.ReconnectAnswers.Enqueue(false);

        var failure = await Assert.ThrowsAsync<RpcException>(() => new AccountServiceClient(device.Client.CreatePipe()).GetAge(""));

        Assert.Equal(StatusCode.Unavailable, failure.StatusCode);
        Assert.Equal(["reconnect?", "reconnect?"], device.Notices.Told);
    }

    [Theory]
    [InlineData(StatusCode.DeadlineExceeded, true, 5)]
    [InlineData(StatusCode.DeadlineExceeded, false, 1)] // may have been carried out
    [InlineData(StatusCode.Internal, true, 1)]
    public async Task Only_repeatable_calls_that_took_too_long_are_sent_again(StatusCode status, bool isRepeatable, int sends)
    {
        var filter = new RetryFilter(5, _clock);

        await Assert.ThrowsAsync<RpcException>(() => filter.SendAsync(isRepeatable ? Repeatable : Once, Fail(status)));

        Assert.Equal(sends, _sends);
        // The 5 given to the filter counts sends, not repeats: five sends have four waits between
        // them, and a single send has none.
        Assert.Equal(sends - 1, _clock.Waits);
    }

    [Fact]
    public async Task What_must_not_happen_twice_is_not_repeated_after_a_lost_answer()
    {
        var filter = new ReconnectFilter(new LostConnection(_notices), _clock);

        await Assert.ThrowsAsync<RpcException>(() => filter.SendAsync(Once, Fail(StatusCode.Unavailable)));

        Assert.Equal(1, _sends);
        Assert.Empty(_notices.Told);
    }

    /// <summary>
    /// Counts the attempt before it throws, and throws straight from the delegate rather than
    /// through a faulted task.
    /// </summary>
    Func<RpcCall, Task<byte[]>> Fail(StatusCode status) => _ =>
    {
        _sends++;
        throw new RpcException(new Status(status, ""));
    };
}
