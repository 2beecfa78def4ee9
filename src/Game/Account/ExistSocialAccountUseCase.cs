using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <param name="service">A client whose calls carry no token.</param>
public sealed class ExistSocialAccountUseCase(IAccountService service, IAuthenticationRepository account, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    /// <summary>The account that was found last.</summary>
    public AccountResponse? Found { get; private set; }

    /// <summary>Whether there is an account for that social login; null when nobody could say.</summary>
    public async Task<bool?> Execute(SocialCredentialType type, string userId)
    {
        var response = await AskAsync(() => service.GetSocialAccountAsync(account.BundleId, type, userId));
        Found = response is { StatusCode: ServiceStatusCode.Ok } ? response : null;
        return response?.StatusCode switch
        {
            ServiceStatusCode.Ok => true,
            null or ServiceStatusCode.Unknown => null,
            _ => false,
        };
    }
}
