using Grpc.Core;
using Quellor.Engine;

namespace Quellor.Game.Server.Filters;

/// <summary>
/// Mends a lost connection: the first new attempt starts the server again if it has stopped,
/// after that the player decides whether to go on trying.
/// </summary>
sealed class ReconnectFilter(LostConnection lost) : IClientFilter
{
    public async Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        for (var isMended = false; ; isMended = !isMended)
        {
            try
            {
                return await next(call);
            }
            catch (RpcException e) when (e.StatusCode == StatusCode.Unavailable && (call.IsRepeatable || NeverArrived(e)))
            {
                Log.Warning("ReconnectFilter", $"{call.Path}: {e.Status.Detail}");
                if (isMended && !await lost.AskToRetryAsync()) throw;
            }
        }
    }

    static bool NeverArrived(RpcException e) =>
        e.Status.DebugException is HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError };
}
