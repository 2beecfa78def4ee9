/*
 * Client of the app service, whose methods all use CallAsync; two of them send no argument and so
 * name only the response type.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class AppServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IAppService)), IAppService
{
    public Task<AppStatusResponse> GetStatusAsync() => CallAsync<AppStatusResponse>();

    public Task<DateTimeOffset> GetTimeNowAsync() => CallAsync<DateTimeOffset>();

    public Task<DouYinID> GetDouYinID(string code) => CallAsync<string, DouYinID>(code);
}
