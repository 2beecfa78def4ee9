using Quellor.Engine.Injection;
using Quellor.Game.Account.Deletion;
using Quellor.Game.Account.Profile;

namespace Quellor.Game.Account;

/// <summary>What a visit to the game adds to the account that the project knows; see <see cref="Startup"/>.</summary>
public static class AccountStartup
{
    public static void AddAccount(Container container) => container
        .BindTransient<ToTitleUseCase>()
        .BindTransient<ChangeNicknameUseCase>()
        .BindTransient<RedeemGiftCodeUseCase>()
        .BindTransient<DeleteAccountUseCase>()
        .BindTransient<AccountDeleteUseCase>();
}
