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
        foreach (var player in new[] { device, other })
        {
            await player.SignUpAsync(player == device ? "Marlin" : "Nemo");
            await player.SignInAsync();
        }
        var players = new PlayerServiceClient(device.Client.CreateSignedInPipe());
        Assert.Equal(ServiceStatusCode.NotFound, (await players.DeleteAsync("quellor", other.Account.VeskoId)).StatusCode);
        Assert.Equal(ServiceStatusCode.Ok, (await players.DeleteAsync("quellor", device.Account.VeskoId)).StatusCode);

        Assert.NotEqual(ServiceStatusCode.Ok, await device.SignInAsync());
        Assert.Equal(ServiceStatusCode.Ok, await other.SignInAsync());
        Assert.All(Directory.GetFiles(Path.GetDirectoryName(device.ServerFile)!, "server.json*"), file => Assert.DoesNotContain("Marlin", File.ReadAllText(file)));
    }

    [Fact]
    public async Task A_gift_code_brings_its_present_once()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        await device.SignInAsync();
        var accounts = new AccountServiceClient(device.Client.CreateSignedInPipe());
        var mailbox = new MailboxServiceClient(device.Client.CreateSignedInPipe());
        var before = (await mailbox.SearchValid(0, 100)).TotalCount;
        foreach (var (code, status) in new[] { (" gull 4471 ", ServiceStatusCode.Ok), ("GULL-4471", ServiceStatusCode.MaUsed), ("OLD-TIDE", ServiceStatusCode.MaOutTime), ("GULL", ServiceStatusCode.MaNot) })
            Assert.Equal(status, (await accounts.ReqDuiHuanMa("", code)).StatusCode);
        Assert.Equal(before + 1, (await mailbox.SearchValid(0, 100)).TotalCount);

        var present = await accounts.ReqDuiHuanMa("", "STARS-IN-MY-POCKET");
        var orders = await accounts.CheckOrderState("");
        Assert.Equal((present.TransactionId, "coins_0060"), (Assert.Single(orders.OrderId!), Assert.Single(orders.Product!)));
    }
}
