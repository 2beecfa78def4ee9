/*
 * Logs the path of each call and how long its answer took, apart from one frequent call. A call
 * that throws leaves a begin line without a completed one.
 */
using System.Diagnostics;
using Quellor.Engine;

namespace Quellor.Game.Server.Filters;

sealed class LoggingFilter : IClientFilter
{
    const string TooFrequent = "ILeagueService/ReportScoreAsync"; // one to three a catch

    public async Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        // The comparison is exact: interface name, slash, method name.
        if (call.Path == TooFrequent) return await next(call);

        Log.Debug("LoggingFilter", $"Request Begin:{call.Path}");
        var start = Stopwatch.GetTimestamp();
        var response = await next(call);
        Log.Debug("LoggingFilter", $"Request Completed:{call.Path}, Elapsed:{Stopwatch.GetElapsedTime(start).TotalMilliseconds}ms");
        return response;
    }
}
