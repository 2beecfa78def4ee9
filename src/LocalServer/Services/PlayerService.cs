using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Deletes accounts, each at its own player's wish alone.</summary>
sealed class PlayerService(ServerStore store)
{
    public void Map(RpcRoutes routes) => routes.MapSignedIn<(string BundleId, string VeskoId), ResponseBase>("/IPlayerService/DeleteAsync", Delete);

    ResponseBase Delete(Account caller, (string BundleId, string VeskoId) request)
    {
        if (request.VeskoId != caller.VeskoId) return ResponseBase.Fail(ServiceStatusCode.NotFound);
        store.Data.Accounts.Remove(caller);
        store.Save();
        store.Save(); // the file before still held it
        return ResponseBase.Ok();
    }
}
