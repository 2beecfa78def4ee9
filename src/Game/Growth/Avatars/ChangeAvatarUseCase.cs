using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Growth.Avatars;

/// <summary>Tells the server what the angler wears, for everybody who sees the player there.</summary>
public sealed class ChangeAvatarUseCase(IAccountService service, IAuthenticationRepository account, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    public async Task Execute(int globalIndex)
    {
        var response = await AskAsync(() => service.UpdateAccountAsync(account.Nickname, globalIndex), showsProgress: false);
        if (response is not { StatusCode: ServiceStatusCode.Ok }) return;
        account.AvatarIndex = globalIndex;
        account.Save();
    }
}
