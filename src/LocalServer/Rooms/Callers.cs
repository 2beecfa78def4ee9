using Microsoft.AspNetCore.SignalR;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;

namespace Quellor.LocalServer.Rooms;

/// <summary>Finds out who is at the other end of a room's connection.</summary>
sealed class Callers(ServerStore store, Sessions sessions)
{
    public Account Find(HubCallerContext context)
    {
        try
        {
            lock (store) return sessions.Authenticate(context.GetHttpContext()?.Request.Headers.Authorization);
        }
        catch (RpcFailure failure)
        {
            throw new HubException(failure.Message);
        }
    }
}
