using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

public sealed class RedeemGiftCodeUseCase(IAccountService service, IAuthenticationRepository account, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    /// <summary>The term that tells the player what has become of it; null when the server couldn't be asked.</summary>
    public async Task<string?> Execute(string code) => (await AskAsync(() => service.ReqDuiHuanMa(account.VeskoId, code)))?.StatusCode switch
    {
        null => null,
        ServiceStatusCode.Ok => "NAME_CDKOBTAIN",
        ServiceStatusCode.MaUsed => "NAME_CDKUSED",
        ServiceStatusCode.MaOutTime => "NAME_CDKEXPIRE",
        _ => "NAME_CDKINVALID",
    };
}
