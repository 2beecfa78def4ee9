using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.Deletion;

/// <summary>At the player's wish in the settings.</summary>
public sealed class DeleteAccountUseCase(IPlayerService service, IAuthenticationRepository account, TimeManager timeManager, IServerNotices notices)
    : DeletionUseCaseBase(account, timeManager, notices)
{
    /// <summary>False when nothing was deleted.</summary>
    public Task<bool> Execute() => DeleteAsync(() => service.DeleteAsync(Account.BundleId, Account.VeskoId));
}
