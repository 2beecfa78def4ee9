using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Ui.Popups;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>The player wants the save in the harbour now. A guest learns why that takes a linked account.</summary>
public sealed class SaveDataToStorageUseCase(IAuthenticationRepository account)
{
    public async Task Execute(Action? onSuccess = null)
    {
        if (account.IsGuest())
        {
            await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_SHOP_GUEST_0001"), "DESC_SHOP_GUEST_0002");
            return;
        }
        var isSaved = await BundleHelper.SaveToServerForceAsync() == ServiceStatusCode.Ok;
        if (isSaved) onSuccess?.Invoke();
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(isSaved ? "DESC_DATA_SAVE_SUCCESSFULLY" : "DESC_DATA_SAVE_FAILURE"));
    }
}
