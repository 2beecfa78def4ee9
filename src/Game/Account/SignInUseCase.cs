using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>Signs the account on this device in. A refusal changes nothing here: it may be the server's passing fault.</summary>
/// <param name="service">A client whose calls carry no token.</param>
public sealed class SignInUseCase(
    IAccountService service, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    public async Task<SignInResponse?> Execute()
    {
        var response = await AskAsync(() => account.SignInAsync(service));
        if (response is { StatusCode: ServiceStatusCode.Ok, VeskoId.Length: > 0, AccessToken: { } access, RefreshToken: { } refresh })
        {
            account.VeskoId = response.VeskoId;
            account.Nickname = response.Nickname ?? "";
            account.AvatarIndex = response.AvatarIndex;
            account.CreateDate = response.CreatedAt.ToLocalTime();
            account.ChatGroupName = response.ServerName ?? "";
            account.Save();
            tokens.Update(access, refresh, response.RefreshTokenExpiryTime);
            tokens.Save();
        }

        return response;
    }
}
