using Quellor.Game.Server;
using Quellor.Game.Shop;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>Currencies come by mail, products on the same road as those that are paid for.</summary>
public sealed class RedeemGiftCodeUseCase(
    IAccountService service, IAuthenticationRepository account, ShopViewModel shop, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    /// <summary>
    /// The term that tells the player what has become of it; empty when they have seen it, null when the server couldn't be asked.
    /// </summary>
    public async Task<string?> Execute(string code)
    {
        if (await AskAsync(() => service.ReqDuiHuanMa(account.VeskoId, code)) is not { } answer) return null;
        if (answer.TransactionId is { Length: > 0 } transaction)
        {
            await shop.ReceiveGiftAsync(transaction, code);
            return "";
        }
        return answer.StatusCode switch
        {
            ServiceStatusCode.Ok => "NAME_CDKOBTAIN",
            ServiceStatusCode.MaUsed => "NAME_CDKUSED",
            ServiceStatusCode.MaOutTime => "NAME_CDKEXPIRE",
            _ => "NAME_CDKINVALID",
        };
    }
}
