using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

sealed class MailboxService
{
    public void Map(RpcRoutes routes) =>
        routes.MapSignedIn<(int Skip, int Limit), MailSearchResponse>("/IMailboxService/SearchValid", (_, _) => new() { Data = [] });
}
