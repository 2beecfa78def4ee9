using Quellor.Game.App.Settings;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Storage;

namespace Quellor.Game.Account;

/// <summary>What this device keeps of a player: account, save and settings.</summary>
static class LocalTraces
{
    public static void Delete(IAuthenticationRepository account, TimeManager time)
    {
        BundleHelper.Dispose();
        account.Delete();
        time.Delete();
        ConfigHelper.Delete();
        ManagedBundleSystem.Default.Delete(); // what is in memory serves the game until its last frame
    }
}
