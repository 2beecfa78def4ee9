using Quellor.Game.App;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.Deletion;

/// <summary>With a mail address, to which a server may send its question whether the player means it.</summary>
public sealed class AccountDeleteUseCase(IAccountService service, IAuthenticationRepository account, TimeManager timeManager, IServerNotices notices)
    : DeletionUseCaseBase(account, timeManager, notices), IUseCase
{
    /// <summary>False when nothing was deleted.</summary>
    public async Task<bool> Execute(string emailAddress) =>
        // The server may give the account back to a player who thinks better of it.
        await BundleHelper.SaveToServerForceAsync() == ServiceStatusCode.Ok && await DeleteAsync(() => service.ReservedDeletionAsync(emailAddress));
}
