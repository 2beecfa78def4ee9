/*
 * Registers an account tied to a social login. SignUpAsync stores it, also when the server says it
 * is already registered, and clears the old tokens.
 */
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <param name="service">A client whose calls carry no token.</param>
public sealed class SignUpWithSocialUseCase(
    IAccountService service, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : SignUpUseCaseBase(account, tokens, notices)
{
    /// <summary>
    /// The social name isn't sent to the server; it is only stored with the account.
    /// </summary>
    public Task<ServiceStatusCode> Execute(string nickname, SocialCredentialType type, string userId, string name) => SignUpAsync(
        () => service.SignUpWithSocialAsync(new SignUpWithSocialRequest
        {
            BundleId = Account.BundleId,
            SocialCredentialType = type,
            SocialUserId = userId,
            Nickname = nickname,
            CountryCode = Account.CountryCode,
            AvatarIndex = StartingAvatar,
        }),
        nickname, type, userId, name);
}
