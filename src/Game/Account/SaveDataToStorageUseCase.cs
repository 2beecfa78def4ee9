using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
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
    static readonly TimeSpan CoolDown = TimeSpan.FromMinutes(20);

    /// <summary>Local time of the next save by hand; null when it can be now. Guests needn't wait: they only learn why to link.</summary>
    public DateTime? NextSave
    {
        get
        {
            if (account.IsGuest() || ConfigHelper.Preferences.SaveAskedTime is not { } asked) return null;
            var rest = asked + CoolDown - TimeHelper.UtcNow;
            return rest <= CoolDown && rest > TimeSpan.Zero ? TimeHelper.Now + rest : null; // longer only after a wrong clock
        }
    }

    public async Task Execute(Action? onSuccess = null)
    {
        if (account.IsGuest())
        {
            await Notice.TellAsync(LocalizeHelper.FromDescription("DESC_SHOP_GUEST_0001"), "DESC_SHOP_GUEST_0002");
            return;
        }
        var isSaved = await BundleHelper.SaveToServerForceAsync() == ServiceStatusCode.Ok;
        if (isSaved)
        {
            ConfigHelper.Preferences.SaveAskedTime = TimeHelper.UtcNow;
            ConfigHelper.Preferences.SaveSoon();
            onSuccess?.Invoke();
        }
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(isSaved ? "DESC_DATA_SAVE_SUCCESSFULLY" : "DESC_DATA_SAVE_FAILURE"));
    }
}
