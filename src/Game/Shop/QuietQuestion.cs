using Grpc.Core;
using Quellor.Engine;

namespace Quellor.Game.Shop;

/// <summary>Asks the server what nobody waits for: when it can't be asked, that is no news for the player.</summary>
static class QuietQuestion
{
    public static async Task<T?> AskAsync<T>(Func<Task<T?>> call) where T : class
    {
        try
        {
            return await call();
        }
        catch (RpcException error)
        {
            Log.Warning(nameof(QuietQuestion), error.Message);
            return null;
        }
    }
}
