/*
 * Works out the price of a rename, asks the server for it, and only after an Ok pays, counts the
 * change, saves and updates the shown name.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.Profile;

/// <summary>Gives the player another name. The first change is free; what the others cost is paid once the server has agreed.</summary>
public sealed class ChangeNicknameUseCase(
    IAccountService service, IAuthenticationRepository account, AccountRepository repository, AccountViewModel accountViewModel,
    ICurrencyManageable purse, IServerNotices notices) : ServerServiceUseCaseBase(notices)
{
    public double Price => repository.NickNameChangeCount == 0 ? 0 : Constants.COST_FOR_CHANGE_NICKNAME;

    public bool CanPay => purse.EnoughCurrency(CurrencyType.VeskoCoin, Price);

    public async Task<bool> Execute(string nickname)
    {
        if (!CanPay) return false;
        // The request carries the avatar too, so the present one is sent along unchanged.
        var answer = await AskAsync(() => service.UpdateAccountAsync(nickname, account.AvatarIndex));
        if (answer is not { StatusCode: ServiceStatusCode.Ok }) return false;

        // Price depends on the counter, so paying has to come before the increment: at count 0 it
        // is 0, and counting first would charge for the free change.
        if (Price > 0) purse.VariateCurrency(CurrencyType.VeskoCoin, -Price);
        repository.NickNameChangeCount++;
        BundleHelper.SaveToLocal(true);
        account.Nickname = nickname;
        account.Save();
        accountViewModel.Rename(nickname);
        return true;
    }
}
