using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Shop.Cards;

/// <summary>What the server knows of the cards of honour and the savings pig.</summary>
public sealed class VipInfoUseCase(IOrderService orders, IAccountService accounts, IAuthenticationRepository account, IServerNotices notices)
    : ServerServiceUseCaseBase(notices), IUseCase
{
    /// <returns>Nothing when the server doesn't say.</returns>
    public async Task<Vipinfo?> ReadAsync()
    {
        var answer = await QuietQuestion.AskAsync<ResVIPInfo>(async () => await orders.GetVIPInfo(account.VeskoId));
        if (answer is { StatusCode: ServiceStatusCode.Ok, Vipinfo: { } info }) return info;
        Log.Warning(nameof(VipInfoUseCase), $"GetSavingPotInfoAsync {answer?.StatusCode}");
        return null;
    }

    /// <param name="card">1 the month's, 2 the lifetime card.</param>
    public async Task<Vipinfo?> TakePresentAsync(int card) =>
        await AskAsync(() => accounts.GetVipReward(account.VeskoId, card)) is { StatusCode: ServiceStatusCode.Ok, Vipinfo: { } info } ? info : null;
}
