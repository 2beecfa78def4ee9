/*
 * Leads the editor's platform adapter through guest login, login and logout, each step starting
 * from the state that the one before left in the static LoginHelper.
 */
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Tests.Services.Platform;

public class EditorAdapterTests
{
    [Fact]
    public async Task Everybody_gets_in_as_who_they_say_they_are_and_leaves_nothing_behind()
    {
        var own = LoginHelper.UID;
        // Reading the id twice has to give the same one, even before anybody logs in.
        Assert.Equal(own, LoginHelper.UID);

        IGameAdapter platform = new EditorAdapter();
        Assert.True(await platform.LoginGuest("u0"));
        Assert.False(platform.IsLoggedIn);
        Assert.True(await platform.Login("u1"));
        Assert.Equal(("u1", true, true), (LoginHelper.UID, platform.IsLoggedIn, platform.IsGuestUser));

        platform.Logout();
        Assert.Equal((false, false), (platform.IsLoggedIn, platform.IsAuthenticated));
        // After the logout a new id is in place, not an empty one and none of those used before.
        Assert.DoesNotContain(LoginHelper.UID, new[] { own, "u0", "u1", "" });
    }
}
