namespace Quellor.LocalServer.Hosting;

/// <summary>Lets work wait until what came before is done.</summary>
sealed class OneByOne
{
    readonly SemaphoreSlim _turn = new(1);

    public async Task RunAsync(Func<Task> work, CancellationToken cancellation)
    {
        await _turn.WaitAsync(cancellation);
        try
        {
            await work();
        }
        finally
        {
            _turn.Release();
        }
    }
}
