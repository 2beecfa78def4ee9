/*
 * Tests accounts, notices and gift codes against a running server, through the same clients that
 * the game uses. Each test makes its own TestDevice and enters with a name where it needs an
 * account, then calls the services through that device's signed-in pipe. A second device built on
 * the first one's Host meets it at the same server. Some tests also read or write files beside the
 * server's own file, or dispose of the Host to see how the game copes alone.
 */
using Quellor.Game.Lobby.Notices;
using Quellor.Game.Server.Clients;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

/// <summary>What becomes of accounts at the real server.</summary>
public sealed class AccountLifeTests
{
    [Fact]
    public async Task A_deleted_account_is_gone_everywhere_and_only_ones_own_can_be_deleted()
    {
        await using var device = new TestDevice();
        await using var other = new TestDevice(harbour: device.Host);
        await device.EnterAsync("Marlin");
        await other.EnterAsync("Nemo");
        var players = new PlayerServiceClient(device.Client.CreateSignedInPipe());
        // The foreign account is tried first, while the caller still has one of its own. The
        // answer is NotFound, the same as for an account that does not exist.
        Assert.Equal(ServiceStatusCode.NotFound, (await players.DeleteAsync("quellor", other.Account.VeskoId)).StatusCode);
        Assert.Equal(ServiceStatusCode.Ok, (await players.DeleteAsync("quellor", device.Account.VeskoId)).StatusCode);

        Assert.NotEqual(ServiceStatusCode.Ok, await device.SignInAsync());
        // The other player still gets in, so the refused deletion had no effect and the accepted
        // one touched only its own account.
        Assert.Equal(ServiceStatusCode.Ok, await other.SignInAsync());
        // The pattern also takes in files whose names go on after server.json, so the name must be
        // gone from copies beside the main file too.
        Assert.All(Directory.GetFiles(Path.GetDirectoryName(device.ServerFile)!, "server.json*"), file => Assert.DoesNotContain("Marlin", File.ReadAllText(file)));
    }

    [Fact]
    public async Task Players_see_and_change_their_own_account_alone()
    {
        await using var device = new TestDevice();
        await using var other = new TestDevice(harbour: device.Host);
        await device.EnterAsync("Marlin");
        await other.EnterAsync("Nemo");
        var players = new PlayerServiceClient(device.Client.CreateSignedInPipe());
        var own = (await players.GetAsync("quellor", device.Account.VeskoId))!;
        // The refresh token is left out of the answer, even when players ask for their own
        // account.
        Assert.Equal(("Marlin", null), (own.Nickname, own.RefreshToken));
        Assert.Null(await players.GetAsync("quellor", other.Account.VeskoId));

        (own.Nickname, own.AvatarIndex) = ("Finn", 9003);
        Assert.Equal(ServiceStatusCode.Ok, (await players.UpdateAsync(own)).StatusCode);
        // Read again from the server, because the changed object in hand would show the new name
        // even if nothing had been stored.
        Assert.Equal("Finn", (await players.GetAsync("quellor", own.VeskoId!))!.Nickname);
        // The pipe belongs to one player and the id to the other; the id in the request must not
        // decide whose account is changed.
        Assert.NotEqual(ServiceStatusCode.Ok, (await players.UpdateAsync(new() { VeskoId = other.Account.VeskoId, Nickname = "Ha" })).StatusCode);
    }

    [Fact]
    public async Task Deletion_by_mail_needs_an_address()
    {
        await using var device = new TestDevice();
        await device.EnterAsync("Marlin");
        var accounts = new AccountServiceClient(device.Client.CreateSignedInPipe());
        Assert.NotEqual(ServiceStatusCode.Ok, (await accounts.ReservedDeletionAsync("me")).StatusCode);
        // The refused request must leave the account alive, and this sign-in proves it. After the
        // accepted one below, the next sign-in already fails.
        Assert.Equal(ServiceStatusCode.Ok, await device.SignInAsync());
        Assert.Equal(ServiceStatusCode.Ok, (await accounts.ReservedDeletionAsync("me@harbour.example")).StatusCode);
        Assert.NotEqual(ServiceStatusCode.Ok, await device.SignInAsync());
    }

    [Fact]
    public async Task The_keepers_notice_is_read_out_as_it_stands()
    {
        await using var device = new TestDevice();
        var (notice, file) = (new Maintenance(), Path.Combine(Path.GetDirectoryName(device.ServerFile)!, "notice.txt"));
        // Expected are Active, CantPlay and Desc. "Closed:" at the front bars play and is cut off
        // with the space behind it. Each "<" becomes "‹", so no tag is left in the text, while ">"
        // stays. A blank file means no notice at all.
        foreach (var (text, expected) in new[] { ("Regatta on Sunday!", (true, false, "Regatta on Sunday!")), ("Closed: <b>storm</b>", (true, true, "‹b>storm‹/b>")), (" ", (false, false, "")) })
        {
            File.WriteAllText(file, text);
            await notice.UpdateAsync(device.Client);
            Assert.Equal(expected, (notice.Active, notice.CantPlay, notice.Desc));
        }
        File.WriteAllText(file, "Fog");
        await notice.UpdateAsync(device.Client);
        await device.Host.DisposeAsync();
        await notice.UpdateAsync(device.Client); // nobody answers
        // A failed request neither throws nor clears anything: the last notice read stays in
        // force.
        Assert.Equal("Fog", notice.Desc);
    }

    [Fact]
    public async Task Nobody_who_leaves_waits_for_a_server_that_is_gone()
    {
        await using var device = new TestDevice();
        await device.EnterAsync("Marlin");
        await device.Host.DisposeAsync();
        // WaitAsync throws after ten seconds, so a goodbye that hangs fails the test instead of
        // blocking the run. The player must not be told anything about it either.
        await device.Client.SayGoodbyeAsync().WaitAsync(TimeSpan.FromSeconds(10));
        Assert.Empty(device.Notices.Told);
    }

    [Fact]
    public async Task A_gift_code_brings_its_present_once()
    {
        await using var device = new TestDevice();
        await device.EnterAsync("Marlin");
        var accounts = new AccountServiceClient(device.Client.CreateSignedInPipe());
        var mailbox = new MailboxServiceClient(device.Client.CreateSignedInPipe());
        // Counted beforehand because the mailbox need not be empty after entering; only the
        // difference matters.
        var before = (await mailbox.SearchValid(0, 100)).TotalCount;
        // The order counts. The first spelling, with outer spaces, small letters and a space for
        // the hyphen, is accepted as GULL-4471 and uses it up, so the proper spelling then finds
        // it used. "GULL" alone is no code.
        foreach (var (code, status) in new[] { (" gull 4471 ", ServiceStatusCode.Ok), ("GULL-4471", ServiceStatusCode.MaUsed), ("OLD-TIDE", ServiceStatusCode.MaOutTime), ("GULL", ServiceStatusCode.MaNot) })
            Assert.Equal(status, (await accounts.ReqDuiHuanMa("", code)).StatusCode);
        Assert.Equal(before + 1, (await mailbox.SearchValid(0, 100)).TotalCount);

        // This code brings an order instead of a mail: the transaction id in the answer is the one
        // that CheckOrderState then lists, with its product.
        var present = await accounts.ReqDuiHuanMa("", "STARS-IN-MY-POCKET");
        var orders = await accounts.CheckOrderState("");
        Assert.Equal((present.TransactionId, "coins_0060"), (Assert.Single(orders.OrderId!), Assert.Single(orders.Product!)));
    }
}
