/*
 * Answers the game's questions about the time, its status and a greeting, with lambdas that Map
 * registers. The time can be asked without signing in; the other two need an account.
 */
using MessagePack;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.League;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

sealed class AppService(Prizes prizes, TimeProvider clock)
{
    const int WeeklyBoard = 1;

    public void Map(RpcRoutes routes)
    {
        routes.Map<Nil, DateTimeOffset>("/IAppService/GetTimeNowAsync", _ => clock.GetUtcNow());
        routes.MapSignedIn<Nil, AppStatusResponse>("/IAppService/GetStatusAsync", (account, _) =>
        {
            // Comes before HasMail looks into the account's letters, so a letter it adds is
            // already counted in this answer.
            prizes.HandOut();
            return new AppStatusResponse
            {
                HasMail = MailboxService.HasMail(account, clock.GetUtcNow()),
                ClosingTimes = [new LeaderboardClosingTimeDto { LeaderboardType = WeeklyBoard, ClosingTime = Season.At(WeeklyBoard, clock.GetUtcNow()).Closing }],
            };
        });
        routes.MapSignedIn<Nil, string>("/IGreeterService/HelloAsync", (account, _) => $"Hello {account.Nickname}");
    }
}
