/*
 * Checks who may start the game and how payments are passed on by TapTapHelper, with the test
 * class as the platform. _user and _code decide what the platform answers next, while _watched and
 * _paid collect what it was asked. StartProtection calls back at once, so CanStartGame can be read
 * as soon as a login has finished.
 */
using Quellor.Game.App.Settings;
using Quellor.Game.Services.Platform;

namespace Quellor.Game.Tests.Services.Platform;

public sealed class TapTapHelperTests : ITapTapPlatform
{
    readonly List<string> _watched = [];
    readonly List<int> _paid = [];
    string? _user;
    int _code = TapTapHelper.Accepted;

    public int AgeRange => 16;

    [Fact]
    public async Task Each_user_is_checked_once_and_again_after_leaving()
    {
        var helper = new TapTapHelper(this);
        Assert.Null(await helper.Login());
        Assert.False(helper.CanStartGame);

        _user = "grown-up";
        await helper.Login();
        // The same user again: no second check may start, which is why "grown-up" stands only once
        // in _watched.
        await helper.CheckLogin();
        Assert.True(helper.CanStartGame);
        Assert.Equal(16, ConfigHelper.UserAge);

        _user = "child";
        _code = 1030; // outside the hours in which minors may play
        await helper.Login();
        Assert.False(helper.CanStartGame);

        // Leaving makes the helper forget whom it checked, so the same child is checked a second
        // time.
        helper.LeaveGame();
        await helper.Login();
        Assert.Equal(["grown-up", "child", "child"], _watched);
    }

    [Fact]
    public async Task Payments_are_counted_in_hundredths()
    {
        Assert.True(await new TapTapHelper(this).SubmitPayResult(6));
        // 6 becomes 600. It appears twice because the limit is asked for first, and
        // CheckPayLimitAsync notes its amount in the same list as the payment.
        Assert.Equal([600, 600], _paid);
    }

    Task<TapTapLoginInfo?> ITapTapPlatform.GetCurrentUserAsync() => Task.FromResult(_user is null ? null : new TapTapLoginInfo(_user, _user));

    Task<TapTapLoginInfo?> ITapTapPlatform.LoginAsync() => ((ITapTapPlatform)this).GetCurrentUserAsync();

    Task ITapTapPlatform.LogoutAsync() => Task.CompletedTask;

    void ITapTapPlatform.StartProtection(string objectId, Action<int, string> callback)
    {
        _watched.Add(objectId);
        callback(_code, "");
    }

    void ITapTapPlatform.EnterGame()
    {
    }

    void ITapTapPlatform.LeaveGame()
    {
    }

    Task<bool> ITapTapPlatform.SubmitPayResultAsync(int fen)
    {
        _paid.Add(fen);
        return Task.FromResult(true);
    }

    Task<bool> ITapTapPlatform.CheckPayLimitAsync(int fen) => ((ITapTapPlatform)this).SubmitPayResultAsync(fen);
}
