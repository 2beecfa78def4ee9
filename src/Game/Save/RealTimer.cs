using Quellor.Engine;
using Quellor.Engine.Loop;

namespace Quellor.Game.Save;

/// <summary>Does something every so many seconds, whatever the pace of play. Starting it again starts the count anew.</summary>
sealed class RealTimer(double seconds, Action work) : IDisposable
{
    CancellationTokenSource? _run;

    public void Restart()
    {
        Dispose();
        _run = new CancellationTokenSource();
        RunAsync(_run.Token).Forget();
    }

    public void Dispose()
    {
        _run?.Cancel();
        _run = null;
    }

    async Task RunAsync(CancellationToken token)
    {
        while (true)
        {
            await Frame.DelayUnscaled(seconds, token);
            try
            {
                work();
            }
            catch (Exception error)
            {
                Log.Error("RealTimer", error);
            }
        }
    }
}
