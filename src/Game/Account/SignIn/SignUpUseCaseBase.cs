using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

public abstract class SignUpUseCaseBase(IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    protected const int StartingAvatar = 9000;

    protected IAuthenticationRepository Account => account;

    /// <summary>Stores the new account only when there is one: a refusal must not cost a guest the account on this device.</summary>
    protected async Task<ServiceStatusCode> SignUpAsync(
        Func<Task<SignUpResponse>> call, string nickname, SocialCredentialType socialType, string socialUserId, string socialName)
    {
        var response = await AskAsync(call);
        if (response is null) return ServiceStatusCode.Unknown;
        if (response.StatusCode is not (ServiceStatusCode.Ok or ServiceStatusCode.AlreadyRegistered)) return response.StatusCode;
        if (string.IsNullOrEmpty(response.VeskoId)) return ServiceStatusCode.Unknown;

        account.Username = response.Username ?? "";
        account.VeskoId = response.VeskoId;
        account.Nickname = nickname;
        account.SocialCredentialType = socialType;
        account.SocialUserId = socialUserId;
        account.SocialName = socialName;
        account.Save();

        // Whoever was signed in before isn't this account.
        tokens.Clear();
        tokens.Save();
        return response.StatusCode;
    }
}
