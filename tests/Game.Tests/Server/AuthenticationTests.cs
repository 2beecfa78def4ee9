/*
 * Tests how a device gets, renews and stores its access tokens, using a TestDevice that holds both
 * the client and its server. Signing up fetches no token; the first service call does, and later
 * calls renew it or sign in afresh when it has run out or is refused. The tests move a TestClock
 * or plant a token to bring about each case, and then look at device.Tokens.
 */
using Grpc.Core;
using Quellor.Game.Server.Clients;

namespace Quellor.Game.Tests.Server;

public sealed class AuthenticationTests
{
    [Fact]
    public void The_first_call_signs_in_and_an_expired_token_is_renewed_once_for_all() => FrameLoop.Run(async () =>
    {
        var thread = Environment.CurrentManagedThreadId;
        var clock = new TestClock();
        await using var device = new TestDevice(clock);
        await device.SignUpAsync("Marlin");
        Assert.Null(device.Tokens.Token);

        await device.Storage.GetStorageAsync("Default");
        var first = device.Tokens.Token;
        Assert.NotNull(first);

        clock.Now += TimeSpan.FromHours(2); // past the access token's end, not the pair's
        // Five calls start together while the token is expired, so they all meet the renewal at
        // the same time and all have to succeed.
        await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => device.Storage.GetStorageAsync("Default")));
        Assert.NotEqual(first, device.Tokens.Token);

        clock.Now += TimeSpan.FromDays(40); // past the pair's end: signs in afresh
        await device.Storage.GetStorageAsync("Default");
        Assert.False(device.Tokens.IsExpired);
        // Holds only if every continuation came back to the thread that steps the loop in
        // FrameLoop.Run.
        Assert.Equal(thread, Environment.CurrentManagedThreadId);
    });

    [Fact]
    public async Task A_refused_renewal_ends_in_a_new_sign_in()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        // The far expiry makes the token look valid to the client, so it is the server's refusal
        // that has to set off the new sign-in.
        device.Tokens.Update("forged", "forged too", DateTimeOffset.MaxValue);

        Assert.Null((await device.Storage.GetStorageAsync("Default")).StorageDto);
        Assert.NotEqual("forged", device.Tokens.Token);
    }

    [Fact]
    public async Task Tokens_are_there_after_a_restart_of_the_game_and_unreadable_on_the_disk()
    {
        await using var device = new TestDevice();
        await device.EnterAsync("Marlin");
        var token = device.Tokens.Token!;

        // Clear stands in for the restart: the token that Load brings back can then only come from
        // storage.
        device.Tokens.Clear();
        device.Tokens.Load();

        Assert.Equal(token, device.Tokens.Token);
        Assert.False(device.Tokens.IsExpired);
        Assert.DoesNotContain(token, await File.ReadAllTextAsync(Path.Combine(Path.GetDirectoryName(device.ServerFile)!, "preferences.json")));
        Assert.DoesNotContain(token, await File.ReadAllTextAsync(device.ServerFile));
    }

    [Fact]
    public async Task What_the_server_does_not_serve_fails_alone()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        var pipe = device.Client.CreateSignedInPipe();

        var failure = await Assert.ThrowsAsync<RpcException>(() => new AccountServiceClient(pipe).OneGMOrder("", ""));
        Assert.Equal(StatusCode.Unimplemented, failure.StatusCode);
        // The same pipe goes on serving other calls after the failure, still signed in as Marlin.
        Assert.Equal("Hello Marlin", await new GreeterServiceClient(pipe).HelloAsync());
        Assert.NotEmpty((await new MailboxServiceClient(pipe).SearchValid(0, 100)).Data!);
        await new LeagueServiceClient(pipe).ReportScoreAsync(12, 6001, 1);
    }
}
