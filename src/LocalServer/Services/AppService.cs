using MessagePack;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

sealed class AppService(TimeProvider clock)
{
    const int WeeklyBoard = 1;

    public void Map(RpcRoutes routes)
    {
        routes.Map<Nil, DateTimeOffset>("/IAppService/GetTimeNowAsync", _ => clock.GetUtcNow());
        routes.MapSignedIn<Nil, AppStatusResponse>("/IAppService/GetStatusAsync", (_, _) => new AppStatusResponse
        {
            ClosingTimes = [new LeaderboardClosingTimeDto { LeaderboardType = WeeklyBoard, ClosingTime = WeekEnd(clock.GetUtcNow()) }],
        });
        routes.MapSignedIn<Nil, string>("/IGreeterService/HelloAsync", (account, _) => $"Hello {account.Nickname}");
    }

    /// <summary>Sunday, one minute before midnight: the game shows the hour after adding that minute.</summary>
    static DateTimeOffset WeekEnd(DateTimeOffset now)
    {
        var today = new DateTimeOffset(now.UtcDateTime.Date, TimeSpan.Zero);
        var end = today.AddDays((7 - (int)now.UtcDateTime.DayOfWeek) % 7 + 1).AddMinutes(-1);
        return end > now ? end : end.AddDays(7);
    }
}
