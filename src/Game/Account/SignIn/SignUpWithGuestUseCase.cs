/*
 * Registers a guest account under the given nickname. SignUpAsync stores it and clears the old
 * tokens, so a sign-in has to follow.
 */
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <param name="service">A client whose calls carry no token.</param>
public sealed class SignUpWithGuestUseCase(
    IAccountService service, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : SignUpUseCaseBase(account, tokens, notices)
{
    /// <summary>
    /// None and the empty texts overwrite social details that an earlier account left in the
    /// repository.
    /// </summary>
    public Task<ServiceStatusCode> Execute(string nickname) => SignUpAsync(
        () => service.SignUpWithGuestAsync(new SignUpWithGuestRequest
        {
            BundleId = Account.BundleId,
            Nickname = nickname,
            CountryCode = Account.CountryCode,
            OS = nameof(DeviceType.Android),
            AvatarIndex = StartingAvatar,
        }),
        nickname, SocialCredentialType.None, socialUserId: "", socialName: "");
}
