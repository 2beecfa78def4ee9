/*
 * Tests how an account gets onto a device: by signing up, by signing in again, and by linking a
 * social login. The tests run the use cases against the server behind TestDevice and then compare
 * what device.Account holds. Messages to the player are collected in device.Notices. Refusals
 * matter as much as successes, since a failed step must not cost the player the account already
 * there.
 */
using Quellor.Game.Account.Linking;
using Quellor.Game.Account.SignIn;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

public sealed class SignUpTests
{
    [Fact]
    public async Task A_refused_sign_up_leaves_the_account_on_the_device()
    {
        await using var device = new TestDevice();
        await device.SignUpAsync("Marlin");
        var id = device.Account.VeskoId;

        var social = new SignUpWithSocialUseCase(device.Accounts, device.Account, device.Tokens, device.Notices);
        // The empty user id gets the sign-up refused. The account from before must then stand
        // unchanged, without even the new login type.
        Assert.Equal(ServiceStatusCode.Unknown, await social.Execute("Other", SocialCredentialType.TapTap, userId: "", name: ""));

        Assert.Equal((id, "Marlin"), (device.Account.VeskoId, device.Account.Nickname));
        Assert.Equal(SocialCredentialType.None, device.Account.SocialCredentialType);
    }

    [Fact]
    public async Task No_name_is_endless_and_the_player_is_never_locked_out()
    {
        await using var device = new TestDevice();
        // Both names are refused, but with different answers: 1000 letters give Cancelled, 1 <<
        // 20, about a million, give Unknown. The 101 good sign-ups that follow must each still
        // succeed.
        Assert.Equal(ServiceStatusCode.Cancelled, await device.SignUpAsync(new string('x', 1000)));
        Assert.Equal(ServiceStatusCode.Unknown, await device.SignUpAsync(new string('x', 1 << 20)));
        for (var i = 0; i < 101; i++) Assert.Equal(ServiceStatusCode.Ok, await device.SignUpAsync("Marlin"));
    }

    [Fact]
    public async Task The_server_learns_what_the_angler_wears()
    {
        await using var device = new TestDevice();
        await device.EnterAsync("Marlin");
        await new ChangeAvatarUseCase(new Game.Server.Clients.AccountServiceClient(device.Client.CreateSignedInPipe()), device.Account, device.Notices).Execute(9003);
        // Wipes the local value, so that 9003 can only come back from the server with the sign-in.
        device.Account.AvatarIndex = 0;
        await device.SignInAsync();
        Assert.Equal((9003, "Marlin"), (device.Account.AvatarIndex, device.Account.Nickname));
    }

    [Fact]
    public async Task An_unknown_account_leads_to_registration_and_deletes_nothing()
    {
        await using var device = new TestDevice();
        device.Account.VeskoId = "gone";

        Assert.Equal(ServiceStatusCode.Unknown, await device.SignInAsync());

        // The order is part of the check: first the message, then the way to registration. The id
        // stays on the device.
        Assert.Equal(["DESC_ACCOUNT_NOT_EXIST", "registration"], device.Notices.Told);
        Assert.Equal("gone", device.Account.VeskoId);
    }

    [Fact]
    public async Task A_social_login_moves_to_the_account_that_the_player_chooses()
    {
        await using var device = new TestDevice();
        // A function and not an object, so that each link gets a pipe made after the sign-up
        // before it.
        var link = () => new LinkSocialUseCase(
            new Game.Server.Clients.AccountServiceClient(device.Client.CreateSignedInPipe()), device.Account, device.Tokens, device.Notices);
        var exists = new ExistSocialAccountUseCase(device.Accounts, device.Account, device.Notices);

        await device.SignUpAsync("First");
        var first = device.Account.VeskoId;
        Assert.False(await exists.Execute(SocialCredentialType.TapTap, "tap"));
        // UseSource keeps the account on the device and ties the login to it, so the id is still
        // the first one.
        await link().Execute(SocialCredentialType.TapTap, "tap", "Tap", AccountLinkType.UseSource);
        Assert.True(await exists.Execute(SocialCredentialType.TapTap, "tap"));
        Assert.Equal(first, device.Account.VeskoId);
        // This answer does not give away the owner's id; FindAsync below does find the owner.
        Assert.Null((await device.Accounts.GetSocialAccountAsync("", SocialCredentialType.TapTap, "tap")).VeskoId);
        Assert.Equal((first, "First"), await exists.FindAsync(SocialCredentialType.TapTap, "tap") is { } owner ? (owner.VeskoId, owner.Nickname) : default);

        await device.SignUpAsync("Second");
        // The login already belongs to First. UseDest therefore leaves Second behind and moves the
        // device to First.
        await link().Execute(SocialCredentialType.TapTap, "tap", "Tap", AccountLinkType.UseDest);
        Assert.Equal((first, "First"), (device.Account.VeskoId, device.Account.Nickname));
        // A request to the storage succeeds, so the device holds working tokens after the move and
        // not just another id.
        Assert.True((await device.Storage.GetStorageAsync("Default")).StatusCode == ServiceStatusCode.Ok);
    }
}
