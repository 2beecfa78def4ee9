using Grpc.Core;
using Quellor.Engine;

namespace Quellor.Game.Server.Filters;

/// <summary>
/// Mends a lost connection: the first new attempts start the server again if it has stopped,
/// after them the player decides whether to go on trying.
/// </summary>
sealed class ReconnectFilter(LostConnection lost, TimeProvider clock) : IClientFilter
{
    /// <summary>The first of them may still meet the old connection, which takes a moment to close.</summary>
    const int QuietAttempts = 3;

    static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.2);

    public async Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        for (var failures = 1; ; failures++)
        {
            try
            {
                return await next(call);
            }
            catch (RpcException e) when (e.StatusCode == StatusCode.Unavailable && (call.IsRepeatable || NeverArrived(e)))
            {
                Log.Warning("ReconnectFilter", $"{call.Path}: {e.Status.Detail}");
                if (failures <= QuietAttempts) await Task.Delay(Pause, clock);
                else if (await lost.AskToRetryAsync()) failures = 0;
                else throw;
            }
        }
    }

    static bool NeverArrived(RpcException e) =>
        e.Status.DebugException is HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError };
}
