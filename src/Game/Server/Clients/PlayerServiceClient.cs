using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class PlayerServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IPlayerService)), IPlayerService
{
    public Task<ResponseBase> DeleteAsync(string bundleId, string veskoId) => CallAsync<(string, string), ResponseBase>((bundleId, veskoId));
}
