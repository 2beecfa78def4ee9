using Grpc.Core;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Storage;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>Deletes the account for good: at the server first and, only on its word, on this device with every copy of the save.</summary>
public sealed class DeleteAccountUseCase(IPlayerService service, IAuthenticationRepository account, TimeManager timeManager, IServerNotices notices)
{
    /// <summary>False when nothing was deleted.</summary>
    public async Task<bool> Execute()
    {
        if (account.VeskoId.Length == 0 || !await DeleteThereAsync()) return false;
        if (!account.IsGuest()) TapTapHelper.Instance.Logout();
        BundleHelper.Dispose();
        TapDBHelper.Forget();
        account.Delete();
        timeManager.Delete();
        ConfigHelper.Delete();
        ManagedBundleSystem.Default.DeleteBackups();
        ManagedBundleSystem.Default.Delete(); // what is in memory serves the game until its last frame
        await NavigationHelper.ChangeSceneAsync(Scene.Title);
        return true;
    }

    async Task<bool> DeleteThereAsync()
    {
        notices.BeginNetworkProgress();
        try
        {
            return (await service.DeleteAsync(account.BundleId, account.VeskoId)).StatusCode == ServiceStatusCode.Ok;
        }
        catch (RpcException failure)
        {
            // Unknown there: the answer to an earlier wish was lost on its way.
            return failure.StatusCode == StatusCode.NotFound;
        }
        finally
        {
            notices.EndNetworkProgress();
        }
    }
}
