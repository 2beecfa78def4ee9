using Grpc.Core;
using Quellor.Engine;

namespace Quellor.Game.Server.Filters;

/// <summary>Sends again what took too long, and what failed before it reached the server.</summary>
sealed class RetryFilter(int times, TimeProvider clock) : IClientFilter
{
    // On the wall clock: a paused game still waits for its answer.
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);

    public async Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        for (var failures = 1; ; failures++)
        {
            try
            {
                return await next(call);
            }
            catch (Exception e) when (failures < times && MayRepeat(call, e))
            {
                await Task.Delay(Pause, clock);
                Log.Debug("RetryFilter", $"Retry {failures}/{times}");
            }
        }
    }

    static bool MayRepeat(RpcCall call, Exception e) =>
        e is not RpcException rpc || (rpc.StatusCode == StatusCode.DeadlineExceeded && call.IsRepeatable);
}
