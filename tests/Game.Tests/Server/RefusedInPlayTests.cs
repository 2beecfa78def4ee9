/*
 * Checks that a sign-in refused in the middle of play first tells the player the reason that
 * belongs to the status code and then leads to registration, using an otherwise empty subclass to
 * reach the base's error handling.
 */
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Server;

public sealed class RefusedInPlayTests
{
    [Theory]
    [InlineData(ServiceStatusCode.BlockedUser, "DESC_SIGNIN_BLOCKED")]
    [InlineData(ServiceStatusCode.DeletedUser, "DESC_SIGNIN_DELETED")]
    public async Task Whom_the_server_turns_away_during_play_hears_why_and_comes_to_the_title(ServiceStatusCode code, string term)
    {
        var notices = new TestNotices();
        await new Anything(notices).RpcExceptionAsync(new SignInRefusedException(new() { StatusCode = code }));
        Assert.Equal([term, "registration"], notices.Told);
    }

    sealed class Anything(IServerNotices notices) : ServerServiceUseCaseBase(notices);
}
