using Grpc.Core;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Storage;
using Quellor.Wire;

namespace Quellor.Game.Account.Deletion;

/// <summary>Deletes the account for good: at the server first and, only on its word, on this device with every copy of the save.</summary>
public abstract class DeletionUseCaseBase(IAuthenticationRepository account, TimeManager timeManager, IServerNotices notices)
{
    protected IAuthenticationRepository Account => account;

    /// <param name="deletion">The call to the server.</param>
    /// <returns>False when nothing was deleted.</returns>
    protected async Task<bool> DeleteAsync(Func<Task<ResponseBase>> deletion)
    {
        if (account.VeskoId.Length == 0 || !await DeleteThereAsync(deletion)) return false;
        if (!account.IsGuest()) TapTapHelper.Instance.Logout();
        TapDBHelper.Forget();
        VeskoService.Instance.DeleteUID();
        LocalTraces.Delete(account, timeManager);
        ManagedBundleSystem.Default.DeleteBackups();
        await NavigationHelper.ChangeSceneAsync(Scene.Title);
        return true;
    }

    async Task<bool> DeleteThereAsync(Func<Task<ResponseBase>> deletion)
    {
        notices.BeginNetworkProgress();
        try
        {
            return (await deletion()).StatusCode == ServiceStatusCode.Ok;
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
