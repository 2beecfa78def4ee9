using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <param name="service">A client whose calls carry no token.</param>
public sealed class ExistSocialAccountUseCase(IAccountService service, IAuthenticationRepository account, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    /// <summary>Whether there is an account for that social login; null when nobody could say.</summary>
    public async Task<bool?> Execute(SocialCredentialType type, string userId) =>
        (await AskAsync(() => service.GetSocialAccountAsync(account.BundleId, type, userId)))?.StatusCode switch
        {
            ServiceStatusCode.Ok => true,
            null or ServiceStatusCode.Unknown => null,
            _ => false,
        };

    /// <summary>Whose account it is. The server tells only those who sign in; the player's own account stays signed in here.</summary>
    public async Task<AccountResponse?> FindAsync(SocialCredentialType type, string userId)
    {
        var request = new SignInWithSocialRequest
        {
            SocialCredentialType = type, SocialUserId = userId, BundleId = account.BundleId, Device = account.Device, Version = account.Version,
        };
        return await AskAsync(() => service.SignInWithSocialAsync(request)) is { StatusCode: ServiceStatusCode.Ok, VeskoId.Length: > 0 } owner
            ? new() { Nickname = owner.Nickname, VeskoId = owner.VeskoId, AvatarIndex = owner.AvatarIndex }
            : null;
    }
}
